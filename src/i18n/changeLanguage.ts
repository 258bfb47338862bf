import { setTextLanguage } from '@/platform/locale';
import { i18n } from './i18n';

/** The texts of every language but English, which are loaded when somebody chooses the language. */
const texts: Record<string, () => Promise<{ default: object }>> = {
  'ko-KR': () => import('./texts/ko-KR.json'),
  'th-TH': () => import('./texts/th-TH.json'),
  'zh-CN': () => import('./texts/zh-CN.json'),
  'zh-TW': () => import('./texts/zh-TW.json'),
};

let wanted = i18n.language;

/** Rejects when the texts can't be loaded, and the language stays as it was. Of several changes the last one counts. */
export async function changeLanguage(language: string): Promise<void> {
  wanted = language;
  if (!i18n.hasResourceBundle(language, 'translation')) {
    const loaded = await texts[language]?.();
    if (!loaded) throw new Error(`There are no texts in ${language}`);
    i18n.addResourceBundle(language, 'translation', loaded.default);
  }
  if (wanted !== language) return;
  setTextLanguage(language);
  if (i18n.language !== language) await i18n.changeLanguage(language);
}
