import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/design/useTheme';
import { VideoViewAction, VideoViewEventEmitter } from '@/navigation/VideoViewEventEmitter';
import { backKey } from '@/platform/backKey';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { usePipState } from '@/stores/usePipStore';
import { LiveView } from './LiveView';

/** The live view above the screens, or behind them while somebody signs in. */
export function LivePortal() {
  const { theme } = useTheme();
  const { top, bottom } = useInsets();
  const { isCustomPip } = usePipState();
  const [channelId, setChannelId] = useState<string>();

  useEffect(() => {
    VideoViewEventEmitter.addChangeListener(({ action, params }) => {
      if (action === VideoViewAction.LIVE && params?.channelId) setChannelId(params.channelId);
    });
    return () => VideoViewEventEmitter.removeChangeListener();
  }, []);

  useEffect(() => {
    if (!channelId || !isCustomPip) return undefined;
    return backKey.addHandler(() => {
      setChannelId(undefined);
      return true;
    });
  }, [channelId, isCustomPip]);

  if (!channelId) return null;
  const place = { paddingTop: top, paddingBottom: bottom, zIndex: isCustomPip ? 1 : -1 };
  return (
    <View style={[StyleSheet.absoluteFill, place, { backgroundColor: theme['background/bgSecondary'] }]}>
      <LiveView key={channelId} channelId={channelId} />
    </View>
  );
}
