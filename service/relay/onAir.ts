import type { PushHub } from '../push/PushHub';
import { streamStarted } from '../push/streamStarted';
import { tokensOf } from '../push/tokensOf';
import { getChannel } from '../world/channels';
import { endStream, startStream, titleOf } from '../world/streams';
import type { Stream } from '../world/streams';
import type { World } from '../world/World';
import type { Relay } from './Relay';

interface Air {
  world: World;
  relay: Relay;
  push: PushHub;
}

/** Puts a channel on the air and tells its chat and its followers. */
export function goOnAir({ world, relay, push }: Air, channelId: string, details?: Partial<Stream>): Stream {
  const channel = getChannel(world, channelId);
  const stream = startStream(world, channelId, details);
  const title = titleOf(world, channel);
  relay.startStream(channelId, title);
  const message = streamStarted({ channelId, nickname: channel.nickname, title });
  const followers = world.follows.to(channelId).filter((id) => !world.mutedFollows.has(id, channelId));
  followers.flatMap((id) => tokensOf(world, id)).forEach((token) => push.send(token, message));
  return stream;
}

export type EndReason = Parameters<Relay['endStream']>[1];

export function goOffAir({ world, relay }: Omit<Air, 'push'>, channelId: string, reason?: EndReason, at?: number) {
  endStream(world, channelId, at);
  relay.endStream(channelId, reason);
}
