import { useRef } from 'react';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { ParticipantListItem } from '@/design/rows/ParticipantListItem';
import type { ChatViewerInfo } from '@/features/chat/relay/protocol';
import { BottomModalProfile } from './BottomModalProfile';
import { useParticipantChannel } from './useParticipantChannel';

/** A name in the list of those who are in the chat. A press shows who it is. */
export function NickNameLabel({ viewerId, chatNickname, channelId }: ChatViewerInfo) {
  const profile = useRef<SheetHandle>(null);
  const { follow, unfollow, ...channel } = useParticipantChannel(viewerId);
  const isStreamer = viewerId === channelId;

  const toggleFollow = () => {
    if (!follow.isPending && !unfollow.isPending) (channel.isFollow ? unfollow : follow).mutate();
  };

  return (
    <>
      <ParticipantListItem
        label={chatNickname}
        onPress={isStreamer ? undefined : () => profile.current?.present()}
      />
      <BottomModalProfile
        ref={profile}
        nickName={chatNickname}
        channelId={viewerId}
        onClickFollow={toggleFollow}
        {...channel}
      />
    </>
  );
}
