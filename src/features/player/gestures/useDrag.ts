import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { FloatingView } from '../state/createFloatingView';
import type { PlayerGeometry } from '../state/playerGeometry';
import { chooseAxis } from './chooseAxis';

/** A longer pull at the picture, upwards or downwards, enters or leaves full screen. */
const PULL = 50;
/** How much the picture grows or shrinks with each unit of a shorter pull. */
const GROWTH = 0.012;
const SHRINKAGE = 0.008;
const SMALLEST = 0.9;

/** The mini player closes when it is let go this part of its width away from its place. */
const DISAPPEAR = 1 / 3;

interface Options {
  view: FloatingView;
  geometry: PlayerGeometry;
  isFullScreen: boolean;
  isEnabled: boolean;
  onStart: () => void;
  /** The view is let go nearer to the mini player's place than to its own. */
  onCollapse: () => void;
}

/** Drags the view between its places and off the screen, and pulls it into full screen and out of it. */
export function useDrag({ view, geometry, isFullScreen, isEnabled, onStart, onCollapse }: Options) {
  const videoScale = useSharedValue(1);
  const videoTransY = useSharedValue(0);
  const start = useSharedValue({ x: 0, y: 0 });
  const touch = useSharedValue({ x: 0, y: 0 });
  const axis = useSharedValue<'x' | 'y' | undefined>(undefined);
  const isMoving = useSharedValue(false);

  const panGesture = useMemo(() => {
    const { panTranslationX, panTranslationY, snapPoint, isDragged } = view;
    const { handlePlayerFullScreen, handleDisablePlayerFullScreen, handleEntryPlayerScreen, handleDismissView } = view;
    const { width, pictureWidth, miniScale, SNAP_POINT } = geometry;
    const miniOffset = SNAP_POINT[1];
    /** The finger's way since its first touch. The gesture's own translation begins when the touch becomes a drag. */
    const getWay = ({ absoluteX, absoluteY }: { absoluteX: number; absoluteY: number }) => {
      'worklet';
      return { x: absoluteX - touch.value.x, y: absoluteY - touch.value.y };
    };
    const gesture = Gesture.Pan()
      .enabled(isEnabled)
      .maxPointers(1)
      .onBegin(({ absoluteX, absoluteY }) => {
        touch.value = { x: absoluteX, y: absoluteY };
      })
      .onStart(() => {
        start.value = { x: panTranslationX.value, y: panTranslationY.value };
        axis.value = undefined;
        isDragged.value = !isFullScreen;
        isMoving.value = true;
        scheduleOnRN(onStart);
      })
      .onFinalize(() => {
        isMoving.value = false;
      });

    // The compiler sends callbacks to the UI thread only in a chain that begins with `Gesture`. These have to ask.
    if (isFullScreen) {
      return gesture
        .onUpdate((event) => {
          'worklet';
          const way = getWay(event).y;
          if (way <= 0 || way >= PULL) return;
          videoScale.value = Math.max(1 - way * SHRINKAGE, SMALLEST);
          videoTransY.value = way;
        })
        .onEnd((event) => {
          'worklet';
          if (getWay(event).y > PULL) scheduleOnRN(handleDisablePlayerFullScreen);
          videoScale.value = withTiming(1);
          videoTransY.value = withTiming(0);
        });
    }

    return gesture
      .onUpdate((event) => {
        'worklet';
        const { x, y } = getWay(event);
        if (snapPoint.value === 0 && y < 0 && y > -PULL) videoScale.value = 1 - y * GROWTH;
        axis.value ??= chooseAxis(start.value, { x, y }, miniOffset);
        if (axis.value === 'x') panTranslationX.value = start.value.x + x;
        if (axis.value === 'y') panTranslationY.value = start.value.y + y;
      })
      .onEnd((event) => {
        'worklet';
        if (snapPoint.value === 0 && getWay(event).y < -PULL) scheduleOnRN(handlePlayerFullScreen);
        scheduleOnRN(panTranslationY.value < miniOffset / 2 ? handleEntryPlayerScreen : onCollapse);

        const isOut = Math.abs(panTranslationX.value) >= pictureWidth * miniScale * DISAPPEAR;
        const target = isOut ? Math.sign(panTranslationX.value) * width : 0;
        panTranslationX.value = withTiming(target, undefined, (isThere) => {
          'worklet';
          if (isOut && isThere) scheduleOnRN(handleDismissView);
        });
        videoScale.value = withTiming(1);
        isDragged.value = false;
      });
  }, [view, geometry, isFullScreen, isEnabled, onStart, onCollapse, start, touch, axis, isMoving, videoScale, videoTransY]);

  return { panGesture, isMoving, videoScale, videoTransY };
}
