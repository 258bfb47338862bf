import { useTranslation } from 'react-i18next';
import { i18n } from './i18n';
import type { SpokenName } from './spokenNames';
import { getSpokenName } from './spokenNames';

/** The name in the application's language. */
export const useSpokenName = (name: SpokenName) =>
  getSpokenName(name, useTranslation(undefined, { i18n }).i18n.language);
