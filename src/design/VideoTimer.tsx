import { useShallow } from 'zustand/react/shallow';
import { useVodVideoStore } from '@/stores/useVodVideoStore';
import { formatVideoDuration } from './format/durations';
import { Text } from './Text';

/** Position and length of the playing video. */
export function VideoTimer() {
  const [position, duration] = useVodVideoStore(
    useShallow(({ videoCurrentTime, videoDuration }) => [videoCurrentTime, videoDuration]),
  );
  return (
    <Text type="label/lb_md_r" color="fill/fillFixedLight">
      {`${formatVideoDuration(position)} / ${formatVideoDuration(duration)}`}
    </Text>
  );
}
