/** The pieces of all that costs money: alerts, folding boxes, the message to a gift, the rows of the history. */
export { AccordionBadgeItem } from '@/features/billing/components/AccordionBadgeItem';
export { AccordionEmoticonItem } from '@/features/billing/components/AccordionEmoticonItem';
export { Alert } from '@/features/billing/components/Alert';
export { ChargeTermsAccordion } from '@/features/billing/components/ChargeTermsAccordion';
export { GemEmoticonInput } from '@/features/billing/components/GemEmoticonInput';
export { SubcribeBenefitsAccordion } from '@/features/billing/components/SubcribeBenefitsAccordion';
export { GemChargingHistoryItem } from '@/features/billing/history/GemChargingHistoryItem';
export { GemGiftHistoryItem } from '@/features/billing/history/GemGiftHistoryItem';
export { ModalReceipt } from '@/features/billing/history/ModalReceipt';
export { SubscriptionDetailHistoryItem } from '@/features/billing/history/SubscriptionDetailHistoryItem';
export { SubscriptionHistoryItem } from '@/features/billing/history/SubscriptionHistoryItem';
