import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Column } from '@/design/Column';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { IcoDesktop, IcoPhone } from '@/design/icons';
import { DateFormatType, timeFormatCommon } from '@/hooks/timeFormat';
import type { DeviceKind } from './toDeviceRow';

interface LoginHistoryListItemProps {
  /** This device, one that is signed in, or one that was. */
  type: 'current' | 'login' | 'logout';
  deviceType?: DeviceKind;
  deviceInfo: string;
  date: string;
  country: string;
  onClick: () => void;
}

function State({ type, onClick }: Pick<LoginHistoryListItemProps, 'type' | 'onClick'>) {
  const { t } = useTranslation();
  if (type === 'login') {
    return (
      <Button
        hierarchy="tertiary"
        size="32"
        alignSelf="center"
        text={t('accountmanagement.loginHistoryLogoutButtonText')}
        onPress={onClick}
      />
    );
  }
  return type === 'current' ? (
    <Text type="body/b_sm_r" color="label/labelPrimary">
      {t('accountmanagement.loginHistoryCurrentDeviceText')}
    </Text>
  ) : (
    <Text type="body/b_sm_r" color="label/labelQuaternary">
      {t('accountmanagement.loginHistoryLoggedoutButtonText')}
    </Text>
  );
}

export const LoginHistoryListItem = ({
  type,
  deviceType,
  deviceInfo,
  date,
  country,
  onClick,
}: LoginHistoryListItemProps) => (
  <Row alignItems="center" gap={12} style={styles.row}>
    <Row gap={12} style={[styles.device, type === 'logout' && styles.dimmed]}>
      {deviceType && <Icon icon={deviceType === 'desktop' ? IcoDesktop : IcoPhone} color="fill/fillTertiary" />}
      <Column gap={4} style={styles.texts}>
        <Text type="body/b_md_r" color="label/labelPrimary">
          {deviceInfo}
        </Text>
        <Row flexWrap="wrap" columnGap={8}>
          <Text type="body/b_sm_sb" color="label/labelTertiary">
            {timeFormatCommon(date, DateFormatType.MixedTime)}
          </Text>
          <Text type="body/b_sm_r" color="label/labelTertiary">
            {country}
          </Text>
        </Row>
      </Column>
    </Row>
    <State type={type} onClick={onClick} />
  </Row>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 12, paddingHorizontal: 16 },
  device: { flex: 1 },
  dimmed: { opacity: 0.5 },
  texts: { flex: 1 },
});
