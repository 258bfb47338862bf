import type { VodListPage } from '@/api/records/browse';
import type { CollectedChatPage } from '@/api/records/chat';
import type { ChannelVodPage, VodChatWindow, VodDetail } from '@/api/records/video';
import { number, oneOf, optional, otherwise, read, text, written } from '../http/fields';
import { readPaging, toBrowsePage, toNumberedPage } from '../http/paging';
import { membersOnly, ownIdOf } from '../http/visitor';
import type { Visitor } from '../http/visitor';
import { toVideoCard } from '../records/toCards';
import { toChannelVodItem, toVodDetail } from '../records/toVideo';
import { MANAGER, STREAMER } from '../relay/levels';
import { chatAfter } from '../relay/replayChat';
import { getCategory } from '../world/categories';
import { visitChannel } from '../world/channels';
import { Refusal } from '../world/Refusal';
import { report } from '../world/reports';
import { DAY, MINUTE } from '../world/times';
import { addVideo, filmOf, listedVideos, openVideo, videoLikes, videosOf } from '../world/videos';
import type { Video } from '../world/videos';
import { languages, speaks } from './languageFilter';
import type { Routes } from './Service';

interface Numbered {
  Params: { vodNo: string };
}

const days = { '1d': 1, '1w': 7, '1m': 31, '1y': 366, all: Infinity };

const LONGEST_CLIP = 5 * MINUTE;

export const videoRoutes: Routes = (api, { world }) => {
  const open = (vodNo: string, visitor: Visitor) => openVideo(world, Number(vodNo), ownIdOf(visitor));

  api.get('/vod', ({ query, visitor }): VodListPage => {
    const { sort, languageCodeList, type, dateRange, channelId, categoryIdx } = read(query, {
      sort: otherwise(oneOf('viewer', 'popular', 'latest'), 'viewer'),
      languageCodeList: languages,
      type: optional(oneOf('replay', 'clip')),
      dateRange: otherwise(oneOf('1d', '1w', '1m', '1y'), 'all'),
      channelId: optional(text),
      categoryIdx: optional(number),
    });
    const since = world.now() - days[dateRange] * DAY;
    const videos = listedVideos(world, ownIdOf(visitor)).filter(
      (video) =>
        video.createdAt >= since &&
        speaks(languageCodeList, video.languageCode) &&
        (!type || video.fileType === type) &&
        (!channelId || video.channelId === channelId) &&
        (categoryIdx === undefined || video.categoryIdx === categoryIdx),
    );
    const rank = {
      viewer: ({ views }: Video) => views,
      popular: (video: Video) => videoLikes(world, video),
      latest: ({ createdAt }: Video) => createdAt,
    }[sort];
    videos.sort((a, b) => rank(b) - rank(a));
    return toBrowsePage('vodList', videos, readPaging(query), (video) => toVideoCard(world, video, visitor));
  });

  api.get<Numbered>('/vod/info/:vodNo', ({ params, visitor }): VodDetail => {
    return toVodDetail(world, open(params.vodNo, visitor), visitor);
  });

  api.post<Numbered>('/vod/like/add/:vodNo', (request) => {
    const { channel } = membersOnly(request);
    world.videoLikes.add(channel.channelId, open(request.params.vodNo, request.visitor).vodNo, world.now());
    return {};
  });

  api.delete<Numbered>('/vod/like/delete/:vodNo', (request) => {
    world.videoLikes.remove(membersOnly(request).channel.channelId, Number(request.params.vodNo));
    return {};
  });

  api.post<Numbered>('/vod/report/:vodNo', (request) => {
    const { channel } = membersOnly(request);
    const { vodNo } = open(request.params.vodNo, request.visitor);
    read(request.body, { reportType: number, reportReason: text });
    report(world, channel.channelId, `video ${vodNo}`);
    return {};
  });

  api.post<Numbered>('/vod/read/:vodNo', ({ params, visitor }) => {
    open(params.vodNo, visitor).views += 1;
    return {};
  });

  api.get<{ Params: { channelId: string } }>('/vod/list/:channelId', ({ params, query, visitor }): ChannelVodPage => {
    const { channelId } = visitChannel(world, params.channelId, ownIdOf(visitor));
    const { sort, fileType } = read(query, {
      sort: otherwise(oneOf('vodNo-desc', 'likeCnt-desc'), 'vodNo-desc'),
      fileType: otherwise(oneOf('replay', 'clip', 'all'), 'all'),
    });
    const videos = videosOf(world, channelId).filter(
      (video) =>
        (!video.hidden || channelId === ownIdOf(visitor)) && (fileType === 'all' || video.fileType === fileType),
    );
    if (sort === 'likeCnt-desc') videos.sort((a, b) => videoLikes(world, b) - videoLikes(world, a));
    return toNumberedPage(videos, readPaging(query), (video) => toChannelVodItem(world, video, visitor));
  });

  api.get<Numbered>('/vod/chat/:vodNo', ({ params, query, visitor }): VodChatWindow => {
    const { chatOffsetTime } = read(query, { chatOffsetTime: otherwise(number, 0) });
    const chats = chatAfter(world, open(params.vodNo, visitor), chatOffsetTime);
    return {
      chatList: chats.map(({ id, viewerId, nickname, level, message, time }) => ({
        id,
        userId: viewerId,
        channelId: viewerId,
        userNickname: nickname,
        userLevel: level & STREAMER ? 1 : level & MANAGER ? 2 : 0,
        message,
        chatTime: time - chatOffsetTime,
      })),
    };
  });

  /** What one participant has said in the streamer's present broadcast. */
  api.get('/vod/collect/chat', (request): CollectedChatPage => {
    const { channel } = membersOnly(request);
    const { channelId, broadStartDate } = read(request.query, { channelId: text, broadStartDate: optional(text) });
    const since = Date.parse(broadStartDate ?? '') || 0;
    const chats = (world.keptChats.get(channel.channelId) ?? []).filter(
      ({ viewerId, at }) => viewerId === channelId && at >= since,
    );
    return toNumberedPage(chats, readPaging(request.query, 20), ({ id, message, nickname, level, subscribeMonth }) => ({
      id,
      channelId,
      message,
      userNickname: nickname,
      userLevel: level,
      subscribeMonth,
    }));
  });

  /** The part becomes a video of its own on the channel of the member who cut it. */
  api.post('/vod/clip/save', (request) => {
    const { channel } = membersOnly(request);
    const { vodNo, titleName, startTime, endTime, categoryIdx } = read(request.body, {
      vodNo: number,
      titleName: written(50),
      startTime: number,
      endTime: number,
      categoryIdx: optional(number),
    });
    const source = openVideo(world, vodNo, channel.channelId);
    const isOwn = source.channelId === channel.channelId;
    const isInside = startTime >= 0 && startTime < endTime && endTime <= source.duration;
    if (!isOwn || !isInside || endTime - startTime > LONGEST_CLIP) throw new Refusal('VOD1015');
    const { languageCode, regionCode, isAdult, picture } = source;
    const film = filmOf(world, source);
    addVideo(world, {
      channelId: channel.channelId,
      title: titleName,
      fileType: 'clip',
      categoryIdx: getCategory(world, categoryIdx ?? source.categoryIdx).idx,
      duration: endTime - startTime,
      film: { ...film, startTime: film.startTime + startTime },
      languageCode,
      regionCode,
      isAdult,
      picture,
    });
    return {};
  });
};
