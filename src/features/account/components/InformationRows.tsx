import { IcoInfo, IconBanList } from '@/design/icons';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { settings } from '@/platform/settings';
import { openPage } from '../hooks/openPage';
import { MenuRow } from './MenuRow';

export function InformationRows() {
  const { navigation } = useStackNavigation();
  return (
    <>
      <MenuRow
        title="accountmanagement.infoTitle"
        icon={IcoInfo}
        onPress={() => openPage(settings.HELP_CENTER_URL)}
      />
      <MenuRow
        title="accountmanagement.serviceTitle"
        icon={IconBanList}
        onPress={() => navigation.navigate(DirectRoutes.SERVICE_INFO)}
      />
    </>
  );
}
