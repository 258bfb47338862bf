import type { ThumbCardItem, VodListPage } from '@/api/records/browse';
import type { BlockedChannelPage, ChannelInfo } from '@/api/records/channel';
import type { CommunityPostPage, PostCommentPage } from '@/api/records/community';
import type { StreamDetail } from '@/api/records/stream';
import type { VodChatWindow } from '@/api/records/video';
import type { VodCommentPage, VodReplyPage } from '@/api/records/videoComment';
import { createService } from '../server';
import type { RunningService } from '../server';
import { TestClient } from '../testClient';
import { addChannel } from '../world/channels';
import { addPost } from '../world/posts';

let service: RunningService;
let ann: TestClient;
let bob: TestClient;

beforeAll(async () => {
  service = await createService();
  ann = new TestClient(service, 'device-ann');
  bob = new TestClient(service, 'device-bob');
  await ann.signIn('ann');
  await bob.signIn('bob');
});
afterAll(() => service.stop());

it('shows a follow to everybody at once, and counts it once', async () => {
  const look = async () => {
    const { body } = await ann.get<ChannelInfo>('/channel/info/wei');
    return [body.streamerChannelInfo.totalFollowerCount, body.myChannelRelatedInfo.isFollow];
  };
  await ann.ask('DELETE', '/channel/follow', { channelId: 'wei' });
  const [before] = (await look()) as [number, boolean];
  await ann.post('/channel/follow', { channelId: 'wei' });
  await ann.post('/channel/follow', { channelId: 'wei' });
  expect(await look()).toEqual([before + 1, true]);
  await ann.ask('DELETE', '/channel/follow', { channelId: 'wei' });
  expect(await look()).toEqual([before, false]);
});

it('gives a stream key to its owner alone', async () => {
  const keyFor = async (client: TestClient) => (await client.get<StreamDetail>('/stream/info/ann')).body.data.streamKey;
  expect([await keyFor(ann), await keyFor(bob), await keyFor(new TestClient(service))]).toEqual([
    expect.any(String),
    undefined,
    undefined,
  ]);
});

it('blocks a hundred channels, from pages and chats together', async () => {
  for (let number = 1; number <= 100; number += 1) {
    const channelId = `crowd${number}`;
    addChannel(service.world, { channelId, userNumber: 1, nickname: channelId });
    const path = number % 2 ? '/channel/block' : '/channel/chat/block';
    expect((await bob.post(path, { channelId })).status).toBe(200);
  }
  expect((await bob.post('/channel/block', { channelId: 'max' })).body.code).toBe('CHA30048');
  const { body } = await bob.get<BlockedChannelPage>('/channel/block?page=5&limit=20');
  expect([body.getBlockChannelList.length, body.totalCnt, body.currentPage]).toEqual([20, 100, 5]);
});

/** The head of a GIF, which says how large the picture is. */
function createPicture(width: number, height: number) {
  const picture = Buffer.from('GIF89a\0\0\0\0\0\0\0;', 'latin1');
  picture.writeUInt16LE(width, 6);
  picture.writeUInt16LE(height, 8);
  return picture;
}

it('keeps one pinned post on top and replaces only what an edit sends', async () => {
  const form = (fields: Record<string, string>) => {
    const data = new FormData();
    Object.entries(fields).forEach(([name, value]) => data.append(name, value));
    return data;
  };
  const send = async (method: 'POST' | 'PUT', path: string, fields: Record<string, string>, picture?: Blob) => {
    const data = form(fields);
    if (picture) data.append('file', picture, '1.jpg');
    const request = new Request('http://service', { method, body: data });
    const response = await service.app.inject({
      method,
      url: `/api${path}`,
      headers: { ...Object.fromEntries(request.headers), authorization: `Bearer ${ann.token}` },
      payload: Buffer.from(await request.arrayBuffer()),
    });
    return response.json<{ postIdx: number; code?: string }>();
  };
  const posts = async () =>
    (await ann.get<CommunityPostPage>('/channel/post?channelId=ann&sort=like')).body.communityPosts;

  const small = createPicture(1, 1);
  const picture = new Blob([small], { type: 'image/gif' });
  const { postIdx } = await send('POST', '/channel/post', { isFixed: 'true', content: 'Pinned' }, picture);
  const address = (await posts())[0]!.attachImgLink!;
  expect((await service.app.inject(new URL(address).pathname)).rawPayload).toEqual(small);

  await send('PUT', `/channel/post/${postIdx}`, { content: 'Edited\ntwice' });
  const edited = { postIdx, content: 'Edited\ntwice', isFixed: true, attachImgLink: address };
  expect((await posts())[0]).toMatchObject(edited);
  await send('PUT', `/channel/post/${postIdx}`, { file: 'null' });
  expect((await posts())[0]).toMatchObject({ content: 'Edited\ntwice' });
  expect((await posts())[0]).not.toHaveProperty('attachImgLink');
  expect((await service.app.inject(new URL(address).pathname)).statusCode).toBe(404);

  const { postIdx: second } = await send('POST', '/channel/post', { isFixed: 'true', content: 'Next' });
  expect((await posts()).filter(({ isFixed }) => isFixed).map((post) => post.postIdx)).toEqual([second]);
  for (const trick of [
    new Blob(['<script>'], { type: 'text/html' }),
    new Blob(['<script>'], { type: 'image/gif' }),
    new Blob([createPicture(16_000, 16_000)], { type: 'image/gif' }),
  ]) {
    expect((await send('POST', '/channel/post', { content: 'Trick' }, trick)).code).toBe('API1000');
  }
  expect((await bob.ask('DELETE', `/channel/post/${postIdx}`)).body.code).toBe('API1003');
});

it('likes, reports and deletes comments and replies by numbers that never meet', async () => {
  await ann.post('/vodComment/comment/104', { comment: 'First', nickName: 'Somebody else' });
  const comments = async () => (await ann.get<VodCommentPage>('/vodComment/list/104?page=1&limit=10')).body;
  const { vodCommentList, totalCnt } = await comments();
  const { commentIdx, nickName } = vodCommentList[0]!;
  expect(nickName).toBe('Ann');
  await bob.post(`/vodComment/reply/${commentIdx}`, { vodNo: 104, reply: 'Second', nickName: 'Bob' });
  const { body } = await ann.get<VodReplyPage>(`/vodComment/reply/list/${commentIdx}?page=1&limit=6`);
  const { replyIdx } = body.vodReplyList[0]!;
  expect(replyIdx).not.toBe(commentIdx);

  const sent = { reportedChannelId: 'bob', reportedCommentContent: 'Second' };
  expect((await ann.post(`/vodComment/report/${replyIdx}`, sent)).status).toBe(200);
  expect((await ann.post(`/vodComment/report/${replyIdx}`, sent)).body.code).toBe('CHA30049');
  await ann.ask('DELETE', `/vodComment/comment/${commentIdx}`);
  expect((await comments()).totalCnt).toBe(totalCnt - 1);
  expect((await ann.post(`/vodComment/reply/like/${replyIdx}`)).body.code).toBe('CHA30061');

  const { communityPosts } = (await bob.get<CommunityPostPage>('/channel/post?channelId=ann')).body;
  const path = `/channel/post/${communityPosts.at(-1)!.postIdx}/comment?page=1&limit=10`;
  expect((await bob.get<PostCommentPage>(path)).body.limit).toBe(10);
});

it('keeps the pinned comment when another one is unpinned, and lets only the host pin', async () => {
  const comments = async () => (await bob.get<VodCommentPage>('/vodComment/list/104')).body.vodCommentList;
  const [first, second] = (await comments()).map(({ commentIdx }) => commentIdx);
  expect((await ann.post(`/vodComment/fix/${second}`)).body.code).toBe('API1003');
  await bob.post(`/vodComment/fix/${second}`);
  await bob.ask('DELETE', `/vodComment/fix/${first}`);
  expect((await comments())[0]).toMatchObject({ commentIdx: second, isFixed: true });
});

it('cuts a clip out of an own video, and refuses what would spoil the lists', async () => {
  const clip = { vodNo: 104, titleName: 'Goat', startTime: 60_000, endTime: 100_000 };
  const cut = async (client: TestClient, changes: object) =>
    (await client.post('/vod/clip/save', { ...clip, ...changes })).body.code;
  expect(await cut(ann, {})).toBe('VOD1015');
  expect(await cut(bob, { endTime: 30_000 })).toBe('VOD1015');
  expect(await cut(bob, { endTime: 400_000 })).toBe('VOD1015');
  expect(await cut(bob, { categoryIdx: 999 })).toBe('API1002');
  expect(await cut(bob, {})).toBeUndefined();
  const { vodList } = (await ann.get<VodListPage>('/vod?type=clip&sort=latest&limit=1')).body;
  expect(vodList[0]).toMatchObject({ channelId: 'bob', title: 'Goat', totalVideoDuration: 40_000 });
  expect((await bob.ask('PATCH', '/stream/info', { languageCode: 'constructor' })).body.code).toBe('API1000');
});

it('lists a hidden video for its owner alone, opens it for few more, and lists those of a deleted channel for nobody', async () => {
  const cards = async (client: TestClient) => {
    const { body: all } = await client.get<VodListPage>('/vod?limit=99&categoryIdx=22');
    const { body: best } = await client.get<{ contentList: ThumbCardItem[] }>('/category/top-recommend/22');
    return [all.vodList, best.contentList].map((list) => list.some(({ idx }) => idx === 304));
  };
  const otto = new TestClient(service, 'device-otto');
  await otto.signIn('otto');
  expect([await cards(otto), await cards(bob)]).toEqual([
    [true, false],
    [false, false],
  ]);
  const ada = new TestClient(service, 'device-ada');
  await ada.signIn('ada');
  const openings = [otto, ada, bob, new TestClient(service)].map((client) => client.get('/vod/info/304'));
  expect((await Promise.all(openings)).map(({ body }) => body.code)).toEqual([
    undefined,
    undefined,
    'VOD1008',
    'VOD1008',
  ]);

  await otto.ask('DELETE', '/member/me', { isTermsTerminationAccepted: true, unRegisterReason: { code: 1 } });
  const { body } = await bob.get<VodListPage>('/vod?limit=99');
  expect(body.vodList.filter(({ channelId }) => channelId === 'otto')).toEqual([]);
});

it('hands out the chat of a replay without gap or repetition, from many viewers', async () => {
  let offset = 0;
  const times: number[] = [];
  const authors = new Set<string>();
  for (let page = 0; page < 4; page += 1) {
    const { body } = await ann.get<VodChatWindow>(`/vod/chat/101?chatOffsetTime=${offset}`);
    times.push(...body.chatList.map(({ chatTime }) => offset + chatTime));
    body.chatList.forEach(({ channelId }) => authors.add(channelId));
    offset = times.at(-1)!;
  }
  expect(times.length).toBeGreaterThan(150);
  expect([authors.size > 20, authors.has('ann')]).toEqual([true, false]);
  expect(times).toEqual([...new Set(times)].sort((a, b) => a - b));
  expect((await ann.get<VodChatWindow>('/vod/chat/101?chatOffsetTime=99999999')).body.chatList).toEqual([]);
});

it('keeps out whom a channel has shut out, and puts no words into a mouth', async () => {
  const { world } = service;
  const [cleo, rio] = [new TestClient(service, 'device-cleo'), new TestClient(service, 'device-rio')];
  await cleo.signIn('cleo');
  await rio.signIn('rio');
  const { postIdx } = addPost(world, { channelId: 'ann', content: 'Soup' });
  const comment = world.postComments.write({ contentIdx: postIdx, channelId: 'ann', text: 'Hot' }).idx;
  world.videos.get(105)!.hidden = 'owner';
  const hidden = world.videoComments.write({ contentIdx: 105, channelId: 'bob', text: 'Not yet' }).idx;
  world.blacklisted.add('ann', 'cleo', 0);
  world.chatBans.add('ann', 'rio', 0);
  ['rio', 'cleo'].forEach((id) => world.managers.add('ann', id, 0));
  const gift = { toChannelId: 'ann', gemCount: 1 };
  world.members.get(world.channels.get('rio')!.userNumber)!.gems = 2;
  service.control.sendChat({ channelId: 'ann', viewerId: 'bob', text: 'Nice soup' });
  const { identity } = world.keptChats.get('ann')!.at(-1)!;
  const pin = (pickChatMessage: string) =>
    ann.post('/channel/chat/fix', { pickChatLogIdentity: identity, pickChatMessage, isFixedChat: true });

  const answers = await Promise.all([
    cleo.get('/channel/post?channelId=ann'),
    cleo.get(`/channel/post/${postIdx}/comment`),
    cleo.post(`/channel/post/${postIdx}/comment`, { content: 'Salty' }),
    cleo.get(`/channel/post/comment/${comment}/reply`),
    cleo.post(`/channel/post/comment/${comment}/reply`, { content: 'Salty' }),
    cleo.get(`/vodComment/reply/list/${hidden}`),
    rio.post('/channel/chat/ban', { streamerChannelId: 'ann', banChannelId: 'ann' }),
    rio.ask('DELETE', '/channel/chat/ban', { streamerChannelId: 'ann', banChannelId: 'rio' }),
    cleo.post('/channel/chat/ice', { streamerChannelId: 'ann', isChatIce: true }),
    rio.post('/item/gem/gift-gem', { ...gift, message: 'Let me speak' }),
    rio.post('/item/gem/gift-gem', { ...gift, message: '' }),
    pin('Awful soup'),
    pin('Nice soup'),
  ]);
  expect(answers.map(({ body }) => body.code)).toEqual([
    ...Array<string>(5).fill('CHA30016'),
    'VOD1008',
    ...Array<string>(3).fill('API1003'),
    'ITE10005',
    '',
    'API1003',
    undefined,
  ]);
});
