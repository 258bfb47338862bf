import { useTranslation } from 'react-i18next';

/** Stands for all countries that have no region of their own. */
const OTHER_COUNTRIES = 'GLOBAL';

export function useRegionName() {
  const { t } = useTranslation();
  return ({ code, name }: { code: string; name: string }) =>
    code === OTHER_COUNTRIES ? t('broadcast.regionOtherCountriesSelectLabel') : name;
}
