import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { IcoBackwardPlay, IcoForwardPlay } from '@/design/icons';
import { useTheme } from '@/design/useTheme';
import type { RippleHandle } from '@/features/player/Ripple';
import { Ripple } from '@/features/player/Ripple';
import { useInert } from '@/platform/inert';

interface Props {
  ref: Ref<RippleHandle>;
  /** The left half of the picture, which leads back. */
  isBack?: boolean;
}

/** Shows on its half of the picture that a double tap has moved the video. */
export function SeekEcho({ ref, isBack = false }: Props) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const ripple = useRef<RippleHandle>(null);
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));

  useImperativeHandle(ref, () => ({
    onPress(point) {
      opacity.value = withTiming(1);
      ripple.current?.onPress(point);
    },
  }));

  return (
    <Animated.View
      {...useInert(true)}
      style={[StyleSheet.absoluteFill, { backgroundColor: theme['grey/alpha/highDarkAlpha30'] }, fade]}
    >
      <View style={[styles.half, isBack ? styles.left : styles.right]}>
        <Ripple
          ref={ripple}
          style={styles.full}
          containerStyle={isBack ? styles.curvedRight : styles.curvedLeft}
          onAnimationEnd={() => {
            opacity.value = withTiming(0);
          }}
        >
          <View style={styles.label}>
            <Icon icon={isBack ? IcoBackwardPlay : IcoForwardPlay} size={32} color="fill/fillFixedLight" />
            <Text type="label/lb_sm_r" color="label/labelFixedLight">
              {`10 ${t('common.seconds')}`}
            </Text>
          </View>
        </Ripple>
      </View>
    </Animated.View>
  );
}

/** More than half of any picture's height: the whole inner edge is round. */
const CURVE = 500;

const styles = StyleSheet.create({
  half: { position: 'absolute', top: 0, bottom: 0, width: '50%' },
  left: { left: 0 },
  right: { right: 0 },
  full: { width: '100%', height: '100%' },
  curvedRight: { borderTopRightRadius: CURVE, borderBottomRightRadius: CURVE },
  curvedLeft: { borderTopLeftRadius: CURVE, borderBottomLeftRadius: CURVE },
  label: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
