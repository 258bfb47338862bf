import { windowSize } from '@/platform/window';
import { useLiveVisibleStore } from './useLiveVisibleStore';

it('slides the view out to its side, and reports the end of a slide that was cut short too', async () => {
  jest.spyOn(windowSize, 'get').mockReturnValue({ width: 400, height: 800 });
  const { livePanTranslationX: x, handleLiveViewDismissSnapPointX: slideOut } = useLiveVisibleStore.getState();

  x.value = -20;
  await new Promise<void>((resolve) => slideOut(resolve));
  expect(x.value).toBe(-400);

  x.value = 0;
  const end = new Promise<void>((resolve) => slideOut(resolve));
  x.value = 7;
  await end;
  expect(x.value).toBe(7);
});
