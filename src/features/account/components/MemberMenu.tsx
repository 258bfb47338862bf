import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IcoChannelManagement, IcoLogout, IcoMyAccount, IcoSetting, IcoStreaming } from '@/design/icons';
import { Line } from '@/design/rows/Line';
import { Text } from '@/design/Text';
import { useAuthCheck } from '@/features/auth/useAuthCheck';
import { useLogout } from '@/features/auth/useLogout';
import { useBroadcastMoveScreen } from '@/features/broadcast/useBroadcastMoveScreen';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { useGetMemberMeQuery } from '../hooks/memberQueries';
import { InformationRows } from './InformationRows';
import { LocaleRows } from './LocaleRows';
import { MenuRow } from './MenuRow';

export function MemberMenu() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { logout } = useLogout();
  const { onAccountAuthCheck } = useAuthCheck();
  const { data } = useGetMemberMeQuery();
  const kept = useUserStore(({ userInfo }) => userInfo);
  const { socialPlatform } = data?.user ?? kept ?? {};
  const { onClickBroadcast, renderBottomSheetStreamServiceTerms, renderStreamServiceTermsAlert } =
    useBroadcastMoveScreen();
  return (
    <>
      <Text type="label/lb_md_sb" color="label/labelTertiary" accessibilityRole="header" style={styles.section}>
        {t('accountmanagement.streamTitle')}
      </Text>
      <MenuRow
        title="accountmanagement.mobileBroadcastTitle"
        icon={IcoStreaming}
        onPress={() => void onClickBroadcast()}
      />
      <MenuRow
        title="accountmanagement.channeEditTitle"
        icon={IcoChannelManagement}
        onPress={() => navigation.navigate(DirectRoutes.CHANNEL_EDIT)}
      />
      <Line type="tertiary" isMargin />
      <MenuRow
        title="accountmanagement.myAccountTitle"
        icon={IcoMyAccount}
        onPress={() => onAccountAuthCheck(socialPlatform || 'email')}
      />
      <Line type="tertiary" isMargin />
      <LocaleRows />
      <Line type="tertiary" isMargin />
      <MenuRow
        title="accountmanagement.settingTitle"
        icon={IcoSetting}
        onPress={() => navigation.navigate(DirectRoutes.ACCOUNT_SETTING)}
      />
      <InformationRows />
      <MenuRow title="accountmanagement.logoutTitle" icon={IcoLogout} hasArrow={false} onPress={logout} />
      {renderBottomSheetStreamServiceTerms()}
      {renderStreamServiceTermsAlert()}
    </>
  );
}

const styles = StyleSheet.create({ section: { paddingHorizontal: 16, paddingVertical: 8 } });
