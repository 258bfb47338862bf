import type { ChannelVodItem, VodDetail } from '@/api/records/video';
import { ownIdOf } from '../http/visitor';
import type { Visitor } from '../http/visitor';
import { getCategory } from '../world/categories';
import { filmKeyOf, pictureOf, videoLikes } from '../world/videos';
import type { Video } from '../world/videos';
import type { World } from '../world/World';
import { languageTagOf } from './languageTagOf';
import { toDateText } from './toDateText';

export const toChannelVodItem = (world: World, video: Video, visitor: Visitor): ChannelVodItem => {
  const category = getCategory(world, video.categoryIdx);
  return {
    vodNo: video.vodNo,
    channelId: video.channelId,
    thumb: visitor.address(pictureOf(world, video)),
    duration: video.duration,
    totalVideoDuration: video.duration,
    titleName: video.title,
    readCnt: video.views,
    createDate: toDateText(video.createdAt),
    fileType: video.fileType,
    categoryIdx: video.categoryIdx,
    categoryName: category.name,
    categoryPathName: category.pathName,
    languageCode: video.languageCode,
  };
};

export function toVodDetail(world: World, video: Video, visitor: Visitor): VodDetail {
  const { totalVideoDuration: _, ...item } = toChannelVodItem(world, video, visitor);
  const stream = world.streams.get(video.streamIdx ?? 0);
  return {
    ...item,
    nickName: world.channels.get(video.channelId)!.nickname,
    updateDate: item.createDate,
    isAdult: video.isAdult,
    isHidden: video.hidden !== undefined,
    flag: video.hidden === 'admin' ? 'ADMIN_HIDDEN' : '',
    isLike: world.videoLikes.has(ownIdOf(visitor), video.vodNo),
    likeCnt: videoLikes(world, video),
    commentCnt: world.videoComments.under(video.vodNo, 'latest').length,
    languageTag: languageTagOf(video.languageCode),
    regionCode: video.regionCode,
    startTime: 0,
    endTime: video.duration,
    hasSnapshot: true,
    playlistKey: filmKeyOf(video),
    broadId: stream ? `broad-${stream.idx}` : '',
    broadStartDate: toDateText(stream?.startedAt ?? video.createdAt - video.duration),
    broadEndDate: toDateText(stream?.endedAt ?? video.createdAt),
  };
}
