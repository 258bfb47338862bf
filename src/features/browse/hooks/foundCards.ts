import type { ChannelHit, StreamHit, ThumbCardItem, VideoHit } from '@/api/records/browse';
import type { CategoryInfo } from '@/api/records/category';
import type { StreamerCardItem } from '@/components/streamers/StreamerCardList';

/** The server counts followers, also while a channel streams. Nobody can follow a channel of their own. */
export const toChannelRow = ({ channel }: ChannelHit, ownChannelIds: string[]): StreamerCardItem => ({
  type: 'ch',
  channelId: channel.channelId,
  nickname: channel.nickname,
  channelProfileImg: channel.channelProfileImg,
  totalFollowerCount: channel.followerCount,
  channelMessage: channel.recentCategoryInfo?.[0]?.name,
  isStreaming: Boolean(channel.isStreaming),
  isFollow: channel.personal.following,
  isShowButtonFollow: !ownChannelIds.includes(channel.channelId),
});

/** A stream opens by its channel. Where it has no number, the card gets one that no stream has. */
export const toStreamCard = ({ channel, stream }: StreamHit, position: number): ThumbCardItem => ({
  profileUrl: channel.channelProfileImg,
  ...channel,
  ...stream,
  idx: stream.idx ?? -1 - position,
});

/** A channel without a name goes by its id. */
export const toVideoCard = ({ channel, video }: VideoHit): ThumbCardItem => ({
  profileUrl: channel.channelProfileImg,
  viewer: video.readCnt,
  type: video.fileType,
  ...channel,
  nickname: channel.nickname || channel.channelId,
  ...video,
  idx: video.vodNo,
});

export function findCategories(categories: CategoryInfo[], searchWord: string): CategoryInfo[] {
  const word = searchWord.toLowerCase();
  return categories.filter(({ name }) => name.toLowerCase().includes(word));
}
