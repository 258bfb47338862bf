import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { Ref } from 'react';
import type { UserChannel, UserInfo } from '@/api/records/account';
import type { SheetHandle, SheetProps } from '@/components/sheets/Sheet';
import { ToastEventEmitter } from '@/design/toast/ToastEventEmitter';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { liveView } from '@/features/player/floatingViews';
import '@/i18n/i18n';
import { NavigationEventEmitter } from '@/navigation/NavigationEventEmitter';
import { settings } from '@/platform/settings';
import { useGemStore } from '@/stores/useGemStore';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { usePipStore } from '@/stores/usePipStore';
import { useUserStore } from '@/stores/useUserStore';
import { LiveScreen } from './LiveScreen';

// The test environment lays nothing out: sheets are there at once, and every place has room.
jest.mock('@gorhom/bottom-sheet', () => {
  const { ScrollView, View } = jest.requireActual('react-native-web');
  return { BottomSheetScrollView: ScrollView, BottomSheetView: View, useBottomSheetModal: () => ({}) };
});
jest.mock('@/components/sheets/Sheet', () => ({
  Sheet({ ref, children }: SheetProps & { ref?: Ref<Partial<SheetHandle>> }) {
    const { useImperativeHandle, useState } = jest.requireActual<typeof import('react')>('react');
    const [isOpen, setIsOpen] = useState(false);
    useImperativeHandle(ref, () => ({ present: () => setIsOpen(true), close: () => setIsOpen(false) }));
    return isOpen && children;
  },
}));
jest.mock('@/hooks/useMeasuredHeight', () => ({ useMeasuredHeight: () => [500, () => undefined] }));
window.ResizeObserver = jest.fn(() => ({ observe: jest.fn(), unobserve: jest.fn(), disconnect: jest.fn() }));

const navigate = jest.spyOn(NavigationEventEmitter, 'navigate');

/** Much quicker than by their roles. */
function findButtons(name: string): ArrayLike<Element> {
  const named = document.querySelectorAll(`[aria-label="${name}"]`);
  return named.length > 0 ? named : screen.getAllByText(name);
}
const press = (name: string) => act(async () => fireEvent.click(findButtons(name)[0]!));

beforeEach(async () => {
  // There is no server, and no chat relay.
  jest.spyOn(console, 'warn').mockImplementation();
  useSdkStore.setState({ onSdkInit: () => Promise.resolve() });
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  client.setQueryData(['item-ranking', 'ann'], {
    weeklyRank: [{ rank: 1, channelNickName: 'Tom', score: 50 }],
    monthlyRank: [{ rank: 1, channelNickName: 'Mia', score: 700 }],
  });
  client.setQueryData(['live-chat-user-channel-info', 'cleo'], {
    streamerChannelInfo: { channelId: 'cleo', nickname: 'Cleo' },
    myChannelRelatedInfo: {},
  });
  liveView.handleEntryPlayerScreen();
  usePipStore.setState({ isCustomPip: true });
  useGemStore.setState({ isGemActive: true });
  useLiveVisibleStore.setState({ isLiveVisible: true });
  useLiveMediaStore.getState().setInitLiveMediaState();
  useLiveInfoStore.getState().setLiveInfo({
    channelId: 'ann',
    nickname: 'Ann',
    title: 'Ramen',
    categoryIdx: 3,
    categoryName: 'Cooking',
    categoryTagList: [{ idx: 1, name: 'Recipes' }],
    isLiveInfoLoading: false,
  });
  await act(async () => {
    render(
      <QueryClientProvider client={client}>
        <LiveScreen />
      </QueryClientProvider>,
    );
  });
});

const signIn = { navigateName: 'auth' };

it.each([
  ['Like', 2, signIn],
  ['Follow', 2, signIn],
  ['Subscribe', 2, signIn],
  ['Options, Report', 1, signIn],
  ['Ann', 2, { navigateName: 'channel-detail', params: { channelId: 'ann' } }],
  ['Cooking', 1, { navigateName: 'category-detail', params: { item: { idx: 3 } } }],
  ['Recipes', 1, { navigateName: 'search-result-tag', params: { tagValue: 'Recipes' } }],
])('leads a guest who presses "%s" to where that belongs', async (names, places, request) => {
  // In full screen there is one above the picture, too. Each press leaves it.
  act(() => useLiveMediaStore.getState().setIsFullScreen(places > 1));
  for (let place = 0; place < places; place += 1) {
    navigate.mockClear();
    liveView.handleEntryPlayerScreen();
    const steps = names.split(', ');
    expect(findButtons(steps[0]!)).toHaveLength(places - place);
    for (const name of steps) await press(name);
    await waitFor(() => expect(navigate.mock.calls).toMatchObject([[request]]));
  }
});

it('turns, opens the chat beside the picture, and shows and shares what is on', async () => {
  const share = jest.fn();
  const addToast = jest.spyOn(ToastEventEmitter, 'add');
  Object.assign(navigator, { share });
  const places = [];
  for (const name of ['Full screen', 'Show the chat', 'Hide the chat', 'Leave full screen']) {
    await press(name);
    const { isFullScreen, isViewChat } = useLiveMediaStore.getState();
    places.push([isFullScreen, isViewChat]);
  }
  expect(places).toEqual([[true, false], [true, true], [true, false], [false, false]]);

  await press('Share');
  expect(share).toHaveBeenCalledWith({ title: 'Ramen', url: `${settings.WEB_ORIGIN}/ann` });
  expect(addToast).toHaveBeenCalledWith({ message: 'The link has been copied.' });

  await press('Full screen');
  act(() => useSdkStore.getState().setChannelOption({ type: 'CHANNEL_OPTION', value: { title: 'Ramen, bowl two' } }));
  expect(screen.getAllByText('Ramen, bowl two')).toHaveLength(2);
});

it('opens the ranking of the sponsors, the settings of the chat and its tools', async () => {
  const [userInfo, channel] = [{ userNumber: 7 } as UserInfo, { channelId: 'bob' } as UserChannel];
  act(() => void useUserStore.setState({ userInfo, channel }));
  await press('Tom');
  screen.getByText('50');
  await press('Monthly Top Gifter');
  await screen.findByText('700');

  await press('More');
  await press('Translate');
  expect(screen.getByLabelText('Translate').getAttribute('aria-checked')).toBe('true');
  // The streamer hasn't allowed it.
  act(() => useSdkStore.getState().setIsManager(true));
  await press('Chat tools');
  await press('Freeze the chat');
  screen.getByText('You do not have the permission to freeze/unfreeze chat.');
});

it('leads from a message to its author, and puts the emoticons away with a tap or the back key', async () => {
  const viewerInfo = { viewerId: 'cleo', chatNickname: 'Cleo', level: 8 };
  const message = { id: 1, logIdentity: 'cleo_1', chatMessage: 'good evening', pieces: [{ text: 'good evening' }] };
  const item = { type: 'CHAT_MESSAGE', key: 1, timestamp: 0, viewerInfo, viewerLevel: 'active', ...message } as const;
  await act(async () => useSdkStore.getState().setChatListArray([item]));
  const isOpen = () => screen.queryByText('Subscription') !== null;
  const tap = () => fireEvent.click(screen.getByText(/good evening/));
  const goBack = () => fireEvent.keyDown(document, { key: 'Escape' }) && fireEvent.keyUp(document, { key: 'Escape' });
  for (const close of [tap, goBack]) {
    await press('Emoticons');
    await waitFor(() => expect(isOpen()).toBe(true));
    await act(async () => void close());
    expect([isOpen(), liveView.isMiniAtRest()]).toEqual([false, false]);
  }

  navigate.mockClear();
  await press('Cleo');
  await press('Cleo');
  await waitFor(() =>
    expect(navigate.mock.calls).toMatchObject([[{ navigateName: 'channel-detail', params: { channelId: 'cleo' } }]]),
  );
});
