import { windowSize } from '@/platform/window';
import { getCurrentGeometry, keepGeometry, releaseGeometry } from './currentGeometry';

const turnWindow = (width: number, height: number) =>
  jest.spyOn(windowSize, 'get').mockReturnValue({ width, height });

it('keeps the places of a player in full screen until the window has turned back, or never will', async () => {
  jest.useFakeTimers();
  turnWindow(400, 800);
  keepGeometry();
  turnWindow(800, 400);
  void releaseGeometry();
  keepGeometry();
  await jest.advanceTimersByTimeAsync(1000);
  expect(getCurrentGeometry()).toMatchObject({ width: 400, height: 800 });

  void releaseGeometry();
  await jest.advanceTimersByTimeAsync(200);
  expect(getCurrentGeometry()).toMatchObject({ width: 400, height: 800 });
  await jest.advanceTimersByTimeAsync(200);
  expect(getCurrentGeometry()).toMatchObject({ width: 800, height: 400 });
});
