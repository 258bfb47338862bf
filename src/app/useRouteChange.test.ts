import { renderHook } from '@testing-library/react';
import { Log } from '@/api/endpoints/Log';
import { navigationRef } from '@/navigation/container';
import { usePipStore } from '@/stores/usePipStore';
import { useRouteChange } from './useRouteChange';

const log = jest.spyOn(Log, 'postPageViewLog').mockReturnValue(new Promise(() => undefined));

it('reports each page after the first, and sends the players behind the sign-in at once', () => {
  const { result } = renderHook(useRouteChange);
  const show = (name: string, params?: object) => {
    navigationRef.current = { getCurrentRoute: () => ({ key: name, name, params }) } as typeof navigationRef.current;
  };
  show('home');
  result.current.onReady();

  const steps: [name: string, params?: object][] = [
    ['live-list'],
    ['home'],
    ['category-detail', { item: { idx: 12 } }],
    ['channel-detail', { channelId: 'ann' }],
    ['channel-detail', { channelId: 'bob' }],
    ['auth'],
    ['auth-submit'],
    ['home'],
  ];
  const above = steps.map(([name, params]) => {
    show(name, params);
    result.current.onStateChange();
    return usePipStore.getState().isCustomPip;
  });

  expect(log.mock.calls.map(([{ pageType }]) => pageType)).toEqual([
    '/live-list',
    '/home',
    'category-detail/12',
    'channel-detail/ann',
    '/auth',
    '/auth-submit',
    '/home',
  ]);
  expect(above).toEqual([true, true, true, true, true, false, false, true]);
});
