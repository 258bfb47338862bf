import { useGetStreamInfoLiveQuery } from '@/api/queries/streams';
import type { TextProps } from '@/design/Text';
import { Text } from '@/design/Text';
import { formatViewerCount } from '@/design/format/numbers';

interface BcViewerTextProps extends Omit<TextProps, 'children'> {
  channelId: string;
}

/** How many watch a stream. */
export function BcViewerText({ channelId, ...rest }: BcViewerTextProps) {
  const { data } = useGetStreamInfoLiveQuery(channelId);
  return <Text {...rest}>{formatViewerCount(data?.viewer)}</Text>;
}
