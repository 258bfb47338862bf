import { LocaleInfo } from './LocaleInfo';
import { generateSelectItem } from './localeMap';
import { useLocaleStore } from './useLocaleStore';

/** The member's choice, or else what the device is set to. */
export const getSelectedLanguage = () =>
  generateSelectItem(useLocaleStore.getState().uiLanguageList)?.code ?? LocaleInfo.getLanguage();

export const getSelectedRegion = () =>
  generateSelectItem(useLocaleStore.getState().regionList)?.code ?? LocaleInfo.getRegion();
