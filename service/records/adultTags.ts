import english from '@/i18n/texts/en-US.json';
import korean from '@/i18n/texts/ko-KR.json';
import thai from '@/i18n/texts/th-TH.json';
import simplifiedChinese from '@/i18n/texts/zh-CN.json';
import traditionalChinese from '@/i18n/texts/zh-TW.json';

/** The tag of what is for adults, in each language: cards have it from the application's own texts. */
export const adultTags = [english, korean, thai, simplifiedChinese, traditionalChinese].map(
  ({ common }) => common.adultTagText,
);
