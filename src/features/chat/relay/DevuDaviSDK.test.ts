import { DevuDaviSDK } from './DevuDaviSDK';

/** A socket whose other end is this test. */
class FakeSocket {
  static all: FakeSocket[] = [];
  onopen?: () => void;
  onclose?: () => void;
  onmessage?: (event: { data: string }) => void;
  sent: { type: string; id: number }[] = [];
  isClosed = false;

  constructor(readonly address: string) {
    FakeSocket.all.push(this);
  }
  send(text: string) {
    this.sent.push(JSON.parse(text));
  }
  close() {
    this.isClosed = true;
  }
  receive(...frames: (object | null)[]) {
    this.onmessage?.({ data: JSON.stringify(frames) });
  }
}

const frozen = { type: 'ICE_MODE', result: 0, data: { status: 1 } };
let heard: string[];
let sdk: DevuDaviSDK;

beforeEach(() => {
  jest.useFakeTimers();
  FakeSocket.all = [];
  heard = [];
  sdk = new DevuDaviSDK({
    nexusUrl: 'wss://relay.test/relay',
    disableInit: false,
    clientType: 2,
    country: 'TH',
    debug: false,
    WebSocket: FakeSocket as unknown as typeof WebSocket,
  });
  Object.values(DevuDaviSDK.Events).forEach((event) => sdk.on(event, (_, { type }) => heard.push(type)));
  sdk.connect();
});
afterEach(() => jest.useRealTimers());

test('an unreadable message or a failing handler costs no other event', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const error = jest.spyOn(console, 'error').mockImplementation();
  const socket = FakeSocket.all[0]!;
  socket.onopen?.();
  sdk.on('CHANNEL_VIEWERS', ({ length }) => {
    throw new Error(`${length}`);
  });
  socket.onmessage?.({ data: '<html>' });
  socket.onmessage?.({ data: 'null' });
  socket.receive({ type: 'CHANNEL_VIEWERS', result: 0, data: {} }, null, { type: 'FROM_THE_FUTURE' }, frozen);
  expect(heard).toEqual(['NEXUS_SOCKET_OPEN', 'CHANNEL_VIEWERS', 'ICE_MODE']);
  expect([warn.mock.calls.length, error.mock.calls.length]).toEqual([1, 1]);
  warn.mockRestore();
  error.mockRestore();
});

test('a connection that nothing passes any more counts as lost', () => {
  const socket = FakeSocket.all[0]!;
  socket.onopen?.();
  jest.advanceTimersByTime(15_000);
  socket.receive({ type: 'ANSWER', id: socket.sent[0]!.id, result: 0 });
  jest.advanceTimersByTime(29_000);
  expect(heard).toEqual(['NEXUS_SOCKET_OPEN']);
  jest.advanceTimersByTime(1000);
  expect(heard).toEqual(['NEXUS_SOCKET_OPEN', 'NEXUS_SOCKET_CLOSE', 'NEXUS_SOCKET_ERROR']);
  expect(socket.isClosed).toBe(true);
});

test('a text is taken, refused, or lost with the connection, also when only the phone knows of that', async () => {
  const socket = FakeSocket.all[0]!;
  socket.onopen?.();
  const fates = Promise.all(['taken', 'refused', 'lost'].map(sdk.channel.chat));
  const [taken, refused] = socket.sent;
  socket.receive({ type: 'ANSWER', id: taken!.id, result: 0 }, { type: 'ANSWER', id: refused!.id, result: -2001 });
  sdk.drop();
  expect(await fates).toEqual([0, -2001, 'lost']);
  expect(await sdk.channel.chat('too late')).toBe('lost');
});

test('nothing counts of a channel that is being left, even while it is still being entered', () => {
  const socket = FakeSocket.all[0]!;
  const visitor = { clientId: 'phone', token: '', viewerId: '' };
  const answer = (place: number) => ({ type: 'ANSWER', id: socket.sent[place]!.id, result: 0 });
  socket.onopen?.();
  heard = [];
  void sdk.channel.in('ann', visitor);
  void sdk.channel.out();
  socket.receive(answer(0), { type: 'CHANNEL_IN', result: 0, data: {} }, frozen);
  expect(heard).toEqual([]);
  void sdk.channel.in('bob', visitor);
  socket.receive(frozen, answer(1), frozen, answer(2), frozen);
  expect(heard).toEqual(['ICE_MODE']);
});

test('connecting again gives up a hanging attempt and hears nothing more of it', () => {
  sdk.connect();
  const [first, second] = FakeSocket.all as [FakeSocket, FakeSocket];
  second.onopen?.();
  first.onopen?.();
  first.onclose?.();
  sdk.connect();
  expect(first.isClosed).toBe(true);
  expect(FakeSocket.all).toHaveLength(2);
  expect(heard).toEqual(['NEXUS_SOCKET_OPEN']);
});
