import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useGetVideoChat } from '@/api/queries/videos';
import { useBlockedChannels } from '@/hooks/useBlockedChannels';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodVideoStore } from '@/stores/useVodVideoStore';
import { getNextOffset, startChatAt, tellUntil, toReplayMessage } from './replayChat';

/** The chat of the stream that the video shows, each message at its second. It begins anew wherever the viewer goes. */
export function useVodChatList() {
  const video = useVodInfoStore(useShallow(({ vodNo, channelId }) => ({ vodNo, channelId })));
  const blocked = useBlockedChannels();
  const [chat, setChat] = useState(() => startChatAt(useVodVideoStore.getState().videoCurrentTime));
  const { offset, told } = chat;

  const { data } = useGetVideoChat({ ...video, chatOffsetTime: offset });
  const page = useMemo(() => data?.chatList?.map(toReplayMessage) ?? [], [data]);
  // The next page is there before its time comes.
  useGetVideoChat({ ...video, chatOffsetTime: getNextOffset(offset, page) });

  const tell = useEffectEvent((seconds: number) =>
    setChat((chat) => (chat.offset === offset ? tellUntil(chat, page, seconds) : chat)),
  );

  useEffect(
    () =>
      useVodVideoStore.subscribe(({ isVideoLoading, videoCurrentTime }, before) => {
        if (isVideoLoading) setChat((chat) => (chat.told.length > 0 ? { ...chat, told: [] } : chat));
        else if (before.isVideoLoading) setChat(startChatAt(videoCurrentTime));
        else if (videoCurrentTime !== before.videoCurrentTime) tell(videoCurrentTime);
      }),
    [],
  );

  const chatList = useMemo(() => told.filter(({ userId }) => !blocked.has(userId)), [told, blocked]);
  return { chatList };
}
