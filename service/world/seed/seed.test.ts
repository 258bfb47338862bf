import type { ThumbCardItem } from '@/api/records/browse';
import type { StreamDetail } from '@/api/records/stream';
import { createService } from '../../server';
import type { RunningService } from '../../server';
import { TestClient } from '../../testClient';
import type { Comments } from '../Comments';
import { postsOf } from '../posts';
import { HOUR } from '../times';
import { videosOf } from '../videos';

let service: RunningService;
beforeAll(async () => {
  service = await createService();
});
afterAll(() => service.stop());

it('gives every open channel a page worth opening', () => {
  const { world } = service;
  const open = [...world.channels.values()].filter(({ status }) => status === 'CHANNEL_STATUS_ACTIVE');
  const poor = open.filter(({ channelId, message, socialLinks }) => {
    const post = postsOf(world, channelId, 'latest').find(({ picture }) => picture);
    const hasTalk = post && world.postComments.under(post.postIdx, 'latest').length > 0;
    return !message || !socialLinks.length || !hasTalk || !videosOf(world, channelId).length;
  });
  expect(poor.map(({ channelId }) => channelId)).toEqual([]);
});

it('tells of a past that fits the videos', async () => {
  const { world } = service;
  const guest = new TestClient(service);
  const doubtful: string[] = [];
  for (const { channelId, createdAt } of world.channels.values()) {
    const videos = videosOf(world, channelId);
    const replays = videos.filter(({ fileType }) => fileType === 'replay');
    if (!videos.length) continue;
    const { data } = (await guest.get<StreamDetail>(`/stream/info/${channelId}`)).body;
    const first = Date.parse(data.initialStreamDate!);
    const hours = replays.reduce((sum, { duration }) => sum + duration, 0) / HOUR;
    const isAfterVideo = videos.some(({ createdAt, duration }) => first > createdAt - duration);
    if (isAfterVideo || first < createdAt || data.totalStreamDuration! < hours) doubtful.push(channelId);
  }
  expect(doubtful).toEqual([]);
});

it('has nobody admire their own videos and posts, or agree with themselves', () => {
  const { videos, videoComments, posts, postComments } = service.world;
  const findOdd = (comments: Comments, contentIdx: number, owner: string) =>
    comments.under(contentIdx, 'latest').filter(({ idx, channelId }) => {
      const others = comments.answersTo(idx).map((answer) => answer.channelId);
      return [channelId, ...others].includes(owner) || others.includes(channelId);
    });
  const odd = [
    ...[...videos.values()].map(({ vodNo, channelId }) => findOdd(videoComments, vodNo, channelId)),
    ...[...posts.values()].map(({ postIdx, channelId }) => findOdd(postComments, postIdx, channelId)),
  ];
  expect(odd.flat()).toEqual([]);
});

it('fills lists whose pictures are all there', async () => {
  const guest = new TestClient(service);
  const { streamList } = (await guest.get<{ streamList: ThumbCardItem[] }>('/stream?limit=999')).body;
  const { vodList } = (await guest.get<{ vodList: ThumbCardItem[] }>('/vod?limit=999')).body;
  const { body } = await guest.get<{ page: { total: number } }>('/search/category?searchWord=workshop');
  expect([streamList.length >= 60, vodList.length >= 200, body.page.total]).toEqual([true, true, 11]);

  const cards = [...streamList, ...vodList];
  const pictures = new Set(
    cards.flatMap(({ thumbnailUrl, profileUrl, categoryInfo }) => [thumbnailUrl, profileUrl, categoryInfo?.imageUrl]),
  );
  const answers = [...pictures].map(async (address) => {
    const { statusCode } = await service.app.inject({ method: 'HEAD', url: new URL(address!).pathname });
    return statusCode === 200 ? undefined : address;
  });
  expect((await Promise.all(answers)).filter(Boolean)).toEqual([]);
});
