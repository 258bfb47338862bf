import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { Button } from '@/design/buttons/Button';
import { Column } from '@/design/Column';
import { formatCommaNumber } from '@/design/format/numbers';
import { Icon } from '@/design/Icon';
import { IcoArrowRightSm, IcoGemFill } from '@/design/icons';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import { AccountManagementGroup } from '../components/AccountManagementGroup';

/** Ends the way out of an account that still holds gems. */
export function ItemOwnershipCannotWithDrawn() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isWide = useIsWide();
  const { navigation, route } = useStackNavigation<typeof DirectRoutes.ITEM_OWNER_SHIP_CANNOT_WITH_DRAWN>();
  const { possessGem = 0 } = route.params ?? {};
  const lines = [11, 12].map((number) => t(`accountmanagement.leaveGuideNoticeTextBoxContent${number}`));
  return (
    <TitledScreen title={t('accountmanagement.leaveGuideNoticeTextBoxContent13')}>
      <AccountManagementGroup>
        <View style={[styles.notice, isWide && styles.wide]}>
          <Text type="body/b_md_r" color="label/labelSecondary" style={isWide && styles.text}>
            {lines.join('\n')}
          </Text>
          <Button
            hierarchy="tertiary"
            size="32"
            icon={IcoArrowRightSm}
            iconLocation="right"
            text={t('accountmanagement.leaveGuideNoticeTextBoxContent14')}
            alignSelf="flex-end"
            onPress={() =>
              navigation.navigate(DirectRoutes.HOME_TAB, {
                screen: DirectRoutes.HOME,
                params: { isFollowingTab: true },
              })
            }
          />
        </View>
        <Column gap={8} style={[styles.box, { backgroundColor: theme['container/ctnBgQuaternary'] }]}>
          <Row alignItems="center" gap={8}>
            <Icon icon={IcoGemFill} size={24} color="fill/fillPrimary" />
            <Text type="body/b_md_r" color="label/labelPrimary">
              {t('accountmanagement.leaveGuideNoticeTextBoxContent15')}
            </Text>
          </Row>
          <Text type="body/b_lg_sb" color="accent/accentPrimary" style={styles.amount}>
            {formatCommaNumber(possessGem)}
          </Text>
        </Column>
        <Button
          hierarchy="secondary"
          size="56"
          width="100%"
          text={t('accountmanagement.leaveGuideNoticeTextBoxContent16')}
          onPress={() => navigation.navigate(DirectRoutes.ACCOUNT_INFO)}
        />
      </AccountManagementGroup>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 12 },
  wide: { flexDirection: 'row', alignItems: 'flex-end' },
  text: { flex: 1 },
  box: { padding: 16, borderRadius: 12 },
  amount: { textAlign: 'right' },
});
