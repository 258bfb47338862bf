import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { formatElapsedTime } from './format/durations';
import { Text } from './Text';

/** How long a stream has been on the air. */
export function LiveTimer({ streamStartDate = '' }: { streamStartDate?: string }) {
  const [elapsedTime, setElapsedTime] = useState(0);

  useEffect(() => {
    if (!streamStartDate) return undefined;
    const start = dayjs(streamStartDate).valueOf();
    const timer = setInterval(() => setElapsedTime(Date.now() - start), 1000);
    return () => clearInterval(timer);
  }, [streamStartDate]);

  return (
    <Text type="label/lb_md_r" color="fill/fillFixedLight">
      {formatElapsedTime(elapsedTime)}
    </Text>
  );
}
