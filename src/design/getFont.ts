import { StyleSheet } from 'react-native';
import { IsIos } from '@/platform/system';
import { missingFont } from './missingFont';
import type { TypographyKey, TypographyToken } from './tokens';
import { darkToken } from './tokens';

export type FontLanguage = 'en-US' | 'ko-KR' | 'th-TH';

const weights = { Bold: '700', SemiBold: '600', Regular: '400' } as const;
const spacingFactors: Record<TypographyToken['fontFamily'], number> = { Pretendard: -0.007, 'Effra Trial': 0 };
const families = { 'ko-KR': 'Pretendard', 'th-TH': 'Noto Sans' };

function toFont(key: TypographyKey, language: FontLanguage, isFamilyAlone: boolean) {
  const { fontFamily, fontSize, lineHeight, weight } = darkToken[key];
  const family = language === 'en-US' ? fontFamily : families[language];
  return {
    fontFamily: (isFamilyAlone ? family : `${family}-${weight}`) + missingFont,
    letterSpacing: spacingFactors[fontFamily] * fontSize,
    fontSize,
    lineHeight,
    fontWeight: weights[weight],
  };
}

const cache = new Map<string, ReturnType<typeof toFont>>();

/** Registered once each: a browser then styles a text by its class names alone. */
function getCachedFont(key: TypographyKey, language: FontLanguage, isFamilyAlone: boolean) {
  const id = `${key} ${language} ${isFamilyAlone}`;
  let font = cache.get(id);
  if (!font) {
    font = StyleSheet.create({ font: toFont(key, language, isFamilyAlone) }).font;
    cache.set(id, font);
  }
  return font;
}

/** The font rules of a typography key, to spread into the style of a view that isn't a `Text`, such as an input. */
export const getFont = (key: TypographyKey, language: FontLanguage = 'en-US') => getCachedFont(key, language, false);

/** As `getFont`, for `Text`: on iOS the family's name alone, since there the weight picks the face. */
export const getTextFont = (key: TypographyKey, language: FontLanguage) => getCachedFont(key, language, IsIos);
