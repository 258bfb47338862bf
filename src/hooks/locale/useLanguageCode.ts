import { useGetCharacterLanguageQuery } from '@/api/queries/common';
import { LocaleInfo } from '@/i18n/LocaleInfo';

/** The language of the device, if the server knows it. */
export function useLanguageCode(): string {
  const { data } = useGetCharacterLanguageQuery();
  const { languageTag } = LocaleInfo.getCurrentLocales();
  return data?.characterLanguageList.some(({ code }) => code === languageTag) ? languageTag : 'en-US';
}
