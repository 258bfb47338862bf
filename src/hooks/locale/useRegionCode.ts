import { useGetRegionQuery } from '@/api/queries/common';
import { LocaleInfo } from '@/i18n/LocaleInfo';

/** The country of the device, if the server has a region of that code. */
export function useRegionCode(): string {
  const { data } = useGetRegionQuery();
  const { countryCode } = LocaleInfo.getCurrentLocales();
  return data?.regionList.find(({ code }) => code === countryCode)?.code ?? 'GLOBAL';
}
