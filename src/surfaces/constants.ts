/** What many features count on and never changes: the phone's system, locales, limits, characters, countries. */
export { EMOJI, EMOTICON } from '@/features/chat/emoticons/emoji';
export { MAX_CHAT } from '@/features/chat/state/limits';
export { PARTICIPANT_LEVEL_MAP } from '@/features/chat/state/PARTICIPANT_LEVEL_MAP';
export {
  broadcastLanguageList,
  NORTH_AMERICA_COUNTRIES,
  REGION_MAP,
  regionList,
  uiLanguageList,
} from '@/i18n/localeLists';
export { CountryCodes } from '@/stores/CountryCodes';
export { IsAndroid, IsAndroidTenDown, IsIos } from '@/platform/system';
