import { Outbox } from './Outbox';
import { toEvent } from './Room';

test('the first event goes out at once, what follows goes out together', () => {
  jest.useFakeTimers();
  const delivered: number[] = [];
  const outbox = new Outbox((message) => delivered.push(JSON.parse(String(message)).length));
  for (let count = 0; count < 100; count += 1) outbox.add(toEvent('ICE_MODE', { status: 1 }));
  expect(delivered).toEqual([1]);
  jest.advanceTimersByTime(1000);
  outbox.add(toEvent('ICE_MODE', { status: 0 }));
  expect(delivered).toEqual([1, 99, 1]);
  jest.useRealTimers();
});
