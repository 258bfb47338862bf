import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { BasicTemplate } from '@/components/containers/BasicTemplate';
import { NavigationBarModal } from '@/components/headers/NavigationBarModal';
import { TitleGroup } from '@/components/headers/TitleGroup';
import { Column } from '@/design/Column';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { useTheme } from '@/design/useTheme';
import { DateFormatType, timeFormatCommon } from '@/hooks/timeFormat';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { linking } from '@/platform/linking';
import { settings } from '@/platform/settings';
import { useAccountBlock } from '../hooks/useAccountBlock';

/** The number of days that stands for good. */
const PERMANENT = 99999;

interface FactProps {
  label: string;
  /** Missing until it is known. The line stays empty until then. */
  value?: string;
}

const Fact = ({ label, value = ' ' }: FactProps) => (
  <Column gap={4}>
    <Text type="body/b_sm_r" color="label/labelTertiary">
      {label}
    </Text>
    <Text type="body/b_md_r" color="label/labelPrimary">
      {value}
    </Text>
  </Column>
);

/** Tells a member that the account or the channel is suspended, for how long and why. */
export function AccountBlock() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { goBack } = useStackNavigation();
  const { isAccountBlocked, blockInfo } = useAccountBlock();
  const { nickname, blockDayType, blockEndDate, blockReasonContent } = blockInfo;
  const isPermanent = blockDayType === PERMANENT;
  const days = blockDayType === undefined ? undefined : `${blockDayType}${t('membership.dayUnit')}`;

  return (
    <BasicTemplate>
      <NavigationBarModal showBackIcon={false} showCloseIcon onBackClick={goBack} />
      <ScrollView contentContainerStyle={styles.body}>
        <TitleGroup
          isIcon
          type="IconTitle"
          title={t(isAccountBlocked ? 'membership.titleAccountBlock' : 'membership.titleChannelBlock')}
          description={t('membership.contactCS')}
        />
        <Column gap={16} style={[styles.card, { backgroundColor: theme['container/ctnBgSecondary'] }]}>
          {!isAccountBlocked && <Fact label={t('membership.blockChannelName')} value={nickname} />}
          <Fact label={t('membership.blockPeriod')} value={isPermanent ? t('membership.permanentBanned') : days} />
          {!isPermanent && (
            <Fact
              label={t('membership.releaseDate')}
              value={blockEndDate && timeFormatCommon(blockEndDate, DateFormatType.MixedTime)}
            />
          )}
          <Fact label={t('membership.blockReason')} value={blockReasonContent} />
        </Column>
        <Button
          hierarchy="secondary"
          size="48"
          width="100%"
          text={t('membership.customerService')}
          onPress={() => linking.open(settings.HELP_CENTER_URL)}
        />
      </ScrollView>
    </BasicTemplate>
  );
}

const styles = StyleSheet.create({
  body: { padding: 16, gap: 24 },
  card: { padding: 16, borderRadius: 12 },
});
