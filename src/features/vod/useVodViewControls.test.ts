import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { vodViewControls } from './useVodViewControls';

it('lets a floating stream make room', async () => {
  jest.useFakeTimers();
  useLiveVisibleStore.getState().setIsLiveVisible(true);
  vodViewControls.handleOpenVodView(101, 'ann');
  await jest.advanceTimersByTimeAsync(100);
  expect(useLiveVisibleStore.getState().isLiveVisible).toBe(false);
});
