import { useCallback, useEffect, useMemo, useState } from 'react';
import { useGetItemSubscribeInfoQuery } from '@/api/queries/items';
import { useUserStore } from '@/stores/useUserStore';
import type { RecentEmoticonEntry } from './RecentEmoticonEntry';
import { addRecentEmoticon, readRecentEmoticons, selectShown } from './recentEmoticons';

/** A subscriber emoticon of the panel: its place in the channel's list, and its picture. */
export interface EmoticonCell {
  idx: number;
  emoteUri: string;
}

interface RecentEmoticonOptions {
  channelId: string;
  subscribeEmoticonList: EmoticonCell[];
}

function useRecentEmoticon({ channelId, subscribeEmoticonList }: RecentEmoticonOptions) {
  const [entries, setEntries] = useState<RecentEmoticonEntry[]>([]);

  useEffect(() => {
    void readRecentEmoticons().then(setEntries);
  }, []);

  const recentEmoticonList = useMemo(
    () =>
      selectShown(
        entries,
        channelId,
        subscribeEmoticonList.map(({ emoteUri }) => emoteUri),
      ),
    [entries, channelId, subscribeEmoticonList],
  );

  const handleRecentEmoticonUpdate = useCallback(
    (entry: RecentEmoticonEntry) => void addRecentEmoticon(entry).then(setEntries),
    [],
  );

  return { recentEmoticonList, handleRecentEmoticonUpdate };
}

/** What the panel offers for a channel beside the emoji. */
export function useEmoticonInfo({ subChannelId }: { subChannelId: string }) {
  const ownChannelId = useUserStore(({ channel }) => channel?.channelId);
  const { data } = useGetItemSubscribeInfoQuery(subChannelId, ownChannelId);

  const subscribeEmoticonList = useMemo(
    (): EmoticonCell[] =>
      (data?.subscribeInfo.subscribeEmoticonList ?? []).map(({ emoticonImgUrl }, idx) => ({
        idx,
        emoteUri: emoticonImgUrl,
      })),
    [data],
  );

  return { subscribeEmoticonList, ...useRecentEmoticon({ channelId: subChannelId, subscribeEmoticonList }) };
}
