import { storage } from '@/platform/storage';
import { changeLanguage } from './changeLanguage';

async function changeLang(languageTag: string): Promise<void> {
  await changeLanguage(languageTag);
  await storage.set('language', languageTag);
}

/** Changes the language of the texts and keeps its tag. The member's choice in `useLocaleStore` is another matter. */
export const useChangeLang = () => changeLang;
