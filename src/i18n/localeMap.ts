import type { LocaleItem, LocaleMap, Region, UiLanguage } from './types';

export const generateLocaleList = <Item extends LocaleItem>(map: LocaleMap<Item>): Item[] => Object.values(map);

/** The selected row of the languages or regions, of which only one can be selected; nothing when none is. */
export const generateSelectItem = <Item extends LocaleItem>(map: LocaleMap<Item>): Item | undefined =>
  Object.values(map).find(({ value }) => value);

/** The selected row as screens name it: languages in their own writing, regions in English. */
export function generateSelectValue(map: LocaleMap<UiLanguage> | LocaleMap<Region>): string | undefined {
  const item = generateSelectItem<UiLanguage | Region>(map);
  return item && ('nativeName' in item ? item.nativeName : item.name);
}

/** The codes of the selected rows as lists are asked for: joined by ",", and empty for every language. */
export const generateLangCode = <Item extends LocaleItem>(map: LocaleMap<Item>): string =>
  generateLocaleList(map)
    .filter(({ value }) => value)
    .map(({ code }) => code)
    .join(',');
