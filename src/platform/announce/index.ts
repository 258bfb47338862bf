import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what appears without having been asked for. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** For the view in which such texts appear. */
export const liveRegion: object = {};
