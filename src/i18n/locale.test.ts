import { waitFor } from '@testing-library/react';
import { storage } from '@/platform/storage';
import type { LocaleInfo } from './LocaleInfo';
import { broadcastLanguageList, regionList, uiLanguageList } from './localeLists';
import { generateLocaleList, generateSelectItem, generateSelectValue } from './localeMap';
import { localeStoreRead, useLocaleStore } from './useLocaleStore';

const choices = {
  initBroadcastLangState: broadcastLanguageList,
  initUiLangState: uiLanguageList,
  initialRegionState: regionList,
};

const selected = () => {
  const state = useLocaleStore.getState();
  return [generateSelectItem(state.uiLanguageList)?.code, generateSelectItem(state.regionList)?.code];
};

/** What a device with this first locale starts with. */
function startOn(languageTag: string) {
  jest.resetModules();
  jest.doMock('@/platform/locale', () => ({
    getLocales: () => [{ languageTag, countryCode: new Intl.Locale(languageTag).region ?? '' }],
  }));
  return jest.requireActual<{ LocaleInfo: typeof LocaleInfo }>('./LocaleInfo').LocaleInfo;
}

it.each([
  ['en-GB', 'en-US', 'GLOBAL'],
  ['th-TH', 'th-TH', 'TH'],
  ['zh-TW', 'zh-TW', 'GC'],
  ['zh-Hant-TW', 'en-US', 'GC'],
  ['es-MX', 'en-US', 'NA'],
  ['ko-KR', 'en-US', 'GLOBAL'],
  ['th', 'en-US', 'GLOBAL'],
])('a device set to %s starts in %s and region %s', (tag, language, region) => {
  const info = startOn(tag);
  expect([info.getLanguage(), info.getRegion()]).toEqual([language, region]);
});

it('keeps what was chosen, whatever a later start proposes, and stores it', async () => {
  await localeStoreRead;
  const { onLocaleInit, onUiLangSelect, onRegionSelect, onSetBroadcastLang } = useLocaleStore.getState();
  expect(selected()).toEqual([undefined, undefined]);

  onLocaleInit({ ...choices, userUiLanguage: 'th-TH', userRegion: 'nowhere' });
  expect(selected()).toEqual(['th-TH', 'NA']);
  expect(generateLocaleList(useLocaleStore.getState().broadcastLanguageList).map(({ idx }) => idx)).toEqual(
    broadcastLanguageList.map(({ idx }) => idx),
  );

  onUiLangSelect('zh-CN');
  onRegionSelect('GC');
  const { broadcastLanguageList: languages } = useLocaleStore.getState();
  onSetBroadcastLang({ ...languages, 日本語: { ...languages['日本語']!, value: true } });
  onLocaleInit({ ...choices, userUiLanguage: 'en-US', userRegion: 'TH' });

  const state = useLocaleStore.getState();
  expect(generateSelectValue(state.uiLanguageList)).toBe('中文 简体');
  expect(generateSelectValue(state.regionList)).toBe('Greater China');
  expect(generateSelectItem(state.broadcastLanguageList)?.code).toBe('JA');
  await waitFor(async () => {
    const { state: stored } = JSON.parse((await storage.get('locale-store')) ?? '{}');
    expect(stored).toEqual(JSON.parse(JSON.stringify(state)));
  });

  onUiLangSelect('ko-KR');
  expect(generateSelectValue(useLocaleStore.getState().uiLanguageList)).toBeUndefined();
});
