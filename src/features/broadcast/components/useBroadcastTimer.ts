import { useLiveTimer } from '@/design/useLiveTimer';

/** The time on the air. */
export const useBroadcastTimer = useLiveTimer;
