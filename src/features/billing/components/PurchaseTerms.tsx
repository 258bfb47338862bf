import { Trans } from 'react-i18next';
import { Text } from '@/design/Text';
import { ServiceInfoLinkText, ServiceInfoType } from './ServiceInfoLinkText';

const links = [
  <ServiceInfoLinkText key="terms" type={ServiceInfoType.TermsAndConditions} />,
  <ServiceInfoLinkText key="sale" type={ServiceInfoType.PaidServiceTerms} />,
  <ServiceInfoLinkText key="privacy" type={ServiceInfoType.PrivacyPolicy} />,
];

/** What somebody agrees to who buys something. */
export const PurchaseTerms = () => (
  <Text type="label/lb_xs_r" color="label/labelTertiary">
    <Trans i18nKey="itembilling.termsAndConditionsAgreement" components={links} />
  </Text>
);
