import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/design/useTheme';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import type { ChannelProfileProps } from './components/ChannelProfile';
import { ChannelProfile } from './components/ChannelProfile';
import type { PlayInfoProps } from './components/PlayInfo';
import { PlayInfo } from './components/PlayInfo';

/** The panel under a player: what is playing, and whose it is. */
export const PlayInfoSet = memo(function PlayInfoSet({
  nickname,
  channelProfileImg,
  totalFollowerCount,
  isLive,
  isFollow,
  isSubscribed,
  isStreamer,
  onClickFollow,
  onClickSubscribe,
  onChannelInfoPress,
  ...info
}: PlayInfoProps & ChannelProfileProps) {
  const { theme } = useTheme();
  const inset = useIsWide() ? 16 : 12;
  return (
    <View style={[styles.panel, { paddingHorizontal: inset, backgroundColor: theme['background/bgSecondary'] }]}>
      <PlayInfo {...info} inset={inset} />
      <ChannelProfile
        channelId={info.channelId}
        nickname={nickname}
        channelProfileImg={channelProfileImg}
        totalFollowerCount={totalFollowerCount}
        isLive={isLive}
        isFollow={isFollow}
        isSubscribed={isSubscribed}
        isStreamer={isStreamer}
        onClickFollow={onClickFollow}
        onClickSubscribe={onClickSubscribe}
        onChannelInfoPress={onChannelInfoPress}
      />
    </View>
  );
});

const styles = StyleSheet.create({ panel: { gap: 16, paddingVertical: 12 } });
