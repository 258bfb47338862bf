import type { Channel } from '../world/channels';
import { endStream, runningStream } from '../world/streams';
import type { Service } from './Service';

/** Deletes a channel. What runs on it ends, and its viewers are told. */
export function closeChannel({ world, relay }: Service, channel: Channel) {
  if (runningStream(world, channel.channelId)) {
    endStream(world, channel.channelId);
    relay.endStream(channel.channelId);
  }
  channel.status = 'CHANNEL_STATUS_INACTIVE';
}
