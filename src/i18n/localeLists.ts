import type { BroadcastLanguage, Region, UiLanguage } from './types';

/** The languages that the application speaks. */
export const uiLanguageList: UiLanguage[] = [
  { idx: 1, englishName: 'English', koreanName: '영어', nativeName: 'English', code: 'en-US', value: false },
  { idx: 2, englishName: 'Thai', koreanName: '태국어', nativeName: 'ไทย', code: 'th-TH', value: false },
  {
    idx: 3,
    englishName: 'Simplified Chinese',
    koreanName: '중국어(간체)',
    nativeName: '中文 简体',
    code: 'zh-CN',
    value: false,
  },
  {
    idx: 4,
    englishName: 'Traditional Chinese',
    koreanName: '중국어(번체)',
    nativeName: '中文 繁體',
    code: 'zh-TW',
    value: false,
  },
];

export const regionList: Region[] = [
  { idx: 1, englishName: 'North America', koreanName: '북미', name: 'North America', code: 'NA', value: false },
  { idx: 2, englishName: 'Thailand', koreanName: '태국', name: 'Thailand', code: 'TH', value: false },
  { idx: 3, englishName: 'Greater China', koreanName: '중화권', name: 'Greater China', code: 'GC', value: false },
  { idx: 4, englishName: 'Global', koreanName: '글로벌', name: 'Global', code: 'GLOBAL', value: false },
];

/** A text for each region in each language of the application; none is written yet. */
export const REGION_MAP: Record<string, Record<string, string>> = Object.fromEntries(
  uiLanguageList.map((language) => [language.code, Object.fromEntries(regionList.map(({ code }) => [code, '']))]),
);

export const Language = { EN: 'en-US', KO: 'ko-KR', JA: 'ja-JP' } as const;

/** Keeps a name that is written from right to left in its place within a line of other text. */
const LEFT_TO_RIGHT = '\u200e';

type Row = [code: string, englishName: string, koreanName: string, nativeName: string, hashtag?: string];

const broadcastLanguages: Row[] = [
  ['EN', 'English', '영어', 'English'],
  ['TH', 'Thai', '태국어', 'ไทย'],
  ['ZH', 'Chinese', '중국어', '中文'],
  ['KO', 'Korean', '한국어', '한국어'],
  ['JA', 'Japanese', '일본어', '日本語'],
  ['ES', 'Spanish', '스페인어', 'Español'],
  ['AR', 'Arabic', '아랍어', `${LEFT_TO_RIGHT}العربية`],
  ['HI', 'Hindi', '힌디어', 'हिन्दी'],
  ['FR', 'French', '프랑스어', 'Français'],
  ['RU', 'Russian', '러시아어', 'Русский'],
  ['PT', 'Portuguese', '포르투갈어', 'Português'],
  ['DE', 'German', '독일어', 'Deutsch'],
  ['IT', 'Italian', '이탈리아어', 'Italiano'],
  ['NL', 'Dutch', '네덜란드어', 'Nederlands'],
  ['TR', 'Turkish', '튀르키예어', 'Türkçe'],
  ['FI', 'Finnish', '핀란드어', 'Suomi'],
  ['SV', 'Swedish', '스웨덴어', 'Svenska'],
  ['DA', 'Danish', '덴마크어', 'Dansk'],
  ['NO', 'Norwegian', '노르웨이어', 'Norsk'],
  ['FIL', 'Filipino', '필리핀어', 'Filipino'],
  ['VI', 'Vietnamese', '베트남어', 'Tiếng Việt'],
  ['EL', 'Greek', '그리스어', 'Ελληνικά'],
  ['FA', 'Persian', '페르시아어', `${LEFT_TO_RIGHT}فارسی`],
  ['CS', 'Czech', '체코어', 'Čeština'],
  ['PL', 'Polish', '폴란드어', 'Polski'],
  ['MS', 'Malay', '말레이어', 'Bahasa Melayu', 'Malay'],
  ['ID', 'Indonesian', '인도네시아어', 'Bahasa Indonesia', 'Indonesian'],
  ['ETC', 'Other', '기타', 'Other', 'Other Langs.'],
];

/** The languages that streams are tagged with and lists filtered by. */
export const broadcastLanguageList: Omit<BroadcastLanguage, 'value'>[] = broadcastLanguages.map(
  ([code, englishName, koreanName, nativeName, hashtag = nativeName], index) => ({
    idx: index + 1,
    englishName,
    koreanName,
    nativeName,
    hashtag,
    code,
  }),
);

/** The countries of the region "NA". */
export const NORTH_AMERICA_COUNTRIES = [
  'BB', 'PM', 'GL', 'JM', 'DO', 'CU', 'MQ', 'BS', 'BM', 'AI', 'TT', 'KN', 'DM', 'AG', 'LC', 'TC', 'AW', 'VG',
  'VC', 'MS', 'MF', 'BL', 'GP', 'GD', 'KY', 'BZ', 'SV', 'GT', 'HN', 'NI', 'CR', 'PA', 'HT', 'MX', 'PR', 'VI',
  'CA', 'US', 'SX', 'CW', 'BQ',
];
