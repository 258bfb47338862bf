import { useTranslation } from 'react-i18next';
import { regionList } from '@/i18n/localeLists';
import { generateLocaleList } from '@/i18n/localeMap';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { ChoiceScreen } from '../components/ChoiceScreen';
import { useSaveRegion } from '../hooks/useSaveLocale';

export function RegionList() {
  const { t } = useTranslation();
  const { save, isSaving } = useSaveRegion();
  const regions = generateLocaleList(useLocaleStore((state) => state.regionList));
  return (
    <ChoiceScreen
      title={t('accountmanagement.regionTitle')}
      choices={regions.length ? regions : regionList}
      isSaving={isSaving}
      onChoose={save}
    />
  );
}
