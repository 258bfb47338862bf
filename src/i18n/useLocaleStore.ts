import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { useShallow } from 'zustand/react/shallow';
import { stateStorage } from '@/platform/storage';
import { regionList as allRegions, uiLanguageList as allLanguages } from './localeLists';
import { generateLocaleList, generateSelectItem } from './localeMap';
import type { BroadcastLanguage, LocaleItem, LocaleMap, Region, UiLanguage } from './types';

interface Choices {
  initBroadcastLangState: Omit<BroadcastLanguage, 'value'>[];
  initUiLangState: UiLanguage[];
  initialRegionState: Region[];
  userUiLanguage: string;
  userRegion: string;
}

/** Gets the rows as they are after a choice. */
type OnSelect<Item extends LocaleItem> = (items: Item[]) => void;

interface LocaleState {
  /** Missing until the first start has set the choices up. */
  initialBroadcastLanguageList: LocaleMap<BroadcastLanguage> | null;
  initialUiLanguageList: LocaleMap<UiLanguage> | null;
  /** Always missing: regions have no first choice to go back to. */
  initialRegionList: null;
  /** The languages of streams by native name. Any number is selected, as a filter. */
  broadcastLanguageList: LocaleMap<BroadcastLanguage>;
  /** The languages of the texts by code, one of them selected. */
  uiLanguageList: LocaleMap<UiLanguage>;
  /** The regions by code, one of them selected. */
  regionList: LocaleMap<Region>;
  /** Puts the choices on offer. What is selected already stays so. */
  onLocaleInit: (choices: Choices) => void;
  /** Puts other regions on offer. The selected one stays so. */
  onRegionInit: (choices: Pick<Choices, 'initialRegionState'>) => void;
  onUiLangSelect: (code: string, callback?: OnSelect<UiLanguage>) => void;
  onRegionSelect: (code: string, callback?: OnSelect<Region>) => void;
  onBroadcastLangSelect: (nativeName: string, value: boolean, callback?: OnSelect<BroadcastLanguage>) => void;
  onSetBroadcastLang: (broadcastLanguageList: LocaleMap<BroadcastLanguage>) => void;
  /** These two go back to what the choices were set up with. */
  onUiLangClear: () => void;
  onBroadcastLangClear: () => void;
}

function selectOnly<Item extends LocaleItem>(items: Item[], selected?: string): LocaleMap<Item> {
  return Object.fromEntries(items.map((item) => [item.code, { ...item, value: item.code === selected }]));
}

/** The first of the wanted codes that is on offer, or else the first row. */
function selectOne<Item extends LocaleItem>(items: Item[], ...wanted: (string | undefined)[]): LocaleMap<Item> {
  const code = wanted.find((code) => items.some((item) => item.code === code));
  return selectOnly(items, code ?? items[0]?.code);
}

/** Until the first start has set up the choices, the full table stands in for them. */
const rowsOf = <Item extends LocaleItem>(map: LocaleMap<Item>, table: Item[]) =>
  Object.keys(map).length ? generateLocaleList(map) : table;

let reportRead: () => void;

/** Done when the kept choices are in the store, or when there are none that can be read. */
export const localeStoreRead = new Promise<void>((resolve) => (reportRead = resolve));

/** What the member chose: the language of the texts, the region, and the languages by which lists are filtered. */
export const useLocaleStore = create<LocaleState>()(
  persist(
    (set, get) => ({
      initialBroadcastLanguageList: null,
      initialUiLanguageList: null,
      initialRegionList: null,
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
        const uiLanguageList = selectOne(initUiLangState, generateSelectItem(now.uiLanguageList)?.code, userUiLanguage);
        set({
          initialBroadcastLanguageList: broadcastLanguageList,
          broadcastLanguageList,
          initialUiLanguageList: uiLanguageList,
          uiLanguageList,
          regionList: selectOne(initialRegionState, generateSelectItem(now.regionList)?.code, userRegion),
        });
      },
      onRegionInit: ({ initialRegionState }) =>
        set(({ regionList }) => ({
          regionList: selectOnly(initialRegionState, generateSelectItem(regionList)?.code),
        })),
      onUiLangSelect(code, callback) {
        const uiLanguageList = selectOnly(rowsOf(get().uiLanguageList, allLanguages), code);
        set({ uiLanguageList });
        callback?.(generateLocaleList(uiLanguageList));
      },
      onRegionSelect(code, callback) {
        const regionList = selectOnly(rowsOf(get().regionList, allRegions), code);
        set({ regionList });
        callback?.(generateLocaleList(regionList));
      },
      onBroadcastLangSelect(nativeName, value, callback) {
        const { broadcastLanguageList: before } = get();
        const language = before[nativeName];
        if (!language) return;
        const broadcastLanguageList = { ...before, [nativeName]: { ...language, value } };
        set({ broadcastLanguageList });
        callback?.(generateLocaleList(broadcastLanguageList));
      },
      onSetBroadcastLang: (broadcastLanguageList) => set({ broadcastLanguageList }),
      onUiLangClear: () => set((state) => ({ uiLanguageList: state.initialUiLanguageList ?? {} })),
      onBroadcastLangClear: () => set((state) => ({ broadcastLanguageList: state.initialBroadcastLanguageList ?? {} })),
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

export const useLocaleState = () =>
  useLocaleStore(
    useShallow(({ broadcastLanguageList, uiLanguageList, regionList }) => ({
      broadcastLanguageList,
      uiLanguageList,
      regionList,
    })),
  );

export const useLocaleInit = () => useLocaleStore(({ onLocaleInit }) => onLocaleInit);
