import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { CSSAnimationProperties } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import initialVideoLoading from '@/assets/images/initialVideoLoading.gif';
import { useTheme } from '@/design/useTheme';
import { Picture } from '@/platform/image';

interface LoadingPlayerProps extends ViewProps {
  /** "initial" until the first frame of a video, "default" while it buffers. */
  type?: 'default' | 'initial';
}

const turning: CSSAnimationProperties = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: '1s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

export function LoadingPlayer({ type = 'default', style, ...rest }: LoadingPlayerProps) {
  const { theme } = useTheme();
  return (
    <View {...rest} role="progressbar" style={[styles.box, style]}>
      {type === 'initial' ? (
        <Picture source={initialVideoLoading} style={styles.picture} />
      ) : (
        <Animated.View style={[styles.ring, { borderTopColor: theme['accent/accentPrimary'] }, turning]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 50, height: 50 },
  ring: { width: 20, height: 20, borderRadius: 10, borderWidth: 2, borderColor: '#ffffff40' },
});
