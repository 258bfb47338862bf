import { Platform } from 'react-native';

/**
 * Hides a view that has a gesture or a web page inside. An iPhone has no native view for what isn't displayed: the
 * gesture would never answer, and the page would be thrown away with the text in it. There the view is only transparent.
 * No finger reaches it, but it also needs `aria-hidden`, and `position: 'absolute'` where it has to give its room away.
 */
export const hidden = { opacity: 0, display: Platform.OS === 'ios' ? 'flex' : 'none' } as const;
