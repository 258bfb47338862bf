import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import english from './texts/en-US.json';

/** A missing text shows its key; a key that carries a text of its own, as in "name~~text", shows that. */
const showMissing = (key: string) => (key.includes('~~') ? (key.split('~~')[1] ?? '') : key);

/** Starts in English, before anything is drawn. `changeLanguage` beside it brings the texts of the other languages. */
export const i18n = i18next.createInstance();

void i18n.use(initReactI18next).init({
  lng: 'en-US',
  fallbackLng: false,
  load: 'currentOnly',
  resources: { 'en-US': { translation: english } },
  nsSeparator: false,
  returnEmptyString: false,
  interpolation: { prefix: '%{', suffix: '}', escapeValue: false },
  parseMissingKeyHandler: showMissing,
  react: { useSuspense: false },
});
