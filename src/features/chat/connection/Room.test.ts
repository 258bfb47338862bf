import { Room } from './Room';

/** A relay that takes a moment for each step. */
function openRoom(refused: string[] = []) {
  const steps: string[] = [];
  let place = '';
  let isIn = false;
  const wait = () => new Promise((resolve) => setTimeout(resolve, 1));
  const room = new Room({
    isIn: () => place !== '',
    async enter(channelId) {
      steps.push(`in ${channelId}`);
      await wait();
      if (refused.includes(channelId)) throw new Error('refused');
      place = channelId;
    },
    async leave() {
      steps.push(`out ${place}`);
      await wait();
      place = '';
    },
    onSettled: (isSettled) => (isIn = isSettled),
  });
  return { room, steps, isIn: () => isIn };
}

const [ann, bob] = [{ channelId: 'ann' }, { channelId: 'bob' }];

it.each<[string, ((room: Room) => Promise<void>)[], string[], boolean]>([
  ['two quick openings', [(room) => room.enter(ann), (room) => room.enter(bob)], ['in ann', 'out ann', 'in bob'], true],
  ['a view closed while it enters', [(room) => room.enter(ann), (room) => room.end(ann)], ['in ann', 'out ann'], false],
  ['a view that asks twice', [(room) => room.enter(ann), (room) => room.enter({ ...ann })], ['in ann'], true],
  [
    'a view that closes after the next one of the same channel has opened',
    [(room) => room.enter(ann), (room) => room.enter({ ...ann }), (room) => room.end(ann)],
    ['in ann'],
    true,
  ],
  ['an exit from another channel', [(room) => room.enter(ann), (room) => room.leave('bob')], ['in ann'], true],
])('%s', async (_, wishes, expected, isInAtLast) => {
  const { room, steps, isIn } = openRoom();
  const results: Promise<void>[] = [];
  for (const wish of wishes) {
    results.push(wish(room));
    await new Promise(process.nextTick);
  }
  await Promise.all(results);
  expect(steps).toEqual(expected);
  expect(isIn()).toBe(isInAtLast);
});

it('tries a refused entry once, and others after it', async () => {
  const { room, steps, isIn } = openRoom(['bob']);
  await expect(room.enter(bob)).rejects.toThrow('refused');
  await room.leave('ann');
  expect(isIn()).toBe(false);
  await room.enter(ann);
  expect(steps).toEqual(['in bob', 'in ann']);
});
