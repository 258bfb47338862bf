import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useGetVideoChat } from '@/api/queries/videos';
import { useBlockedChannels } from '@/hooks/useBlockedChannels';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodVideoStore } from '@/stores/useVodVideoStore';
import { getNextOffset, startChatAt, tellUntil, toReplayMessage } from './replayChat';

/** The chat of a recorded stream, each message at its moment of the video. After a seek the chat begins anew there. */
export function useVodChatList() {
  const video = useVodInfoStore(useShallow(({ vodNo, channelId }) => ({ vodNo, channelId })));
  const blocked = useBlockedChannels();
  const [chat, setChat] = useState(() => startChatAt(useVodVideoStore.getState().videoCurrentTime));
  const { offset, told } = chat;

  const { data } = useGetVideoChat({ ...video, chatOffsetTime: offset });
  const page = useMemo(() => data?.chatList?.map(toReplayMessage) ?? [], [data]);
  // Fetches the next page of messages ahead of its time.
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
