import { addOpenSheet } from '@/components/sheets/openSheets';
import { liveViewControls } from '@/features/live/useLiveViewControls';
import { liveView, vodView } from '@/features/player/floatingViews';
import { navigationRef } from '@/navigation/container';
import { NavigationEventEmitter } from '@/navigation/NavigationEventEmitter';
import { orientationService } from '@/platform/orientation';
import { useVodVisibleStore } from '@/stores/useVodVisibleStore';
import { enter } from './enter';

/** More than a window takes to turn. */
const TURNED = 200;

const routes: { name: string; params?: object }[] = [];
const wait = () => jest.advanceTimersByTimeAsync(TURNED);

beforeAll(() => {
  jest.useFakeTimers();
  navigationRef.current = { getRootState: () => ({ routes }) } as unknown as typeof navigationRef.current;
  NavigationEventEmitter.addChangeListener(({ navigateName, params }) => routes.push({ name: navigateName, params }));
});

beforeEach(() => void routes.splice(0, Infinity, { name: 'home-tab' }));

it('opens a page once, also when the question in front takes its video along', async () => {
  useVodVisibleStore.getState().setIsVodVisible(true);
  addOpenSheet(() => void vodView.handleDismissView());
  enter({ to: 'channel', channelId: 'ann' });
  enter({ to: 'channel', channelId: 'ann' });
  await wait();
  expect(vodView.getOpening()).toBeUndefined();
  expect(routes.slice(1)).toEqual([{ name: 'channel-detail', params: { channelId: 'ann' } }]);
});

it('turns the window upright before a sign-in, which leaves the stream behind it as it is', async () => {
  liveViewControls.handleOpenLiveView('bob');
  void liveView.handlePlayerFullScreen();
  await wait();
  enter({ to: 'sign-in' });
  expect(routes).toHaveLength(1);
  await wait();
  expect(await orientationService.getOrientation()).toBe('PORTRAIT');
  expect(routes.at(-1)?.name).toBe('auth');
  expect(liveView.isMiniAtRest()).toBe(false);
});
