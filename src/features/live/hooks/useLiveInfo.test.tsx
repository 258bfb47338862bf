/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { service, signIn } from '@/api/testService';
import { ToastEventEmitter } from '@/design/toast/ToastEventEmitter';
import '@/i18n/i18n';
import { NavigationEventEmitter } from '@/navigation/NavigationEventEmitter';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { useLiveInfo } from './useLiveInfo';
import { useLiveInfoRecord } from './useLiveInfoRecord';

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const getRequests = (path: string) => service.control.requests({ path }).map(({ method }) => method);

it('asks guests to sign in, sends what members press, and asks them before it unfollows', async () => {
  const navigate = jest.spyOn(NavigationEventEmitter, 'navigate');
  const addToast = jest.spyOn(ToastEventEmitter, 'add');
  useLiveVisibleStore.getState().setIsLiveVisible(true);
  useLiveInfoStore.getState().updateLiveInfo('channelId', 'cleo');
  const { result, unmount } = renderHook(
    () => {
      useLiveInfoRecord();
      return useLiveInfo();
    },
    { wrapper },
  );
  const isFollow = (expected: boolean) =>
    waitFor(() => expect(useLiveInfoStore.getState()).toMatchObject({ isFollow: expected, isLiveInfoLoading: false }));
  const getQuestion = () => result.current.renderFollowAlert().props;
  await isFollow(false);

  expect(await result.current.handleLike()).toBe(false);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith(expect.objectContaining({ navigateName: 'auth' })));

  await signIn('tom');
  await result.current.handleLike();
  await result.current.handleAlarm();
  await waitFor(() => {
    expect(getRequests('/stream/like')).toEqual(['POST']);
    const [bell] = service.control.requests({ path: '/channel/notification' });
    expect(bell?.body).toEqual({ channelId: 'cleo', isNotifyBan: true });
  });

  await act(() => result.current.handleFollow());
  await waitFor(() => expect(addToast).toHaveBeenCalledWith({ message: 'You are now following.' }));
  await isFollow(true);

  await act(() => result.current.handleFollow());
  expect(getQuestion().visible).toBe(true);
  expect(getRequests('/channel/follow')).toEqual(['POST']);
  act(() => {
    getQuestion().onConfirm();
    getQuestion().onClose();
  });
  await waitFor(() => expect(addToast).toHaveBeenLastCalledWith({ message: 'You just unfollowed.' }));
  await isFollow(false);
  expect(getRequests('/channel/follow')).toEqual(['POST', 'DELETE']);
  unmount();
  client.clear();
});
