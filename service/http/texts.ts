import english from '../texts/en-US.json';
import korean from '../texts/ko-KR.json';
import thai from '../texts/th-TH.json';
import simplifiedChinese from '../texts/zh-CN.json';
import traditionalChinese from '../texts/zh-TW.json';

export type TextKey = keyof typeof english;

const texts: Record<string, Partial<Record<TextKey, string>>> = {
  'th-TH': thai,
  'zh-CN': simplifiedChinese,
  'zh-TW': traditionalChinese,
  'ko-KR': korean,
};

/** What the service says, in the language of a request's `lang` header. English stands in for what nobody translated. */
export const say = (key: TextKey, language: string): string => texts[language]?.[key] ?? english[key];
