import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { IcoArrowRightSm } from '@/design/icons';
import { Line } from '@/design/rows/Line';
import { ListItem } from '@/design/rows/ListItem';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { settings } from '@/platform/settings';
import { openPage } from '../hooks/openPage';
import { useVersionLabel } from '../hooks/useVersionLabel';

const articles = [
  ['accountmanagement.usageGuideTitle', '10-terms-and-conditions'],
  ['accountmanagement.communityGuidelineTitle', '12-community-guidelines'],
  ['accountmanagement.copyrightPolicyTitle', '11-dmca-copyright-policy'],
  ['accountmanagement.personalInformationPolicyTitle', '9-privacy-policy'],
  ['accountmanagement.termsOfSaleTitle', '13-terms-of-sale'],
] as const;

const openArticle = (article: string) => openPage(`${settings.HELP_CENTER_URL}/hc/en/3-kivo/faq/${article}/`);

const Divider = () => <Line padding="8px 16px" />;

/** The service's legal texts, and what the application is made of. */
export function ServiceInfo() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const version = useVersionLabel();
  const row = { type: 'icon', textColor: 'label/labelSecondary' } as const;
  return (
    <TitledScreen title={t('accountmanagement.serviceTitle')}>
      <ScrollView showsVerticalScrollIndicator={false}>
        {articles.map(([title, article]) => (
          <ListItem
            key={article}
            {...row}
            text={t(title)}
            rightIcon={IcoArrowRightSm}
            onPress={() => openArticle(article)}
          />
        ))}
        <Divider />
        <ListItem
          {...row}
          text={t('accountmanagement.openSourceLicenseTitle')}
          rightIcon={IcoArrowRightSm}
          onPress={() => navigation.navigate(DirectRoutes.OPEN_SOURCE_LICENSE)}
        />
        <Divider />
        <ListItem {...row} text={t('accountmanagement.appVersionTitle')} label={version} />
        <MiniPlayerSpacer />
      </ScrollView>
    </TitledScreen>
  );
}
