import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerStateIcon } from '@/components/player/PlayerStateIcon';
import { useInert } from '@/platform/inert';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { BottomControls } from './components/BottomControls';
import { LockButtonCircle } from './components/LockButtonCircle';
import { TopControls } from './components/TopControls';
import type { PlayerControlsProps } from './PlayerControls.types';

/** Buttons, labels and times over the picture of a player. A locked one shows nothing but its lock. */
export const PlayerControls = memo(function PlayerControls(props: PlayerControlsProps) {
  const { type = 'live', isFullScreen, isScreenLock, isPlay, playStart, isViewChat, ProgressBar } = props;
  const [isUsingProgress, setIsUsingProgress] = useState(false);
  const reach = useInert(isScreenLock);
  const { left, right } = useInsets();
  const besideCutOut = isViewChat ? 16 : Math.max(left, right, 16);
  const place = isFullScreen && { paddingVertical: 12, paddingHorizontal: besideCutOut };

  return (
    <View style={styles.overlay} pointerEvents="box-none">
      <View {...reach} style={[StyleSheet.absoluteFill, styles.ends, isScreenLock && styles.away]}>
        <TopControls {...props} isHidden={isUsingProgress} style={place} />
        <BottomControls {...props} style={place}>
          {type === 'vod' && ProgressBar && (
            <ProgressBar
              isFullScreen={isFullScreen}
              isUsingProgress={isUsingProgress}
              setIsUsingProgress={setIsUsingProgress}
              isViewChat={isViewChat}
            />
          )}
        </BottomControls>
      </View>
      {!isScreenLock && !isUsingProgress && (
        <View style={[StyleSheet.absoluteFill, styles.center]} pointerEvents="box-none">
          <PlayerStateIcon
            type={type}
            isFullScreen={isFullScreen}
            isPlay={isPlay && playStart}
            onClickPlayerState={props.onClickPlayerStateButton}
          />
        </View>
      )}
      {isScreenLock && (
        <View style={styles.lock}>
          <LockButtonCircle
            type={isFullScreen ? 'full' : 'default'}
            onPress={() => props.onClickScreenLockButton?.()}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  overlay: { flex: 1, overflow: 'hidden' },
  ends: { justifyContent: 'space-between' },
  away: { opacity: 0 },
  center: { alignItems: 'center', justifyContent: 'center' },
  lock: { position: 'absolute', top: 24, right: 24 },
});
