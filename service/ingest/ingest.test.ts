import { readFileSync } from 'node:fs';
import path from 'node:path';
import { Readable } from 'node:stream';
import { boxesIn, findBoxes } from '../media/boxes';
import { createService } from '../server';
import type { RunningService } from '../server';
import { TestClient } from '../testClient';

/** Six seconds as a browser records them: a head, then fragments of picture and sound. */
const recorded = readFileSync(path.join(__dirname, 'recorded.mp4'));
const boxes = [...boxesIn(recorded)];
const fragmentsAt = boxes.filter(({ type }) => type === 'moof').map(({ start }) => start);
const parts = [0, ...fragmentsAt].map((start, index) => recorded.subarray(start, fragmentsAt[index]));

let now = Date.now();
let service: RunningService;
beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  service = await createService({ now: () => now });
});
afterEach(async () => {
  jest.useRealTimers();
  await service.stop();
});

const keyOf = (channelId: string) => service.world.channels.get(channelId)!.streamKey;
const get = (url: string) => service.app.inject({ url: `/api${url}` });

async function send(part: number, { key = keyOf('vera'), stream = 'one', payload = parts[part]! } = {}) {
  const url = `/ingest/${key}?stream=${stream}&part=${part}`;
  const headers = { 'content-type': 'video/mp4' };
  return (await service.app.inject({ method: 'POST', url, headers, payload })).statusCode;
}

it('puts the channel on the air with the first picture, and keeps the stream as a replay', async () => {
  service.control.setShortestReplay({ seconds: 2 });
  expect(await send(0)).toBe(200);
  expect((await get('/stream/info/vera')).json().isStream).toBe(false);
  expect(await send(1)).toBe(200);
  expect((await get('/stream/info/vera')).json().isStream).toBe(true);
  for (const part of [2, 2, 4]) expect(await send(part)).toBe(200);

  const master = (await get('/media/live/vera/master.m3u8')).body;
  expect(master).toMatch(/RESOLUTION=960x540,CODECS="avc1\.42c020,opus"/);
  const live = (await get('/media/live/vera/studio/index.m3u8')).body;
  expect(live.match(/\.m4s/g)).toHaveLength(3);
  // The playlist tells of the gap that the missing part 3 leaves.
  expect(live).toMatch(/1\.m4s\n#EXT-X-DISCONTINUITY\n#EXTINF:\d\.\d+,\n.*2\.m4s\n$/);
  const [segment] = /^\/.*2\.m4s$/m.exec(live)!;
  const { rawPayload: fragment } = await service.app.inject({ url: segment });
  expect(fragment).toHaveLength(parts[4]!.length);
  // The last sound lasts as long as all others. It would leave a gap, over which players lose pictures.
  const [sounds] = findBoxes(fragment, 'moof/traf/trun');
  expect([16, 8].map((left) => fragment.readUInt32BE(sounds!.end - left))).toEqual([2880, 2880]);
  const { idx } = (await get('/stream/info/vera')).json().data;
  expect((await get(`/media/studio/${idx}/2.m4s`)).json().code).toBe('API1002');

  now += 60_000;
  await service.app.inject({ method: 'DELETE', url: `/ingest/${keyOf('vera')}?stream=one` });
  expect((await get('/stream/info/vera')).json().isStream).toBe(false);
  const [replay] = (await get('/vod/list/vera?page=1&limit=1')).json().list;
  expect(replay.fileType).toBe('replay');
  const { body } = await get(`/media/vod/vera/${replay.vodNo}/studio/index.m3u8`);
  expect(body.match(/\.m4s/g)).toHaveLength(3);
  expect(body).toContain('#EXT-X-ENDLIST');

  const vera = new TestClient(service);
  await vera.signIn('vera');
  const lengthsIn = (playlist: string) => [...playlist.matchAll(/#EXTINF:([\d.]+)/g)].map(([, length]) => Number(length));
  const [first, second, third] = lengthsIn(body);
  const [startTime, length] = [(first! + second! / 10) * 1000, (second! + third! / 2) * 1000];
  const cut = { vodNo: replay.vodNo, titleName: 'The end', startTime, endTime: startTime + length };
  await vera.post('/vod/clip/save', cut);
  const [clip] = (await get('/vod/list/vera?page=1&limit=1&fileType=clip')).json().list;
  const part = (await get(`/media/vod/vera/${clip.vodNo}/studio/index.m3u8`)).body;
  expect(part.match(/^\/.*m4s/gm)).toEqual(body.match(/^\/.*m4s/gm)!.slice(1));
  expect(lengthsIn(part)).toEqual([second, expect.closeTo(third! / 2)]);
  // A recording from a studio has no seek bar pictures: those of the category show another film.
  expect((await get(`/media/vod/vera/${clip.vodNo}/thumbnail/sprites`)).json().code).toBe('API1002');

  // The profile picture stands for both, also one that was chosen since: the file of the old one is gone.
  service.world.channels.get('vera')!.picture = '/uploads/new';
  const { list } = (await get('/vod/list/vera?page=1&limit=2')).json<{ list: { thumb: string }[] }>();
  expect(list.map(({ thumb }) => new URL(thumb).pathname)).toEqual(['/uploads/new', '/uploads/new']);
});

it('ends a stream whose parts stay away, and takes no more of it', async () => {
  for (const part of [0, 1]) await send(part);
  await jest.advanceTimersByTimeAsync(19_000);
  expect(await send(2)).toBe(200);
  await jest.advanceTimersByTimeAsync(19_000);
  expect((await get('/stream/info/vera')).json().isStream).toBe(true);
  await jest.advanceTimersByTimeAsync(2000);
  expect((await get('/stream/info/vera')).json().isStream).toBe(false);
  expect(await send(3)).toBe(409);
});

it('reads neither what comes with a wrong key nor what is too large', async () => {
  const read = jest.fn();
  const post = async (key: string, size: number) => {
    const headers = { 'content-type': 'video/mp4', 'content-length': String(size) };
    const payload = new Readable({ read });
    return (await service.app.inject({ method: 'POST', url: `/ingest/${key}?part=0`, headers, payload })).statusCode;
  };
  expect([await post('wrong', 1000), await post(keyOf('vera'), 1e9)]).toEqual([403, 413]);
  expect(read).not.toHaveBeenCalled();
});

it('refuses a wrong key, what is no film, a channel that is on the air and a stream that was ended by force', async () => {
  expect(await send(0, { key: 'wrong' })).toBe(403);
  for (const text of ['No', 'No film']) expect(await send(0, { stream: text, payload: Buffer.from(text) })).toBe(400);
  expect(await send(0, { key: keyOf('ann') })).toBe(409);
  for (const part of [0, 1]) await send(part);
  expect(await send(0, { stream: 'another' })).toBe(409);
  service.control.endStream({ channelId: 'vera', reason: 'forced' });
  expect(await send(2)).toBe(409);
});
