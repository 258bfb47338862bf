import english from './en-US.json';
import korean from './ko-KR.json';
import thai from './th-TH.json';
import simplifiedChinese from './zh-CN.json';
import traditionalChinese from './zh-TW.json';

export type TextKey = keyof typeof english;

const texts: Record<string, Partial<Record<TextKey, string>>> = {
  'th-TH': thai,
  'zh-CN': simplifiedChinese,
  'zh-TW': traditionalChinese,
  'ko-KR': korean,
};

/** What the service says, in the language of a request's `lang` header. English stands in for what nobody translated. */
export const say = (key: TextKey, language: string): string => texts[language]?.[key] ?? english[key];
