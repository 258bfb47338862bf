import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/design/useTheme';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import type { ChannelProfileProps } from './components/ChannelProfile';
import { ChannelProfile } from './components/ChannelProfile';
import type { PlayInfoProps } from './components/PlayInfo';
import { PlayInfo } from './components/PlayInfo';

/** The panel under a player: what is playing, and whose it is. */
export const PlayInfoSet = memo(function PlayInfoSet(props: PlayInfoProps & ChannelProfileProps) {
  const { theme } = useTheme();
  const inset = useIsWide() ? 16 : 12;
  return (
    <View style={[styles.panel, { paddingHorizontal: inset, backgroundColor: theme['background/bgSecondary'] }]}>
      <PlayInfo {...props} inset={inset} />
      <ChannelProfile {...props} />
    </View>
  );
});

const styles = StyleSheet.create({ panel: { gap: 16, paddingVertical: 12 } });
