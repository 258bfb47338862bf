import { Room } from './Room';
import type { Session } from './Session';
import { createTestWorld } from './testWorld';

/** What the regulars say in a minute and a half, of which somebody listens for the first minute. */
function listenForAMinute(change: (state: ReturnType<typeof createTestWorld>['state']) => void = () => {}) {
  const { world, state } = createTestWorld();
  state.regulars = ['cleo', 'dex'];
  change(state);
  const room = new Room('ann', world);
  const toSession = (viewerId: string) => ({ clientId: viewerId, viewerId, deliver: () => {} }) as unknown as Session;
  const [listener, visitor] = [toSession('listener'), toSession('visitor')];
  room.enter(listener);
  room.enter(visitor);
  room.leave(visitor);
  jest.advanceTimersByTime(60_000);
  room.leave(listener);
  const count = state.kept.length;
  jest.advanceTimersByTime(30_000);
  expect(state.kept).toHaveLength(count);
  return state.kept.map(({ chatMessage, viewerInfo }) => `${viewerInfo.viewerId}: ${chatMessage}`);
}

test('regulars talk while somebody listens, the same in every run, and keep to the rules', () => {
  jest.useFakeTimers();
  const talk = listenForAMinute();
  expect(talk.length).toBeGreaterThan(8);
  expect(new Set(talk).size).toBe(talk.length);
  expect(talk.join()).toMatch(/cleo: .*dex: .*\{:smile:\}/);
  expect(listenForAMinute()).toEqual(talk);
  expect(listenForAMinute((state) => (state.regulars = ['listener', 'visitor']))).toEqual([]);
  expect(listenForAMinute((state) => (state.options.iceStatus = 1))).toEqual([]);
  expect(listenForAMinute((state) => (state.options.isLive = false))).toEqual([]);
  jest.useRealTimers();
});
