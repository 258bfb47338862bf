import type { useSdkStore } from '@/features/chat/useSdkStore';

type Relay = Pick<ReturnType<typeof useSdkStore.getState>, 'isNexusConnected' | 'liveStatus' | 'channelOption'>;

export interface StreamCourse {
  hasEnded: boolean;
  /** Just now. A stream that has started again is another one, with a number and likes of its own. */
  hasStarted: boolean;
  /** The relay was lost, and hasn't told all options since. */
  isAway: boolean;
}

export const isOver = ({ liveStatus, channelOption }: Relay) => liveStatus === 'OFF' || channelOption.isLive === false;

/** What is known of a stream after the relay's state has changed. While the relay is away, all stays as it was. */
export function followStream(known: StreamCourse, relay: Relay, before: Relay): StreamCourse {
  const { isNexusConnected, channelOption, liveStatus } = relay;
  const isAway = known.isAway || (before.isNexusConnected && !isNexusConnected);
  // The relay begins with all options.
  const isBack = isAway && isNexusConnected && channelOption !== before.channelOption;
  if (!isNexusConnected || (isAway && !isBack)) return { ...known, isAway, hasStarted: false };

  // Nobody repeats the status to those who were away: it may still tell of the stream before.
  const isLiveAgain = isBack && channelOption.isLive === true;
  return {
    hasEnded: !isLiveAgain && isOver(relay),
    hasStarted: isLiveAgain || (liveStatus === 'ON' && before.liveStatus !== 'ON'),
    isAway: false,
  };
}
