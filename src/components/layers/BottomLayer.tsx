import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useState } from 'react';
import type { ReactNode, Ref } from 'react';
import type { ColorValue } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { backKey } from '@/platform/backKey';
import { useInert } from '@/platform/inert';
import { useWindowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { useOpenSheet } from '../sheets/useOpenSheet';
import { BackDrop } from './BackDrop';
import { useDialog } from './useDialog';

export interface BottomLayerHandle {
  expand: () => void;
  close: () => void;
}

interface BottomLayerProps {
  ref?: Ref<BottomLayerHandle>;
  children?: ReactNode;
  /** The share of the window's height that the layer covers in portrait. */
  openHeightBottom: `${number}%`;
  /** The share of the window's width that it covers in landscape. */
  openHeightRight: `${number}%`;
  backDropColor?: ColorValue;
  /** Told as the layer starts to move. */
  onChangeOpenState?: (isOpen: boolean) => void;
}

/**
 * Slides over its screen: from below in portrait, from the right in landscape. It is drawn in place and stays mounted
 * while it is closed. When the window turns or changes its size, it keeps its state in the new one.
 */
export function BottomLayer({
  ref,
  children,
  openHeightBottom,
  openHeightRight,
  backDropColor,
  onChangeOpenState,
}: BottomLayerProps) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const { width, height } = useWindowSize();
  const size = (horizontalMode ? width * parseFloat(openHeightRight) : height * parseFloat(openHeightBottom)) / 100;
  const progress = useSharedValue(0);
  const [isOpen, setIsOpen] = useState(false);
  const reach = useInert(!isOpen);
  const { frame, dialog } = useDialog(isOpen);

  const move = (isOpen: boolean) => {
    progress.value = withTiming(isOpen ? 1 : 0);
    setIsOpen(isOpen);
    onChangeOpenState?.(isOpen);
  };
  const close = () => move(false);
  useImperativeHandle(ref, () => ({ expand: () => move(true), close }));
  useOpenSheet(isOpen, close);

  /** The back key closes the layer; otherwise it would close the screen beneath. */
  const takeBackKey = useEffectEvent(() => {
    close();
    return true;
  });
  useEffect(() => (isOpen ? backKey.addHandler(() => takeBackKey()) : undefined), [isOpen]);

  const slide = useAnimatedStyle(() => {
    const distance = (1 - progress.value) * size;
    return { transform: [horizontalMode ? { translateX: distance } : { translateY: distance }] };
  }, [horizontalMode, size]);

  // Catches sideways drags on the layer, which would otherwise move what lies beneath it.
  const drag = useMemo(() => Gesture.Pan().activeOffsetX([-10, 10]).enabled(horizontalMode), [horizontalMode]);

  return (
    <View {...frame} style={styles.frame} pointerEvents="box-none">
      <BackDrop progress={progress} backDropColor={backDropColor} close={close} />
      <GestureDetector gesture={drag}>
        <Animated.View
          style={[horizontalMode ? [styles.right, { width: size }] : [styles.bottom, { height: size }], slide]}
        >
          <View {...reach} style={styles.content}>
            <View {...dialog} style={styles.content}>
              {children}
            </View>
          </View>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  content: { flex: 1 },
  // A browser could scroll the screen down to a layer that waits below it.
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  right: { position: 'absolute', top: 0, bottom: 0, right: 0 },
});
