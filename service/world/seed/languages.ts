import type { BroadcastLanguage } from '@/api/records/common';

const rows = [
  ['EN', 'English', '영어', 'English'],
  ['TH', 'Thai', '태국어', 'ไทย'],
  ['ZH', 'Chinese', '중국어', '中文'],
  ['KO', 'Korean', '한국어', '한국어'],
  ['JA', 'Japanese', '일본어', '日本語'],
  ['ES', 'Spanish', '스페인어', 'Español'],
  ['AR', 'Arabic', '아랍어', '\u200eالعربية'],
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
  ['FA', 'Persian', '페르시아어', '\u200eفارسی'],
  ['CS', 'Czech', '체코어', 'Čeština'],
  ['PL', 'Polish', '폴란드어', 'Polski'],
  ['MS', 'Malay', '말레이어', 'Bahasa Melayu', 'Malay'],
  ['ID', 'Indonesian', '인도네시아어', 'Bahasa Indonesia', 'Indonesian'],
  ['ETC', 'Other', '기타', 'Other', 'Other Langs.'],
] as const;

/** The languages that streams are tagged with. */
export const broadcastLanguages: BroadcastLanguage[] = rows.map(
  ([code, englishName, koreanName, nativeName, hashtag = nativeName], index) => ({
    idx: index + 1,
    code,
    englishName,
    koreanName,
    nativeName,
    hashtag,
  }),
);

export const languageTagOf = (code: string): string =>
  broadcastLanguages.find((language) => language.code === code)?.hashtag ?? '';
