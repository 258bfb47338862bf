import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Outside } from '@/components/layers/Outside';
import { useOpenSheet } from '@/components/sheets/useOpenSheet';
import { useTheme } from '@/design/useTheme';
import { IsAndroid, IsIos } from '@/platform/system';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { useIsPipMode } from '@/stores/useIsPipMode';
import { AlertCard } from './AlertCard';
import { AlertWindow } from './AlertWindow';

export interface AlertProps {
  title?: string;
  desc?: string;
  yesButtonTitle?: string;
  noButtonTitle?: string;
  /** "a" and "b" ask, with two buttons; "c" tells, with one that calls `onClose` alone. */
  buttonType?: 'a' | 'b' | 'c';
  visible?: boolean;
  isTitle?: boolean;
  isDesc?: boolean;
  /** The confirm button calls `onConfirm` alone, and the caller hides the alert. */
  staysOnConfirm?: boolean;
  /** Darkens what lies beneath in a window on its side too. */
  isAlwaysDim?: boolean;
  onConfirm?: () => void;
  /** Called on every way out. The caller hides the alert in it. */
  onClose?: () => void;
}

const FADE = 200;

/** iOS shows one modal view at a time: it would drop the next alert while this one still fades. */
const FADE_OUT = IsIos ? 0 : FADE;

function useIsFadingOut(visible: boolean) {
  const [isOnScreen, setIsOnScreen] = useState(visible);
  useEffect(() => {
    const timer = setTimeout(() => setIsOnScreen(visible), visible ? 0 : FADE_OUT);
    return () => clearTimeout(timer);
  }, [visible]);
  return isOnScreen && !visible;
}

/** The one modal dialog, above everything else. */
export function Alert({ visible = false, isAlwaysDim = false, onClose, ...rest }: AlertProps) {
  const { theme } = useTheme();
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const isFadingOut = useIsFadingOut(visible);
  const isPipMode = useIsPipMode();
  const isClear = horizontalMode && IsAndroid && !isAlwaysDim;
  const close = () => {
    if (visible) onClose?.();
  };
  useOpenSheet(visible, close);
  if (isPipMode || (!visible && !isFadingOut)) return null;

  return (
    <AlertWindow
      transparent
      aria-label={(rest.isTitle !== false && rest.title) || rest.desc}
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={close}
    >
      <View style={styles.window}>
        {visible && (
          <Outside
            onPress={close}
            style={{ backgroundColor: isClear ? 'transparent' : theme['grey/alpha/blackAlpha70'] }}
          />
        )}
        <Animated.View
          pointerEvents={visible ? 'auto' : 'none'}
          style={[styles.card, fadeIn, fadeOut, { opacity: visible ? 1 : 0 }]}
        >
          <AlertCard {...rest} onClose={onClose} isLeaving={!visible} />
        </Animated.View>
      </View>
    </AlertWindow>
  );
}

const fadeIn = { animationName: { from: { opacity: 0 } }, animationDuration: FADE } as const;
const fadeOut = { transitionProperty: 'opacity', transitionDuration: FADE } as const;

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { width: '100%', maxWidth: 340 },
});
