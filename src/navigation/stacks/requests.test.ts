import { StackRouter } from '@react-navigation/native';
import type { StackNavigationState } from '@react-navigation/native';
import type { RootParams } from '../params';
import { navigateTo } from '../navigateTo';
import { returningRouter } from './returningRouter';
import { toAction } from './useNavigationRequests';

type State = StackNavigationState<RootParams>;

const options = { routeNames: ['home-tab', 'auth', 'channel-detail'], routeParamList: {}, routeGetIdList: {} };
const library = StackRouter({ initialRouteName: 'home-tab' });
const router = { ...library, ...returningRouter(library as never) } as typeof library;

const open = (...routes: [name: string, id?: string][]) =>
  library.getRehydratedState(
    { routes: routes.map(([name, id]) => ({ name, key: id ?? name, params: id ? { channelId: id } : undefined })) },
    options,
  ) as State;

const perform = (state: State, action: Parameters<typeof library.getStateForAction>[1]) => {
  const next = router.getStateForAction(state as never, action, options) as State | null;
  return next?.routes.map(({ name, params }) => (params ? [name, params] : [name]));
};

const home = ['home-tab'];
const ann = { channelId: 'ann' };
const bob = { channelId: 'bob' };
const twoPages = open(['home-tab'], ['channel-detail', 'ann'], ['auth']);

it('goes back to an open screen, or to a tab, and lays only a push above its like', () => {
  expect(perform(twoPages, toAction({ action: 'navigate', navigateName: 'channel-detail', params: bob }))).toEqual([
    home,
    ['channel-detail', bob],
  ]);
  expect(perform(twoPages, toAction({ action: 'navigate', navigateName: 'home' }))).toEqual([
    ['home-tab', { screen: 'home', params: {} }],
  ]);
  expect(perform(twoPages, toAction({ action: 'push', navigateName: 'channel-detail', params: bob }))).toEqual([
    home,
    ['channel-detail', ann],
    ['auth'],
    ['channel-detail', bob],
  ]);
  expect(perform(twoPages, toAction({ action: 'reset', navigateName: 'channel-detail', params: bob }))).toEqual([
    ['channel-detail'],
  ]);
});

it('brings back the very page that a sign-in was asked for on, as it was', () => {
  const pages = open(['home-tab'], ['channel-detail', 'ann'], ['channel-detail', 'bob'], ['auth']);
  expect(perform(pages, navigateTo(pages.routes[1]!))).toEqual([home, ['channel-detail', ann]]);
});
