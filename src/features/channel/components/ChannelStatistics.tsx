import { StyleSheet } from 'react-native';
import type { StreamData } from '@/api/records/stream';
import { StreamerPlayInfoListItem } from '@/components/streamers/StreamerPlayInfoListItem';
import { Column } from '@/design/Column';
import { Row } from '@/design/Row';
import { formatBigNumberCount } from '@/design/format/numbers';
import { timeFormatCommon } from '@/hooks/timeFormat';
import { useIsWide } from '@/stores/useDeviceStyleStore';

const toDate = (date?: string) => (date ? timeFormatCommon(date) : '-');
const toNumber = (count?: number) => formatBigNumberCount(count) || '-';

/** What a channel has streamed so far. */
export function ChannelStatistics({ data = {} }: { data?: Partial<StreamData> }) {
  const tiles = [
    <StreamerPlayInfoListItem key="hours" type="totalStreamTime" value={toNumber(data.totalStreamDuration)} />,
    <StreamerPlayInfoListItem key="viewers" type="totalViews" value={toNumber(data.totalStreamCumulativeViewer)} />,
    <StreamerPlayInfoListItem key="first" type="firstStreamDate" value={toDate(data.initialStreamDate)} />,
    <StreamerPlayInfoListItem key="last" type="recentStreamDate" value={toDate(data.lastStreamDate)} />,
  ];
  const inFirstLine = useIsWide() ? 3 : 2;
  return (
    <Column gap={8} style={styles.full}>
      <Row gap={8}>{tiles.slice(0, inFirstLine)}</Row>
      <Row gap={8}>{tiles.slice(inFirstLine)}</Row>
    </Column>
  );
}

const styles = StyleSheet.create({ full: { width: '100%' } });
