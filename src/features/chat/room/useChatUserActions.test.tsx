/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { usePostChatBlockMutation } from '@/api/queries/chat';
import { service, signIn } from '@/api/testService';
import { ToastEventEmitter } from '@/design/toast/ToastEventEmitter';
import { useChatUserActions } from './useChatUserActions';

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

it('tells the next member nothing of what the one before has sent', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const told = jest.spyOn(ToastEventEmitter, 'add');
  const { result } = renderHook(
    () =>
      useChatUserActions({
        texts: 'live',
        streamerChannelId: 'cleo',
        user: { id: 1, channelId: 'bob', nickName: 'Bob', chatContent: 'Soup' },
        follow: jest.fn(),
        unfollow: jest.fn(),
        block: usePostChatBlockMutation().mutateAsync,
      }),
    { wrapper },
  );
  const confirm = (ask: 'askReport' | 'askBlock') => {
    act(() => result.current[ask]());
    act(() => result.current.renderUserAlert().props.onConfirm());
  };
  const settle = () => waitFor(() => expect(client.isMutating()).toBe(0));

  await signIn('tom');
  service.control.slow({ path: '/*', method: 'POST', milliseconds: 300 });
  confirm('askReport');
  confirm('askBlock');
  await waitFor(() => expect(client.isMutating()).toBe(2));
  service.control.slow({ path: '/*', method: 'POST', milliseconds: 0 });
  await signIn('ann');
  await settle();
  expect(told).not.toHaveBeenCalled();

  confirm('askReport');
  await settle();
  expect(told).toHaveBeenCalledTimes(1);
});
