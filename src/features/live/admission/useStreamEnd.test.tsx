import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { useSdkStore } from '@/features/chat/useSdkStore';
import type { ChannelOptions } from '@/features/chat/relay/protocol';
import { useStreamEnd } from './useStreamEnd';

const { setState, getState } = useSdkStore;
const start = getState();

const tell = (value: Partial<ChannelOptions>) => getState().setChannelOption({ type: 'CHANNEL_OPTION', value });
const connect = () => setState({ isNexusConnected: true });
const lose = () => setState({ isNexusConnected: false });

const steps = {
  end() {
    getState().setLiveStatus('OFF');
    tell({ isLive: false });
  },
  start() {
    getState().setLiveStatus('ON');
    tell({ isLive: true });
  },
  lose,
  /** The store forgets a connection that stays lost. */
  forget: () => setState({ ...start, isNexusConnected: false }),
  connect,
  'hear it is live': () => tell({ isLive: true, title: 'Again' }),
  'hear it is not live': () => tell({ isLive: false, title: 'Again' }),
  'hear a title': () => tell({ title: 'Soon' }),
};

it.each<[steps: (keyof typeof steps)[], hasEnded: boolean, questions: number]>([
  [['end'], true, 0],
  [['end', 'start'], false, 1],
  [['end', 'lose', 'forget', 'connect'], true, 0],
  [['end', 'lose', 'forget', 'connect', 'hear it is not live', 'hear a title'], true, 0],
  [['end', 'lose', 'forget', 'connect', 'hear it is live'], false, 1],
  [['end', 'lose', 'connect', 'hear it is live', 'hear a title'], false, 1],
  [['lose', 'connect', 'hear it is live'], false, 1],
  [['hear it is live'], false, 0],
])('after %j the end is known: %s', (names, hasEnded, questions) => {
  setState(start);
  connect();
  const client = new QueryClient();
  const ask = jest.spyOn(client, 'invalidateQueries');
  const { result, unmount } = renderHook(() => useStreamEnd('ann'), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  names.forEach((name) => act(steps[name]));
  expect(result.current).toBe(hasEnded);
  expect(ask).toHaveBeenCalledTimes(questions);
  unmount();
});
