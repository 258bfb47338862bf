import { Room } from './Room';

/** A relay that takes a moment for each step. */
function openRoom(refused: string[] = []) {
  const steps: string[] = [];
  let place = '';
  const wait = () => new Promise((resolve) => setTimeout(resolve, 1));
  const room = new Room({
    isIn: () => place !== '',
    async enter(channelId) {
      steps.push(`in ${channelId}`);
      await wait();
      if (refused.includes(channelId)) return false;
      place = channelId;
      return true;
    },
    async leave() {
      steps.push('out');
      await wait();
      place = '';
    },
  });
  return { room, steps };
}

const [ann, bob] = [{ channelId: 'ann' }, { channelId: 'bob' }];

it.each<[string, ((room: Room) => Promise<void>)[], string[]]>([
  ['two quick openings', [(room) => room.enter(ann), (room) => room.enter(bob)], ['in ann', 'out', 'in bob']],
  ['a view closed while it enters', [(room) => room.enter(ann), (room) => room.end(ann)], ['in ann', 'out']],
  [
    'a view that closes after the next one of the same channel has opened',
    [(room) => room.enter(ann), (room) => room.enter({ ...ann }), (room) => room.end(ann)],
    ['in ann'],
  ],
])('%s', async (_, wishes, expected) => {
  const { room, steps } = openRoom();
  const results: Promise<void>[] = [];
  for (const wish of wishes) {
    results.push(wish(room));
    await new Promise(process.nextTick);
  }
  await Promise.all(results);
  expect(steps).toEqual(expected);
  expect(room.isIn('ann')).toBe(expected.at(-1) === 'in ann');
});

it('serves the latest view, and then the one below it again', async () => {
  const { room, steps } = openRoom();
  await room.enter(ann);
  await room.enter(bob);
  await room.enter(ann);
  expect(room.isIn('bob')).toBe(true);
  await room.end(bob);
  expect(steps).toEqual(['in ann', 'out', 'in bob', 'out', 'in ann']);
});

it('lets others wait while a view keeps its place', async () => {
  const { room, steps } = openRoom();
  const studio = { channelId: 'ann', keepsPlace: true };
  await room.enter(bob);
  await room.enter(studio);
  await room.enter({ ...bob });
  expect([room.isOf('ann'), room.isIn('ann')]).toEqual([true, true]);
  await room.end(studio);
  expect(steps).toEqual(['in bob', 'out', 'in ann', 'out', 'in bob']);
});

it('leaves a chat that has refused the viewer before it enters another', async () => {
  const { room, steps } = openRoom(['bob']);
  await room.enter(bob);
  expect(room.isIn('bob')).toBe(false);
  await room.enter(ann);
  expect(steps).toEqual(['in bob', 'out', 'in ann']);
});

it('knocks again, ever more rarely, until it is let in or the view closes', async () => {
  jest.useFakeTimers();
  const refused = ['ann', 'bob'];
  const { room, steps } = openRoom(refused);
  const countIn = async (seconds: number) => {
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    return steps.splice(0).length;
  };
  void room.enter(ann);
  expect([await countIn(1.5), await countIn(2), await countIn(4), await countIn(3600)]).toEqual([2, 1, 1, 62]);
  refused.shift();
  await countIn(60);
  expect(room.isIn('ann')).toBe(true);
  expect(await countIn(3600)).toBe(0);

  void room.enter(bob);
  await countIn(1.5);
  void room.end(bob);
  await countIn(1);
  expect(room.isIn('ann')).toBe(true);
  expect(await countIn(3600)).toBe(0);
  jest.useRealTimers();
});
