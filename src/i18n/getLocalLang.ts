import { generateSelectItem } from './localeMap';
import { localeStoreRead, useLocaleStore } from './useLocaleStore';

/** The member's language for texts that are made while no screen may be there, such as those of a push message. */
export async function getLocalLang(): Promise<string> {
  await localeStoreRead;
  return generateSelectItem(useLocaleStore.getState().uiLanguageList)?.code ?? 'en-US';
}
