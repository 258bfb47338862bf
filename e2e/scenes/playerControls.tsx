import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserChannel } from '@/api/records/account';
import { Text } from '@/design/Text';
import { BcLiveInfoButtonGroup, BcViewerText } from '@/features/chat/streamInfo';
import { PlayerControls } from '@/features/player/PlayerControls';
import type { PlayerControlsProps, ProgressBarProps } from '@/features/player/PlayerControls.types';
import { PlayInfoSet } from '@/features/player/PlayInfoSet';
import { Picture } from '@/platform/image';
import { useUserStore } from '@/stores/useUserStore';

const query = new URLSearchParams(window.location.search);
const type = query.get('type') === 'vod' ? 'vod' : 'live';

const ProgressBar = ({ isUsingProgress, setIsUsingProgress }: ProgressBarProps) => (
  <Text color="label/labelFixedLight" onPress={() => setIsUsingProgress(!isUsingProgress)}>
    {isUsingProgress ? 'Let go' : 'Drag'}
  </Text>
);

const channel = {
  channelId: 'ann',
  nickname: 'Ann',
  channelProfileImg: '/pictures/profile/ann.webp',
};
const title =
  'A whole evening of noodles: from the flour to the broth, with guests who brought their own spoons and questions';

/** A player's controls over a picture, and what stands below it. The address chooses, as in `&type=vod&as=ann&full`. */
export default function Player() {
  const [isFullScreen, setIsFullScreen] = useState(query.has('full'));
  const [isScreenLock, setIsScreenLock] = useState(query.has('lock'));
  const [isViewChat, setIsViewChat] = useState(query.has('chat'));
  const [isPlay, setIsPlay] = useState(true);
  const [isLike, setIsLike] = useState(false);
  const [isFollow, setIsFollow] = useState(false);
  const [said, setSaid] = useState('');
  useEffect(() => {
    useUserStore.setState({ channel: { channelId: query.get('as') ?? '' } as UserChannel });
  }, []);
  const onClickLike = async () => {
    setIsLike(!isLike);
    return true;
  };
  return (
    <>
      <View
        testID="player"
        style={[styles.player, isFullScreen && { height: '100%', width: isViewChat ? '62%' : '100%' }]}
      >
        <Picture source={{ uri: '/pictures/stream/ann.webp' }} style={StyleSheet.absoluteFill} />
        <PlayerControls
          {...channel}
          type={type}
          title={title}
          streamStartDate={new Date(Date.now() - 4_000_000).toISOString()}
          followersCount={15_300}
          exposureType={(query.get('exposure') ?? undefined) as PlayerControlsProps['exposureType']}
          fileType={query.get('file') ?? 'replay'}
          isNormalUser
          playStart
          isPlay={isPlay}
          isFullScreen={isFullScreen}
          isScreenLock={isScreenLock}
          isViewChat={isViewChat}
          isFollow={isFollow}
          isLike={isLike}
          existTextValue={query.has('typing')}
          ViewerText={BcViewerText}
          ProgressBar={ProgressBar}
          onClickPlayerStateButton={() => setIsPlay(!isPlay)}
          onClickViewChat={setIsViewChat}
          onClickVideoClipButton={() => setSaid('Clip')}
          onClickMoreButton={() => setSaid('Options')}
          onClickDebugButton={() => setSaid('Debug')}
          onClickCancelCommentConfirm={() => setSaid('Drop the comment?')}
          onClickFullScreenButton={() => setIsFullScreen(true)}
          onClickRestoreScreenButton={() => setIsFullScreen(false)}
          onClickScreenLockButton={() => setIsScreenLock(false)}
          onClickFollow={() => setIsFollow(!isFollow)}
          onClickLike={() => void onClickLike()}
        />
      </View>
      {!isFullScreen && (
        <PlayInfoSet
          {...channel}
          type={type}
          title={title}
          categoryName="Cooking"
          categories={['English', 'Noodles', 'Kitchen', 'Late night', 'Guests'].map((name) => ({ name }))}
          isAdult
          createDate="2026-12-01T10:00:00Z"
          vodViewCount={9999}
          LiveInfoButtonGroup={BcLiveInfoButtonGroup}
          likeCount={12}
          totalFollowerCount={15_300}
          isFollow={isFollow}
          isLike={isLike}
          onClickLike={onClickLike}
          onClickFollow={() => setIsFollow(!isFollow)}
          onCategoryPress={setSaid}
          onTagPress={setSaid}
          onChannelInfoPress={(channelId) => setSaid(`Channel ${channelId}`)}
        />
      )}
      <Text color="label/labelPrimary">{said}</Text>
    </>
  );
}

const styles = StyleSheet.create({ player: { height: 225 } });
