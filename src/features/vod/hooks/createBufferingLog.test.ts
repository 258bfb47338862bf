import { Log } from '@/api/endpoints/Log';
import { createBufferingLog } from './createBufferingLog';

const post = jest.spyOn(Log, 'postCstatusLog');
const getSent = () => post.mock.calls.map(([{ logData }]) => JSON.parse(logData));

beforeEach(() => {
  post.mockReset();
  jest.useFakeTimers({ now: 1000 });
});

/** A start with a stall of its own, then two while watching. */
async function watch() {
  const log = createBufferingLog(101);
  log.join();
  jest.setSystemTime(1100);
  log.startLoad();
  log.buffer(true);
  log.buffer(false);
  jest.setSystemTime(1700);
  await log.load();
  log.buffer(false);
  jest.setSystemTime(5000);
  log.buffer(true);
  jest.setSystemTime(5400);
  log.buffer(false);
  log.buffer(false);
}

it('tells how long the start and each stall took', async () => {
  post.mockResolvedValue(undefined);
  await watch();
  const start = { m_type: 'B', s_type: 1, c_num: 0, join_time: 1000 };
  const loaded = { ...start, start_buffer_time: 1100, end_buffer_time: 1700, total: 700 };
  expect(getSent()).toEqual([
    start,
    { ...start, start_buffer_time: 1100 },
    loaded,
    { ...loaded, s_type: 2, start_buffer_time: 5000 },
    { ...loaded, s_type: 2, start_buffer_time: 5000, end_buffer_time: 5400, total: 400 },
  ]);
});

it('tells of no stall when the server knows nothing of the start', async () => {
  post.mockRejectedValue(new Error('lost'));
  jest.spyOn(console, 'warn').mockImplementation();
  await watch();
  expect(post).toHaveBeenCalledTimes(3);
});
