import type { BillingProduct } from '@/api/records/billing';

const fields: Partial<Record<string, keyof BillingProduct>> = {
  'ko-KR': 'itemNmKo',
  'th-TH': 'itemNmTh',
  'zh-CN': 'itemNmChg',
  'zh-TW': 'itemNmChb',
};

/** A product's name in a language of the texts; in English for any other code. */
export const getItemNameByLanguage = (product: BillingProduct | undefined, language = ''): string =>
  String(product?.[fields[language] ?? 'itemNmEn'] ?? '');
