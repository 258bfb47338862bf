/*
 * Checks playlists, segments, stills and access rights by sending requests to a real service, and
 * reads the bytes of the answers where the text does not tell enough. All tests share one service,
 * started once, and some change its world: they cut clips, end a stream and switch a channel off.
 * Later tests meet what earlier ones left behind, so their order counts.
 */
import type { VodListPage } from '@/api/records/browse';
import type { VodDetail } from '@/api/records/video';
import { createService } from '../server';
import { channelSeeds } from '../world/seed/channels';
import { listedVideos, videosOf } from '../world/videos';
import { TestClient } from '../testClient';
import type { RunningService } from '../server';
import { findBoxes } from './boxes';
import { loops, renditionsOf } from './loops';
import { FIRST_SEGMENT_AT, livePlaylist } from './playlists';

let service: RunningService;
beforeAll(async () => {
  service = await createService();
});
afterAll(() => service.stop());

/**
 * Asks without signing in, unlike a TestClient after signIn.
 */
const get = (url: string) => service.app.inject({ url });
const numbersIn = (playlist: string) => [...playlist.matchAll(/(\d+)\.m4s/g)].map(([, number]) => Number(number));

it('moves a live playlist on with the clock, without a gap and never more than six seconds late', () => {
  // 1,000,000 ms are exactly 500 segments of 2 seconds, so the start falls on a boundary: 1999 ms
  // later nothing has moved, at 2000 the list moves by one.
  const start = FIRST_SEGMENT_AT + 1_000_000;
  const lists = [0, 1999, 2000, 2001, 7500, 60_000, 86_400_000].map((later) => {
    const now = start + later;
    const text = livePlaylist(now, '/loop');
    const numbers = numbersIn(text);
    const first = Number(/MEDIA-SEQUENCE:(\d+)/.exec(text)![1]);
    expect(numbers).toEqual(numbers.map((_, index) => first + index));
    expect(Date.parse(/DATE-TIME:(.+)/.exec(text)![1]!)).toBe(FIRST_SEGMENT_AT + first * 2000);
    // The moment at which the last listed segment ends.
    const end = FIRST_SEGMENT_AT + (numbers.at(-1)! + 1) * 2000;
    // A player that starts 6 seconds before the end is at most 6 seconds behind as long as the end
    // is not already past. The next line keeps the end from lying more than one segment ahead.
    expect(now - (end - 6000)).toBeLessThanOrEqual(6000);
    expect(end - now).toBeLessThanOrEqual(2000);
    return first;
  });
  expect(lists.map((first) => first - lists[0]!)).toEqual([0, 0, 1, 1, 3, 30, 43_200]);
});

it('joins the segments of a live stream into one recording where the loop starts again', async () => {
  const { body } = await get('/api/media/live/ann/720/index.m3u8');
  const addresses = [...body.matchAll(/^\/.+m4s$/gm)].map(([address]) => address);
  const starts = await Promise.all(
    addresses.map(async (address) => {
      const { rawPayload } = await get(address);
      // The search finds the box's type. Four letters and four bytes of version and flags come
      // before the 64-bit start time, hence 8. The first such box belongs to the pictures, the
      // last to the sound.
      const video = rawPayload.readBigUInt64BE(rawPayload.indexOf('tfdt') + 8);
      const sound = rawPayload.readBigUInt64BE(rawPayload.lastIndexOf('tfdt') + 8);
      return [Number(video) / 48_000, Number(sound) / 48_000] as const;
    }),
  );
  expect(starts).toHaveLength(8);
  starts.forEach(([video, sound], index) => {
    // The list of 16 seconds is longer than one loop of 8, so it passes the place where the loop
    // starts again, and the times must go on rising there.
    expect(video).toBe(starts[0]![0] + index * 2);
    // Sound comes in frames of 1024 samples, about 21 ms, and 2 seconds are 93.75 of them, so its
    // segments cannot begin exactly with the pictures.
    expect(Math.abs(sound - video)).toBeLessThan(0.03);
  });
});

it('serves several heights, the whole length of a recording and its stills, and refuses the rest', async () => {
  const master = await get('/api/media/live/ann/master.m3u8');
  expect([...master.body.matchAll(/RESOLUTION=\d+x(\d+)/g)].map(([, height]) => height)).toEqual([
    '1080',
    '720',
    '480',
    '360',
  ]);
  expect((await get('/api/media/vod/otto/311/master.m3u8')).json()).toMatchObject({ code: 'VOD1011', statusCode: 403 });
  expect((await get('/api/media/live/otto/master.m3u8')).json()).toMatchObject({ code: 'STR40001', statusCode: 404 });

  const seconds = service.world.videos.get(102)!.duration / 1000;
  const recording = (await get('/api/media/vod/ann/102/360/index.m3u8')).body;
  // A shorter rest at the end still counts as a segment.
  expect(numbersIn(recording)).toHaveLength(Math.ceil(seconds / 2));
  expect(recording).toContain('#EXT-X-ENDLIST');

  const stills = (await get('/api/media/vod/ann/102/thumbnail/boundaries')).json();
  // One still stands for 3 seconds, and counting starts at 0.
  expect(stills.end_number).toBe(Math.ceil(seconds / 3) - 1);
  const sheets = (await get('/api/media/vod/ann/102/thumbnail/sprites')).json();
  // A sheet holds 10 by 10 stills of 640 × 360, and 100 stills of 3 seconds make 300.
  expect(sheets.count).toBe(Math.ceil(seconds / 300));
  for (const [address, width, height] of [
    [stills.base_url, 640, 360],
    [sheets.base_url, 6400, 3600],
  ] as const) {
    const { rawPayload } = await get(`${new URL(address).pathname}/1.jpg`);
    // The marker of a baseline JPEG's frame header. Marker, length and precision take five bytes,
    // then come the height and the width, two bytes each.
    const frame = rawPayload.indexOf(Buffer.from([0xff, 0xc0]));
    expect([rawPayload.readUInt16BE(frame + 7), rawPayload.readUInt16BE(frame + 5)]).toEqual([width, height]);
  }
});

it('shows in a clip what stood in the video, whatever category the clip has', async () => {
  const bob = new TestClient(service);
  await bob.signIn('bob');
  const cut = async (vodNo: number, startTime: number, endTime: number) => {
    await bob.post('/vod/clip/save', { vodNo, titleName: 'Goat', startTime, endTime, categoryIdx: 2 });
    // A Map keeps the order of insertion, so the last key is the clip just saved.
    return [...service.world.videos.keys()].at(-1)!;
  };
  const open = async (vodNo: number) => (await get(`/api/media/vod/bob/${vodNo}/360/index.m3u8`)).body;
  const segments = async (vodNo: number) => (await open(vodNo)).match(/\/.+m4s/g)!;
  const firstStill = async (vodNo: number) => {
    const { base_url } = (await get(`/api/media/vod/bob/${vodNo}/thumbnail/boundaries`)).json();
    return (await get(`${new URL(base_url).pathname}/0.jpg`)).rawPayload;
  };
  const whole = await segments(104);
  const clip = await cut(104, 65_000, 130_000);
  // 65 s lies in segment 32, which begins at 64 s, and 130 s is where segment 65 would begin, so
  // that one is left out.
  expect(await segments(clip)).toEqual(whole.slice(32, 65));
  const { base_url } = (await get('/api/media/vod/bob/104/thumbnail/boundaries')).json();
  // Still 21 covers 63 to 66 s and so the clip's start at 65.
  expect(await firstStill(clip)).toEqual((await get(`${new URL(base_url).pathname}/21.jpg`)).rawPayload);

  // A clip of a clip: 10 and 31 s into the first are 75 and 96 s of the video, which gives
  // segments 37 to 47.
  const part = await cut(clip, 10_000, 31_000);
  expect(await segments(part)).toEqual(whole.slice(37, 48));

  const playlist = await open(part);
  const lengths = [...playlist.matchAll(/#EXTINF:([\d.]+)/g)].map(([, length]) => Number(length));
  // Eleven full segments would last 22 seconds, so the list has to shorten them to the 21 that
  // were cut.
  expect(lengths.reduce((sum, length) => sum + length)).toBe(21);
  const { rawPayload: last } = await get(/.+share.+/.exec(playlist)![0]);
  const [pictures, sounds] = findBoxes(last, 'moof/traf/trun').map(({ body }) => last.readUInt32BE(body + 4));
  // The counts follow the version and flags of each box. 47 sound frames last 1.003 seconds, the
  // fewest that fill one second.
  expect([pictures, sounds]).toEqual([30, 47]);
});

it('shows what the picture promises, and in the replay of a stream what the stream has shown', async () => {
  const { world, control } = service;
  const filmIn = async (address: string) =>
    /loops\/([^/]+)/.exec((await get(`/api/media/${address}/360/index.m3u8`)).body)![1];
  const live = await filmIn('live/bob');
  // Changed while the stream still runs: the replay must keep the stream's film and not follow the
  // new category.
  world.channels.get('bob')!.announcement.categoryIdx = 2;
  control.endStream({ channelId: 'bob' });
  const replay = videosOf(world, 'bob')[0]!;
  const films = [live, await filmIn(`vod/bob/${replay.vodNo}`)];
  expect([replay.fileType, ...films]).toEqual(['replay', 'stream-bob', 'stream-bob']);

  // Leaves out bob, whose videos this test and the one before have changed.
  const others = listedVideos(world).filter(({ channelId, refusal, isPlaylistBlocked }) => {
    const isFirst = channelSeeds.some((channel) => channel.channelId === channelId);
    return isFirst && !refusal && !isPlaylistBlocked && channelId !== 'bob';
  });
  const shown = await Promise.all(others.map(({ channelId, vodNo }) => filmIn(`vod/${channelId}/${vodNo}`)));
  // Turns a picture's path into a film's name: /pictures/stream/bob.webp becomes stream-bob.
  const pictures = others.map(({ picture }) => picture!.replace(/.pictures.(\w+).(\w+).webp/, '$1-$2'));
  expect(shown).toEqual(pictures);
});

it('plays a hidden video to those alone who may open it, and whose player has its key', async () => {
  const otto = new TestClient(service);
  await otto.signIn('otto');
  const { playlistKey } = (await otto.get<VodDetail>('/vod/info/304')).body;
  const { vodList } = (await otto.get<VodListPage>('/vod?channelId=otto&limit=99')).body;
  const master = `/api/media/vod/otto/304/master.m3u8?key=${playlistKey}`;
  // The question mark has a meaning of its own in a pattern, so a dot, which matches any
  // character, takes its place.
  expect(vodList.find(({ idx }) => idx === 304)!.previewUrl).toMatch(new RegExp(`${master.replace('?', '.')}$`));

  // The address of a single height is taken from the master playlist, so the test also shows that
  // the key is passed on.
  const variant = master.replace(/master.+/, /.+index.+/.exec((await get(master)).body)![0]);
  for (const address of [master, variant]) {
    expect((await get(address)).body).toContain('#EXTM3U');
    // Both a missing key and one with a letter too many are refused.
    for (const wrong of [address.split('?')[0]!, `${address}x`]) expect((await get(wrong)).json().code).toBe('VOD1008');
  }
  const pictures = '/media/vod/otto/304/thumbnail/sprites';
  // The stills are asked for without the key: the signed-in owner gets them, a stranger does not.
  expect([(await otto.get(pictures)).status, (await get(`/api${pictures}`)).statusCode]).toEqual([200, 403]);

  // Even the right key no longer helps once the channel is inactive. The status stays so for the
  // tests that follow.
  service.world.channels.get('otto')!.status = 'CHANNEL_STATUS_INACTIVE';
  expect((await get(master)).json().code).toBe('VOD1014');
});

it('has a film of every scene in each size that it tells of', async () => {
  const addresses = loops.flatMap((loop) => [
    ...renditionsOf(loop).map(({ height }) => `/api/media/loops/${loop}/${height}/3.m4s`),
    `/api/media/loops/${loop}/stills/0/0.jpg`,
  ]);
  const answers = await Promise.all(addresses.map(async (address) => ({ address, ...(await get(address)) })));
  // Comparing the addresses that failed with an empty list makes a failure name them.
  expect(answers.filter(({ statusCode }) => statusCode !== 200).map(({ address }) => address)).toEqual([]);
});
