import type { useSdkStore } from '@/features/chat/useSdkStore';

type Relay = Pick<ReturnType<typeof useSdkStore.getState>, 'isNexusConnected' | 'liveStatus' | 'channelOption'>;

export interface StreamCourse {
  hasEnded: boolean;
  /** The stream has started with this very change. A channel that streams again has a new stream with its own likes. */
  hasStarted: boolean;
  /** The connection to the chat relay was lost, and the relay hasn't sent the channel's options since. */
  isAway: boolean;
}

export const isOver = ({ liveStatus, channelOption }: Relay) => liveStatus === 'OFF' || channelOption.isLive === false;

/** What is known of a stream after the relay's state has changed. While the relay is away, all stays as it was. */
export function followStream(known: StreamCourse, relay: Relay, before: Relay): StreamCourse {
  const { isNexusConnected, channelOption, liveStatus } = relay;
  const isAway = known.isAway || (before.isNexusConnected && !isNexusConnected);
  // After a new connection the relay first sends all of the channel's options.
  const isBack = isAway && isNexusConnected && channelOption !== before.channelOption;
  if (!isNexusConnected || (isAway && !isBack)) return { ...known, isAway, hasStarted: false };

  // The relay doesn't repeat `liveStatus` after a new connection, so it may still be that of the stream before.
  const isLiveAgain = isBack && channelOption.isLive === true;
  return {
    hasEnded: !isLiveAgain && isOver(relay),
    hasStarted: isLiveAgain || (liveStatus === 'ON' && before.liveStatus !== 'ON'),
    isAway: false,
  };
}
