import { IcoLocation, IcoTranslation } from '@/design/icons';
import { generateSelectValue } from '@/i18n/localeMap';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { MenuRow } from './MenuRow';

/** The rows for the language and the region, which guests can choose as well. */
export function LocaleRows() {
  const { navigation } = useStackNavigation();
  const language = useLocaleStore(({ uiLanguageList }) => generateSelectValue(uiLanguageList));
  const region = useLocaleStore(({ regionList }) => generateSelectValue(regionList));
  return (
    <>
      <MenuRow
        title="accountmanagement.languageTitle"
        icon={IcoTranslation}
        label={language}
        onPress={() => navigation.navigate(DirectRoutes.LANGUAGE_LIST)}
      />
      <MenuRow
        title="accountmanagement.regionTitle"
        icon={IcoLocation}
        label={region}
        onPress={() => navigation.navigate(DirectRoutes.REGION_LIST)}
      />
    </>
  );
}
