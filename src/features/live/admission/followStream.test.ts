import type { isOver } from './followStream';
import { followStream } from './followStream';

type Relay = Parameters<typeof isOver>[0];
type Change = (relay: Relay) => Relay;

const start: Relay = { isNexusConnected: true, liveStatus: 'DEFAULT', channelOption: { isLive: true } };

const hear =
  (options: Relay['channelOption']): Change =>
  (relay) => ({ ...relay, channelOption: { ...relay.channelOption, ...options } });

const changes = {
  end: [(relay) => ({ ...relay, liveStatus: 'OFF' }), hear({ isLive: false })],
  start: [(relay) => ({ ...relay, liveStatus: 'ON' }), hear({ isLive: true })],
  lose: [(relay) => ({ ...relay, isNexusConnected: false })],
  /** The chat store resets itself when the connection stays lost. */
  forget: [() => ({ ...start, isNexusConnected: false })],
  connect: [(relay) => ({ ...relay, isNexusConnected: true })],
  'hear it is live': [hear({ isLive: true, title: 'Again' })],
  'hear it is not live': [hear({ isLive: false, title: 'Again' })],
  'hear a title': [hear({ title: 'Soon' })],
} satisfies Record<string, Change[]>;

it.each<[steps: (keyof typeof changes)[], hasEnded: boolean, starts: number]>([
  [['end'], true, 0],
  [['end', 'start'], false, 1],
  [['end', 'lose', 'forget', 'connect'], true, 0],
  [['end', 'lose', 'forget', 'connect', 'hear it is not live', 'hear a title'], true, 0],
  [['end', 'lose', 'forget', 'connect', 'hear it is live'], false, 1],
  [['end', 'lose', 'connect', 'hear it is live'], false, 1],
  [['lose', 'connect', 'hear it is live'], false, 1],
  [['hear it is live'], false, 0],
])('after %j the end is known: %s', (steps, hasEnded, starts) => {
  let relay = start;
  const courses = [{ hasEnded: false, hasStarted: false, isAway: false }];
  for (const change of steps.flatMap((step): Change[] => changes[step])) {
    const before = relay;
    relay = change(before);
    courses.push(followStream(courses.at(-1)!, relay, before));
  }
  expect(courses.at(-1)!.hasEnded).toBe(hasEnded);
  expect(courses.filter(({ hasStarted }) => hasStarted)).toHaveLength(starts);
});
