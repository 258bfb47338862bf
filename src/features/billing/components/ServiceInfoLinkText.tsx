import { useTranslation } from 'react-i18next';
import { Text } from '@/design/Text';
import { linking } from '@/platform/linking';
import { toArticle } from '@/platform/settings/helpArticles';

export enum ServiceInfoType {
  TermsAndConditions,
  PaidServiceTerms,
  PrivacyPolicy,
}

const articles = {
  [ServiceInfoType.TermsAndConditions]: { text: 'itembilling.termsOfUse', number: 10 },
  [ServiceInfoType.PaidServiceTerms]: { text: 'itembilling.paidServiceTerms', number: 13 },
  [ServiceInfoType.PrivacyPolicy]: { text: 'itembilling.privacyPolicy', number: 9 },
};

/** Leads out of the application to a legal text. It can stand within another text. */
export function ServiceInfoLinkText({ type }: { type: ServiceInfoType }) {
  const { t } = useTranslation();
  const { text, number } = articles[type];
  return (
    <Text type="label/lb_xs_r" color="link" onPress={() => void linking.open(toArticle(number))}>
      {t(text)}
    </Text>
  );
}
