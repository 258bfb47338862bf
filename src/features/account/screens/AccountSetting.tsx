import { useTranslation } from 'react-i18next';
import { Switch } from '@/design/Switch';
import { IcoBlock, icoEyeSlash, IcoNotificationNone } from '@/design/icons';
import { ListItem } from '@/design/rows/ListItem';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { MenuRow } from '../components/MenuRow';
import { usePushSetting } from '../hooks/usePushSetting';

export function AccountSetting() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { isPushSetting, setPushSetting, onSwitchPress } = usePushSetting();
  const pushTitle = t('accountmanagement.pushSettingTitle');
  return (
    <TitledScreen title={t('accountmanagement.settingTitle')}>
      <ListItem type="icon" text={pushTitle} leftIcon={IcoNotificationNone}>
        <Switch aria-label={pushTitle} value={isPushSetting} onChange={setPushSetting} onPress={onSwitchPress} />
      </ListItem>
      <MenuRow
        title="accountmanagement.notInterestedChannelTitle"
        icon={icoEyeSlash}
        onPress={() => navigation.navigate(DirectRoutes.CHANNEL_NOT_INTERESTED)}
      />
      <MenuRow
        title="accountmanagement.blockChannelTitle"
        icon={IcoBlock}
        onPress={() => navigation.navigate(DirectRoutes.CHANNEL_BLOCK)}
      />
    </TitledScreen>
  );
}
