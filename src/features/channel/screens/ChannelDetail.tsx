import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useGetChannelInfoQuery } from '@/api/queries/channels';
import type { RootParams } from '@/navigation/params';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { ChannelTabs } from '../components/ChannelTabs';
import { RestrictedChannel } from '../components/RestrictedChannel';

function Channel(params: RootParams['channel-detail']) {
  const query = useGetChannelInfoQuery(params.channelId, useIsFocused());
  const [isRestricted, setIsRestricted] = useState(false);
  if (!isRestricted && query.error?.code === 'CHA30016') setIsRestricted(true);
  if (isRestricted) return <RestrictedChannel />;
  return <ChannelTabs {...params} info={query.data} isLoading={query.isLoading} />;
}

/** A channel's own screen. */
export function ChannelDetail() {
  const { params } = useStackNavigation<'channel-detail'>().route;
  // A screen that is already open may be given another channel: nothing of the first may stay.
  return <Channel key={params.channelId} {...params} />;
}
