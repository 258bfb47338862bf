import type { ThumbLabelProps } from '@/design/ThumbLabel';
import { ThumbLabel } from '@/design/ThumbLabel';
import { formatViewerCount, toCount } from '@/design/format/numbers';
import type { ThumbTagType } from './KindLabel';

interface CountLabelProps extends Pick<ThumbLabelProps, 'style' | 'time'> {
  tagType: ThumbTagType;
  viewer?: number | string;
}

/** How many watch a live stream, or how long a video is. */
export function CountLabel({ tagType, viewer, time, style }: CountLabelProps) {
  if (tagType === 'live') {
    const count = formatViewerCount(toCount(viewer));
    return count ? <ThumbLabel type="viewers" viewer={count} style={style} /> : null;
  }
  if (tagType === 'replay' || tagType === 'clip') return <ThumbLabel type="time" time={time} style={style} />;
  return null;
}
