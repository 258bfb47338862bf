import { useVodVideoStore } from './useVodVideoStore';

it('steps on from the place that the last step still looks for', () => {
  const seek = jest.fn();
  const step = () => useVodVideoStore.getState().handelVideoSeekByStep;
  step()(false);
  expect(useVodVideoStore.getState()).toMatchObject({ videoCurrentTime: 0, isVideoLoading: true });
  useVodVideoStore.setState({ videoPlayerRef: { seek }, videoCurrentTime: 12, videoDuration: 30 });
  step()(false);
  step()(false);
  step()(true);
  step()(true);
  step()(true);
  expect(seek.mock.calls.flat()).toEqual([22, 32, 20, 10, 0]);
});
