import { useEffect } from 'react';
import { useGetChannelBlockQuery } from '@/api/queries/channels';
import { useChannelStore } from '@/stores/useChannelStore';

/** One more than a member may block in the chat. */
const LIMIT = 101;

/** Keeps the member's blocked channels in the channel store, as long as the caller is shown. */
export function useChannelBlockList() {
  const { data } = useGetChannelBlockQuery({ limit: LIMIT, page: 1 });
  const blocked = data?.getBlockChannelList;

  useEffect(() => {
    if (blocked) useChannelStore.getState().setBlockUserList(blocked.map(({ channelId }) => channelId));
  }, [blocked]);
}
