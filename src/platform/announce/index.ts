import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what appears without having been asked for. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** The props of a view in which such texts appear. A phone needs none. */
export const liveRegion: object = {};
