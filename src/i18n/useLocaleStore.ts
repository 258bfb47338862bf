import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { stateStorage } from '@/platform/storage';
import { generateSelectItem } from './localeMap';
import type { BroadcastLanguage, LocaleItem, LocaleMap, Region, UiLanguage } from './types';

interface Choices {
  initBroadcastLangState: Omit<BroadcastLanguage, 'value'>[];
  initUiLangState: UiLanguage[];
  initialRegionState: Region[];
  userUiLanguage: string;
  userRegion: string;
}

interface LocaleState {
  /** Missing until the first start has set the choices up. */
  initialBroadcastLanguageList: LocaleMap<BroadcastLanguage> | null;
  /** By native name; any number selected, as a filter. */
  broadcastLanguageList: LocaleMap<BroadcastLanguage>;
  /** By code, one selected. */
  uiLanguageList: LocaleMap<UiLanguage>;
  /** By code, one selected. */
  regionList: LocaleMap<Region>;
  /** Puts the choices on offer. What is selected already stays so. */
  onLocaleInit: (choices: Choices) => void;
  onUiLangSelect: (code: string) => void;
  onRegionSelect: (code: string) => void;
  onSetBroadcastLang: (broadcastLanguageList: LocaleMap<BroadcastLanguage>) => void;
}

function selectOnly<Item extends LocaleItem>(items: Item[], selected?: string): LocaleMap<Item> {
  return Object.fromEntries(items.map((item) => [item.code, { ...item, value: item.code === selected }]));
}

/** The first of the wanted codes that is on offer, or else the first row. */
function selectOne<Item extends LocaleItem>(items: Item[], ...wanted: (string | undefined)[]): LocaleMap<Item> {
  const code = wanted.find((code) => items.some((item) => item.code === code));
  return selectOnly(items, code ?? items[0]?.code);
}

let reportRead: () => void;

/** Done when the kept choices are in the store, or when there are none that can be read. */
export const localeStoreRead = new Promise<void>((resolve) => (reportRead = resolve));

/** What the member chose: the language of the texts, the region, and the languages by which lists are filtered. */
export const useLocaleStore = create<LocaleState>()(
  persist(
    (set, get) => ({
      initialBroadcastLanguageList: null,
      broadcastLanguageList: {},
      uiLanguageList: {},
      regionList: {},
      onLocaleInit({ initBroadcastLangState, initUiLangState, initialRegionState, userUiLanguage, userRegion }) {
        const now = get();
        const broadcastLanguageList = Object.fromEntries(
          initBroadcastLangState.map((language) => [
            language.nativeName,
            { ...language, value: now.broadcastLanguageList[language.nativeName]?.value ?? false },
          ]),
        );
        set({
          initialBroadcastLanguageList: broadcastLanguageList,
          broadcastLanguageList,
          uiLanguageList: selectOne(initUiLangState, generateSelectItem(now.uiLanguageList)?.code, userUiLanguage),
          regionList: selectOne(initialRegionState, generateSelectItem(now.regionList)?.code, userRegion),
        });
      },
      onUiLangSelect: (code) =>
        set(({ uiLanguageList }) => ({ uiLanguageList: selectOnly(Object.values(uiLanguageList), code) })),
      onRegionSelect: (code) => set(({ regionList }) => ({ regionList: selectOnly(Object.values(regionList), code) })),
      onSetBroadcastLang: (broadcastLanguageList) => set({ broadcastLanguageList }),
    }),
    {
      name: 'locale-store',
      storage: createJSONStorage(() => stateStorage),
      onRehydrateStorage: () => (_, error) => {
        if (error) console.warn('locale-store', String(error));
        reportRead();
      },
    },
  ),
);
