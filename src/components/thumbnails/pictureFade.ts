import type { CSSTransitionProperties } from 'react-native-reanimated';

interface Fade extends CSSTransitionProperties {
  opacity: number;
}

/** For the picture over a preview. It fades to show the video, and is back at once when the player is gone. */
export const pictureFade: Record<'here' | 'gone', Fade> = {
  here: { opacity: 1, transitionProperty: 'opacity', transitionDuration: 0 },
  gone: { opacity: 0, transitionProperty: 'opacity', transitionDuration: 500 },
};
