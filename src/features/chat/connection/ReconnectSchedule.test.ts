import { ReconnectSchedule } from './ReconnectSchedule';

it('tries at once, then often while the chat is kept, then ever more rarely, and starts anew after a success', () => {
  const schedule = new ReconnectSchedule();
  let now = 1_000_000;
  const pauses = Array.from({ length: 14 }, () => {
    const pause = schedule.next(now);
    now += pause;
    return pause;
  });
  expect(pauses).toEqual([0, 500, 500, 500, 500, 500, 500, 1000, 2000, 4000, 8000, 16_000, 30_000, 30_000]);
  schedule.reset();
  expect([schedule.next(now), schedule.next(now)]).toEqual([0, 500]);
});
