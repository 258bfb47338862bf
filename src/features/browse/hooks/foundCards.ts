import type { ChannelHit, StreamHit, ThumbCardItem, VideoHit } from '@/api/records/browse';
import type { CategoryInfo } from '@/api/records/category';
import type { StreamerCardItem } from '@/components/streamers/StreamerCardList';

/** A found channel as a row, with its followers even while it streams. The member's own have no follow button. */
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

/** A found stream as a card, which opens by its channel. If its number is missing, it gets one that no stream has. */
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
