import type { StreamData, StreamDetail } from '@/api/records/stream';
import { ownIdOf } from '../http/visitor';
import type { Visitor } from '../http/visitor';
import { coverOf } from '../world/channels';
import type { Channel } from '../world/channels';
import { likesOf, runningStream, streamsOf, titleOf } from '../world/streams';
import { HOUR } from '../world/times';
import type { World } from '../world/World';
import { languageTagOf } from './languageTagOf';
import { toDateText } from './toDateText';

/** The stream side of a channel. Its stream key goes to its owner alone. */
export function toStreamDetail(world: World, channel: Channel, visitor: Visitor): StreamDetail {
  const { channelId, announcement, streamKey } = channel;
  const ownId = ownIdOf(visitor);
  return {
    channelId,
    isStream: runningStream(world, channelId) !== undefined,
    isBroadcastPossible: false,
    data: {
      // The streamer gets no stand-in for a missing title, since the studio asks for a title as long as there is none.
      title: ownId === channelId ? announcement.title : titleOf(world, channel),
      categoryIdx: announcement.categoryIdx,
      isAdult: announcement.adultContentFlag,
      languageCode: announcement.languageCode,
      languageTag: languageTagOf(announcement.languageCode),
      regionCode: announcement.streamRegion,
      thumbnailUrl: visitor.address(coverOf(world, channel)),
      ...(ownId === channelId && { streamKey }),
      ...toHistory(world, channelId, ownId),
    },
  };
}

function toHistory(world: World, channelId: string, ownId: string | undefined): Partial<StreamData> {
  const streams = streamsOf(world, channelId);
  const [first, last] = [streams[0], streams.at(-1)];
  if (!first || !last) return {};
  const length = streams.reduce((sum, { startedAt, endedAt }) => sum + (endedAt ?? world.now()) - startedAt, 0);
  return {
    idx: last.idx,
    broadId: `broad-${last.idx}`,
    isLike: world.streamLikes.has(ownId, last.idx),
    likeCnt: likesOf(world, last),
    streamStartDate: toDateText(last.startedAt),
    recentlyStreamCategoryIdxList: [...new Set(streams.map(({ categoryIdx }) => categoryIdx).reverse())],
    // A begun hour counts, or who has streamed for the first time would have streamed for none.
    totalStreamDuration: Math.ceil(length / HOUR),
    totalStreamCumulativeViewer: streams.reduce(
      (sum, stream) => sum + stream.usualViewers * 3 + stream.visitors.size,
      0,
    ),
    initialStreamDate: toDateText(first.startedAt),
    lastStreamDate: toDateText(last.startedAt),
  };
}
