import { broadcastLanguageList } from '@/i18n/localeLists';

export const languageTagOf = (code: string): string =>
  broadcastLanguageList.find((language) => language.code === code)?.hashtag ?? '';
