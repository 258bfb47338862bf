import { renderHook } from '@testing-library/react';
import { useSdkStore } from '../useSdkStore';
import type { ChatBufferEntry } from './chatItem';
import { useChatBuffer } from './useChatBuffer';
import { useChatBufferStore } from './useChatBufferStore';
import { useChatScrollStore } from './useChatScrollStore';

const toEntry = (code: string, chatMessage = code): ChatBufferEntry => {
  const viewerInfo = { viewerId: 'ann', chatNickname: 'Ann', level: 0 };
  const data = { id: 1, chatType: 0, logIdentity: code, chatMessage, viewerInfo } as const;
  return { type: 'CHAT_MESSAGE', value: { type: 'CHAT_MESSAGE', result: 0, data }, code, timestamp: Date.now() };
};

const add = (code: string, chatMessage?: string) =>
  useChatBufferStore.getState().addToBuffer(toEntry(code, chatMessage));

const shown = () => useSdkStore.getState().chatList.map((item) => 'chatMessage' in item && item.chatMessage);

let view: ReturnType<typeof renderHook>;
beforeEach(() => {
  jest.useFakeTimers();
  view = renderHook(() => useChatBuffer());
});
afterEach(() => {
  view.unmount();
  jest.useRealTimers();
});

it('brings 250 messages in 2 s in at most 5 changes, and ends with the last 100', () => {
  const listener = jest.fn();
  const stop = useSdkStore.subscribe(listener);
  for (let count = 1; count <= 250; count += 1) {
    add(`${count}`);
    jest.advanceTimersByTime(8);
  }
  jest.advanceTimersByTime(500);
  stop();
  expect(listener.mock.calls.length).toBeLessThanOrEqual(5);
  expect(shown()).toEqual(Array.from({ length: 100 }, (_, index) => `${index + 151}`));
  expect(new Set(useSdkStore.getState().chatList.map(({ key }) => key)).size).toBe(100);
});

it('shows a repeated message once, at its first place and in its last form', () => {
  add('a', 'first');
  add('a', 'same moment');
  add('b');
  jest.advanceTimersByTime(1);
  add('a', 'last');
  jest.advanceTimersByTime(500);
  expect(shown()).toEqual(['last', 'b']);
});

it('leaves out what cannot be read, and takes a message without an author or a text', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const broken = (code: string, data: object) =>
    useChatBufferStore.getState().addToBuffer({ ...toEntry(code), value: { data } } as ChatBufferEntry);
  add('a');
  broken('b', { chatMessage: 7 });
  broken('c', {});
  add('d');
  jest.advanceTimersByTime(500);
  expect(shown()).toEqual(['a', '', 'd']);
  expect(useSdkStore.getState().chatList[1]).toMatchObject({ viewerInfo: { viewerId: '' }, viewerLevel: null });
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

it('drops what arrives while the reader has scrolled up, but never leaves an emptied list empty', () => {
  add('a');
  jest.advanceTimersByTime(500);
  useChatScrollStore.getState().setIsScrollBottom(false);
  add('b');
  jest.advanceTimersByTime(500);
  expect(shown()).toEqual(['a']);

  useSdkStore.getState().resetChatList();
  add('c');
  jest.advanceTimersByTime(500);
  add('d');
  jest.advanceTimersByTime(500);
  expect(shown()).toEqual(['c', 'd']);
});
