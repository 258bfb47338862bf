import Fastify from 'fastify';
import { WebSocket } from 'ws';
import { DevuDaviSDK } from '@/features/chat/relay/DevuDaviSDK';
import type { ChatMessageData, RelayEventName } from '@/features/chat/relay/protocol';
import { openSockets } from '../http/openSockets';
import { Relay } from './Relay';
import { relayRoutes } from './relayRoutes';
import { createTestWorld } from './testWorld';

type Heard = { event: string; type: string; result: number; data: Record<string, unknown> };

const { Events, ErrorTypes } = DevuDaviSDK;

async function openRelay() {
  const { world, state } = createTestWorld();
  const relay = new Relay(world);
  const server = Fastify({ forceCloseConnections: true });
  await openSockets(server);
  await server.register(relayRoutes, { relay });
  const origin = await server.listen({ host: '127.0.0.1', port: 0 });
  const address = `${origin.replace('http', 'ws')}/relay`;
  const sdks: DevuDaviSDK[] = [];

  /** A client that remembers all it hears; `next` waits for an event that nobody has asked for yet. */
  const createClient = (name = '') => {
    const sdk = new DevuDaviSDK({
      nexusUrl: address,
      disableInit: false,
      clientType: 3,
      country: 'TH',
      debug: false,
      WebSocket: WebSocket as unknown as typeof globalThis.WebSocket,
    });
    sdks.push(sdk);
    const heard: Heard[] = [];
    let wake = () => {};
    Object.values(Events).forEach((event) =>
      sdk.on(event, (_, payload) => {
        heard.push({ event, ...payload } as Heard);
        wake();
      }),
    );
    const next = async (event: RelayEventName | 'NEXUS_SOCKET_OPEN' | 'NEXUS_SOCKET_CLOSE'): Promise<Heard> => {
      const index = heard.findIndex((item) => item.event === event);
      if (index >= 0) return heard.splice(index, 1)[0]!;
      await new Promise<void>((resolve) => (wake = resolve));
      return next(event);
    };
    const credentials = { clientId: `phone-${name}`, token: name && `token-${name}`, viewerId: name };
    const enter = async (channelId = 'ann') => {
      sdk.connect();
      await next('NEXUS_SOCKET_OPEN');
      await sdk.channel.in(channelId, credentials);
      await next('CHANNEL_OPTION');
    };
    return { sdk, heard, next, enter, credentials };
  };

  const close = async () => {
    sdks.forEach((sdk) => sdk.close());
    await server.close();
  };
  return { relay, state, address, createClient, close };
}

let service: Awaited<ReturnType<typeof openRelay>>;
beforeEach(async () => {
  service = await openRelay();
});
afterEach(() => service.close());

const chatOf = ({ data }: Heard) => (data as unknown as ChatMessageData).chatMessage;

test('two members meet: entry, chat to both, leaving', async () => {
  const [cleo, dex] = [service.createClient('cleo'), service.createClient('dex')];
  await cleo.enter();
  await dex.enter();
  expect(cleo.sdk.channel.isIn()).toBe(true);
  expect((await cleo.next('CHANNEL_IN')).data.viewerInfo).toMatchObject({ viewerId: 'cleo', clientId: 'phone-cleo' });

  cleo.sdk.channel.chat('R&B, I <3 you\n<b>bold</b> {:smile:}');
  const [own, other] = [await cleo.next('CHAT_MESSAGE'), await dex.next('CHAT_MESSAGE')];
  expect(own).toEqual(other);
  expect(other.data).toMatchObject({
    id: expect.any(Number),
    chatType: 0,
    chatMessage: 'R&B, I <3 you b>bold/b> {:smile:}',
    logIdentity: expect.stringMatching(/^cleo_cleo＿nick_[^_]+$/),
  });
  expect(JSON.stringify(other)).not.toContain('phone-cleo');

  dex.sdk.channel.getViewerStats();
  expect((await dex.next('CHANNEL_VIEWER_STATS')).data.viewerStats).toMatchObject({
    currentTotalViewers: 2,
    currentLoginViewers: 2,
    totalViewersForCountry: { TH: 2 },
  });

  await cleo.sdk.channel.out();
  expect(cleo.sdk.channel.isIn()).toBe(false);
  expect(service.relay.clients('ann')).toEqual([{ clientId: 'phone-dex', viewerId: 'dex' }]);
});

test('entering another channel leaves the first one; an unknown channel or token is refused', async () => {
  const cleo = service.createClient('cleo');
  await cleo.enter('ann');
  await cleo.sdk.channel.in('bob', cleo.credentials);
  expect([service.relay.clients('ann').length, service.relay.clients('bob').length]).toEqual([0, 1]);

  await expect(cleo.sdk.channel.in('nobody', cleo.credentials)).rejects.toThrow('-2004');
  await expect(cleo.sdk.channel.in('ann', { ...cleo.credentials, token: 'forged' })).rejects.toThrow('-2003');
  expect(cleo.sdk.channel.isIn()).toBe(false);
});

test.each([
  ['a visitor', '', 'hi', -2003, () => {}],
  ['blanks alone', 'cleo', ' \n ', -1000, () => {}],
  ['201 units', 'cleo', 'x'.repeat(201), -1000, () => {}],
  ['a forbidden word', 'cleo', 'so SPOILERy', -2002, () => service.state.forbiddenWords.push('spoiler')],
  ['a banned member', 'cleo', 'hi', -2006, () => service.state.chatBans.add('cleo')],
  ['a frozen chat', 'cleo', 'hi', -2000, () => (service.state.options.iceStatus = 1)],
])('refuses the chat of %s', async (_, name, text, result, prepare) => {
  const [writer, reader] = [service.createClient(name), service.createClient('ann')];
  await writer.enter();
  await reader.enter();
  prepare();
  writer.sdk.channel.chat(text);
  expect(await writer.next('ERROR')).toMatchObject({ type: 'ERROR', result });

  // The streamer may still write, and hears nothing of what was refused.
  service.state.forbiddenWords = [];
  reader.sdk.channel.chat('hello');
  expect(chatOf(await reader.next('CHAT_MESSAGE'))).toBe('hello');
});

test('outlives a client that sends what is no request', async () => {
  const hostile = new WebSocket(`${service.address}?version=2`);
  await new Promise((resolve) => hostile.once('open', resolve));
  const answers: string[] = [];
  hostile.on('message', (data) => answers.push(String(data)));
  ['{', 'null', '{"type":"toString"}', '{"type":"in","id":1,"channelId":{}}'].forEach((text) => hostile.send(text));
  hostile.send('x'.repeat(100_000));
  await new Promise((resolve) => hostile.once('close', resolve));
  expect(answers).toEqual(Array(4).fill('[{"type":"ERROR","result":-1000,"data":{}}]'));
  await service.createClient('cleo').enter();
});

test('warns who floods the chat, then silences them', async () => {
  const cleo = service.createClient('cleo');
  await cleo.enter();
  for (let count = 0; count < 16; count += 1) cleo.sdk.channel.chat(`${count}`);
  const results: number[] = [];
  while (results.length < 6) results.push((await cleo.next('ERROR')).result);
  expect(results).toEqual([-2001, -2001, -2001, -2001, -2005, -2005]);
});

test('a visitor who signs in may write, is told their role, and is a visitor again after signing out', async () => {
  const viewer = service.createClient('');
  await viewer.enter();
  await viewer.next('CHANNEL_IN');
  const mod = { clientId: 'phone', token: 'token-mod', viewerId: 'mod' };
  await viewer.sdk.channel.changeToken(mod);
  expect((await viewer.next('CHANNEL_IN')).data.viewerInfo).toMatchObject({ viewerId: 'mod', level: 4 });
  viewer.sdk.channel.chat('in');
  expect(chatOf(await viewer.next('CHAT_MESSAGE'))).toBe('in');

  await expect(viewer.sdk.channel.changeToken({ ...mod, token: 'forged' })).rejects.toThrow('-2003');
  await viewer.sdk.channel.changeToken({ ...mod, token: '', viewerId: '' });
  viewer.sdk.channel.chat('out');
  expect((await viewer.next('ERROR')).result).toBe(-2003);
});

test('a member on the blacklist is put out and cannot come back', async () => {
  const [cleo, ann] = [service.createClient('cleo'), service.createClient('ann')];
  await cleo.enter();
  await ann.enter();
  service.state.blacklist.add('cleo');
  service.relay.blacklist({ channelId: 'ann', viewerId: 'cleo' });
  expect((await cleo.next('CHANNEL_BAN')).data).toMatchObject({ banType: 0, viewerInfo: { viewerId: 'cleo' } });
  expect((await ann.next('CHANNEL_BAN')).data).toMatchObject({ banType: 0, viewerInfo: { viewerId: 'cleo' } });
  await cleo.next('CHANNEL_OUT');
  expect(cleo.sdk.channel.isIn()).toBe(false);
  await expect(cleo.sdk.channel.in('ann', cleo.credentials)).rejects.toThrow('-2006');
  expect(service.relay.clients('ann')).toHaveLength(1);
});

test.each([
  ['signed out by force', false, 2],
  ['suspended', true, 1],
])('a device whose member was %s is told so and may no longer write', async (_, isSuspended, banType) => {
  const [cleo, dex] = [service.createClient('cleo'), service.createClient('dex')];
  await cleo.enter();
  await dex.enter();
  service.relay.signOut('phone-cleo', isSuspended);
  expect((await cleo.next('CHANNEL_BAN')).data).toMatchObject({ banType, viewerInfo: { clientId: 'phone-cleo' } });
  cleo.sdk.channel.chat('still here');
  expect((await cleo.next('ERROR')).result).toBe(-2003);
  expect(dex.heard.filter(({ event }) => event === 'CHANNEL_BAN')).toEqual([]);
});

test('a stopped relay is told once, refuses connections, and is entered anew afterwards', async () => {
  const cleo = service.createClient('cleo');
  await cleo.enter();
  service.relay.stop(60);
  await cleo.next('NEXUS_SOCKET_CLOSE');
  expect((await cleo.next('ERROR')).type).toBe(ErrorTypes.NEXUS_SOCKET_ERROR);
  expect(cleo.sdk.channel.isIn()).toBe(false);
  await cleo.sdk.channel.changeToken(cleo.credentials);
  await expect(cleo.sdk.channel.in('ann', cleo.credentials)).rejects.toThrow('lost');

  cleo.sdk.connect();
  expect((await cleo.next('ERROR')).type).toBe(ErrorTypes.NEXUS_SOCKET_ERROR);
  expect(cleo.heard.filter(({ event }) => event === 'NEXUS_SOCKET_CLOSE')).toEqual([]);

  service.relay.stop(0);
  await cleo.enter();
  expect(service.relay.clients('ann')).toHaveLength(1);
});

test('a closed client is silent and leaves the room', async () => {
  const [cleo, dex] = [service.createClient('cleo'), service.createClient('dex')];
  await cleo.enter();
  await dex.enter();
  cleo.heard.length = 0;
  const entry = cleo.sdk.channel.in('bob', cleo.credentials);
  cleo.sdk.close();
  await expect(entry).rejects.toThrow('lost');
  cleo.sdk.connect();
  dex.sdk.channel.chat('anyone?');
  await dex.next('CHAT_MESSAGE');
  expect(cleo.heard).toEqual([]);
  expect(service.relay.clients('ann')).toHaveLength(1);
});

test('a flood arrives whole and in order', async () => {
  const cleo = service.createClient('cleo');
  await cleo.enter();
  const count = await service.relay.flood({ channelId: 'ann', perSecond: 1000, seconds: 1 });
  expect(count).toBe(1000);
  const numbers: number[] = [];
  while (numbers.length < count) numbers.push(Number(/#(\d+)/.exec(chatOf(await cleo.next('CHAT_MESSAGE')))![1]));
  expect(numbers).toEqual(Array.from({ length: count }, (_, index) => index + 1));
});

test('tells the room what happened elsewhere', async () => {
  const { relay, createClient } = service;
  const viewer = createClient('');
  await viewer.enter();
  const channelId = 'ann';
  const cleo = { channelId, viewerId: 'cleo' };
  relay.giftGems({ ...cleo, count: 500, message: 'for <img src=x> you' });
  relay.subscribe({ ...cleo, subDays: 90, isRegularSubscribe: false });
  relay.banFromChat({ ...cleo, isBanned: true });
  relay.changeManager({ channelId, viewerId: 'mod', isManager: true });
  relay.freeze(channelId, true);
  relay.changeOptions(channelId, { pickChatMessage: '', pickChatIdentity: '' });
  relay.sendNotice({ channelId, text: 'Back in five', kind: 'notice' });
  relay.endStream(channelId, 'forced');

  const viewerInfo = expect.objectContaining({ viewerId: 'cleo' });
  const expected: [RelayEventName, object][] = [
    ['GEMS', { count: 500, additional: '{"message":"for img src=x> you"}', viewerInfo }],
    ['SPONSER_WEEKLY_RANKING', { viewerInfos: [viewerInfo] }],
    ['SPONSER_MONTHLY_RANKING', { viewerInfos: [viewerInfo] }],
    ['SUBSCRIBE', { additional: '{"subDays":90,"isRegularSubscribe":false}', viewerInfo }],
    ['BLOCK_CHAT_MESSAGE', { action: true, viewerInfo }],
    ['UPDATE_LEVEL', { action: true, viewerInfo: expect.objectContaining({ viewerId: 'mod' }) }],
    ['ICE_MODE', { status: 1 }],
    ['CHANNEL_OPTION', { options: { pickChatMessage: '', pickChatIdentity: '' } }],
    ['CHAT_MESSAGE', expect.objectContaining({ chatType: 1, chatMessage: 'Back in five' })],
    ['CHANNEL_LIVE_STATUS', { status: false, endedReason: 1 }],
    ['CHANNEL_OPTION', { options: { isLive: false } }],
  ];
  for (const [event, data] of expected) {
    expect(await viewer.next(event)).toEqual({ event, type: event, result: 0, data });
  }
});
