import { act, render, screen } from '@testing-library/react';
import { useChannelStore } from '@/stores/useChannelStore';
import { useChatBufferStore } from '../state/useChatBufferStore';
import { useChatScrollStore } from '../state/useChatScrollStore';
import { useSdkStore } from '../useSdkStore';
import { BcChatList } from './BcChatList';

const { addToBuffer, processBuffer } = useChatBufferStore.getState();
const { deleteBan, initializeState, setBanList, setIsNexusConnected } = useSdkStore.getState();

const viewer = (viewerId: string) => ({ viewerId, chatNickname: viewerId, level: 8 });

function say(viewerId: string, chatMessage: string) {
  const data = { id: 1, chatType: 0, logIdentity: chatMessage, chatMessage, viewerInfo: viewer(viewerId) } as const;
  addToBuffer({
    type: 'CHAT_MESSAGE',
    value: { type: 'CHAT_MESSAGE', result: 0, data },
    code: chatMessage,
    timestamp: 0,
  });
}

function give(viewerId: string, count: number) {
  const data = { count, additional: '', viewerInfo: viewer(viewerId) };
  addToBuffer({ type: 'GEMS', value: { type: 'GEMS', result: 0, data }, code: `${count}`, timestamp: 0 });
}

const update = () => act(() => processBuffer());

beforeEach(() => {
  initializeState();
  setIsNexusConnected(true);
});

it('draws a row once, whatever comes after it and however often its screen is drawn', async () => {
  const getSubscribeEmoticonUrl = jest.fn(() => '/heart.png');
  const draw = () => (
    <BcChatList getSubscribeEmoticonUrl={getSubscribeEmoticonUrl} handleChatUserProfileModal={() => undefined} />
  );
  const { rerender } = render(draw());
  say('bob', '{:heart:} 1');
  say('bob', '{:heart:} 2');
  await update();
  rerender(draw());
  say('bob', '{:heart:} 3');
  await update();
  expect(screen.getAllByText(/\d/)).toHaveLength(3);
  expect(getSubscribeEmoticonUrl).toHaveBeenCalledTimes(3);
});

const { setBlockUserSet, deleteBlockUserSet } = useChannelStore.getState();

function ban(viewerId: string) {
  const data = { action: true, viewerInfo: viewer(viewerId) };
  setBanList({ type: 'BLOCK_CHAT_MESSAGE', value: { data } });
}

it.each([
  { way: 'a ban', silence: ban, end: deleteBan },
  { way: 'a block', silence: setBlockUserSet, end: deleteBlockUserSet },
])('takes out all that a viewer has written before $way, but not their gifts', async ({ silence, end }) => {
  render(<BcChatList />);
  say('bob', 'early');
  say('mia', 'hello');
  give('bob', 77);
  await update();
  say('bob', 'just now');
  await act(() => silence('bob'));
  await act(() => end('bob'));
  say('bob', 'back again');
  await update();
  const shown = screen.getAllByText(/early|hello|77|just now|back again/);
  const texts = shown.map(({ textContent }) => textContent);
  expect(texts).toEqual(['mia  \u2068hello\u2069', '77', 'bob  \u2068back again\u2069']);
});

it('tells of a lost connection above the first row', async () => {
  render(<BcChatList />);
  await act(() => setIsNexusConnected(false));
  expect(screen.queryByText('Reconnecting chat...')).toBeNull();
  say('bob', 'first');
  say('bob', 'second');
  await update();
  const notice = screen.getByText('Reconnecting chat...');
  expect(notice.compareDocumentPosition(screen.getByText(/first/))).toBe(Node.DOCUMENT_POSITION_FOLLOWING);
});

it('lets messages in again after a list that was closed while scrolled up', () => {
  useChatScrollStore.getState().setIsScrollBottom(false);
  render(<BcChatList />);
  expect(useChatScrollStore.getState().isScrollBottom).toBe(true);
});
