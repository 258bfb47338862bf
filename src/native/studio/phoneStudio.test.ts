import { addPhoneStudioListener, phoneStream, phoneStudio } from './phoneStudio';

const startStreaming = jest.fn();
phoneStream.current = { startStreaming, stopStreaming: jest.fn(), setZoomRatio: jest.fn() };

it.each([
  ['rtmps://live.test/app/key-1', undefined, [['key-1', 'rtmps://live.test/app/']], 0],
  ['rtmp://live.test/app/key-1', 'refused', [['key-1', 'rtmp://live.test/app/']], 1],
  ['http://localhost:4000/ingest/key-1', undefined, [], 1],
  ['', undefined, [], 1],
])('sends to %j, or says that it can not', async (url, refusal, sent, failures) => {
  jest.spyOn(console, 'warn').mockImplementation();
  startStreaming.mockReset().mockImplementation(async () => {
    if (refusal) throw new Error(refusal);
  });
  const onFailure = jest.fn();
  const removeListener = addPhoneStudioListener(onFailure);
  phoneStudio.setStreamUrl?.(url);
  await phoneStudio.startBroadcast?.();
  removeListener();
  expect([startStreaming.mock.calls, onFailure.mock.calls.length]).toEqual([sent, failures]);
});
