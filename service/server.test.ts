import type { AddressInfo } from 'node:net';
import WebSocket from 'ws';
import type { StreamDetail } from '@/api/records/stream';
import type { RelayFrame } from '@/features/chat/relay/protocol';
import { createService } from './server';
import type { RunningService } from './server';
import { TestClient } from './testClient';

let service: RunningService;
let address: string;

beforeAll(async () => {
  service = await createService();
  await service.start(0);
  address = `localhost:${(service.app.server.address() as AddressInfo).port}`;
});
afterAll(() => service.stop());

/** Everything that a guest in a channel's chat hears, one after the other. */
async function listen(channelId: string) {
  const heard: RelayFrame[] = [];
  const socket = new WebSocket(`ws://${address}/relay?version=2&country=US&clientType=3`);
  socket.on('message', (text) => heard.push(...(JSON.parse(String(text)) as RelayFrame[])));
  await new Promise((resolve) => socket.on('open', resolve));
  socket.send(JSON.stringify({ type: 'in', id: 1, channelId, clientId: 'guest', token: '', viewerId: '' }));
  return async (type: RelayFrame['type']) => {
    for (let waited = 0; waited < 2000; waited += 20) {
      const index = heard.findIndex((frame) => frame.type === type);
      if (index >= 0) return heard.splice(0, index + 1).at(-1);
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    throw new Error(`${type} never came`);
  };
}

it('tells a chat what requests and the control surface change', async () => {
  const [ann, bob] = [new TestClient(service, 'device-ann'), new TestClient(service, 'device-bob')];
  await ann.signIn('ann');
  await bob.signIn('bob');
  const countVisits = async () =>
    (await bob.get<StreamDetail>('/stream/info/ann')).body.data.totalStreamCumulativeViewer!;
  const visits = await countVisits();
  const next = await listen('ann');
  await next('CHANNEL_OPTION');
  expect(await countVisits()).toBe(visits + 1);

  await ann.ask('PATCH', '/channel/chat/rule', { isChatNotice: false, chatNotice: 'Gone' });
  expect(await next('CHANNEL_OPTION')).toMatchObject({ data: { options: { chatNotice: '' } } });
  expect((await bob.post('/channel/chat/ice', { streamerChannelId: 'ann', isChatIce: true })).body.code).toBe(
    'API1003',
  );
  await ann.post('/channel/chat/ice', { streamerChannelId: 'ann', isChatIce: true });
  expect(await next('ICE_MODE')).toMatchObject({ data: { status: 1 } });

  const gift = { toChannelId: 'ann', gemCount: 300, message: 'For the egg' };
  for (const message of ['Ketchup!', 'Ket\u0007chup!']) {
    expect((await bob.post('/item/gem/gift-gem', { ...gift, message })).body.code).toBe('ITE10008');
  }
  await bob.post('/item/gem/gift-gem', gift);
  expect(await next('GEMS')).toMatchObject({ data: { count: 300, viewerInfo: { viewerId: 'bob' } } });
  expect((await bob.get('/item/gem/possess-gem')).body).toEqual({ totalGem: 40 });
  expect((await bob.post('/item/gem/gift-gem', gift)).body.code).toBe('ITE10006');

  await fetch(`http://${address}/control/endStream`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ channelId: 'ann', reason: 'forced' }),
  });
  expect(await next('CHANNEL_LIVE_STATUS')).toMatchObject({ data: { status: false, endedReason: 1 } });
  expect((await bob.get('/stream/info/ann')).body.isStream).toBe(false);
  const { body } = await bob.get<{ list: object[] }>('/vod/list/ann?page=1&limit=1');
  expect(body.list[0]).toMatchObject({
    titleName: 'Ramen from scratch: the broth is in hour five',
    fileType: 'replay',
  });
});
