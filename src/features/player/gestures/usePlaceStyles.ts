import { interpolate, useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { useTheme } from '@/design/useTheme';
import type { FloatingView } from '../state/createFloatingView';
import type { PlayerGeometry } from '../state/playerGeometry';
import { getPicturePlace } from '../state/playerGeometry';

/** The spring with which the view's ground follows a finger: light enough to keep up, and only to soften jumps. */
const spring = { mass: 0.01, damping: 2, stiffness: 100, overshootClamping: true };

/** How a floating view looks on its way between its places. */
export function usePlaceStyles({ panTranslationX, panTranslationY }: FloatingView, geometry: PlayerGeometry) {
  const { theme } = useTheme();
  const background = theme['background/bgSecondary'];
  const miniOffset = geometry.SNAP_POINT[1];

  const sheetStyle = useAnimatedStyle(() => {
    const offset = panTranslationY.value;
    return {
      backgroundColor: offset > 0 ? 'transparent' : background,
      transform: [{ translateY: withSpring(Math.min(Math.max(offset, 0), miniOffset), spring) }],
    };
  });

  const placeStyle = useAnimatedStyle(() => {
    const { scale, shift } = getPicturePlace(panTranslationY.value, geometry);
    return { transform: [{ translateX: panTranslationX.value + shift }, { scale }] };
  });

  const surroundingsStyle = useAnimatedStyle(() => ({
    opacity: interpolate(panTranslationY.value, [0, miniOffset], [1, 0]),
  }));

  return { sheetStyle, placeStyle, surroundingsStyle };
}
