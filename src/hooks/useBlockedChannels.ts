import { useMemo } from 'react';
import { useGetChannelBlockQuery } from '@/api/queries/channels';

/** Whom the member has blocked, as far as it is known. */
export function useBlockedChannels(): ReadonlySet<string> {
  const { data } = useGetChannelBlockQuery({ limit: 999, page: 1 });
  return useMemo(() => new Set(data?.getBlockChannelList?.map(({ channelId }) => channelId)), [data]);
}
