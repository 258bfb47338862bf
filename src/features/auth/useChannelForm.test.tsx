/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import '@/api/testService';
import { useChannelForm } from './useChannelForm';

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

it('asks for no names that the channel may have itself, since no answer came when it was made', async () => {
  const { result } = renderHook(useChannelForm, { wrapper });
  act(() => result.current.onChannelChange('tom'));
  act(() => result.current.refuseChannel(new Error('Lost')));
  act(() => result.current.onNicknameChange('Tommy'));
  expect(await result.current.canMakeChannel()).toBe(true);
});

it('goes on to the nickname with an id that the server neither refuses nor takes', async () => {
  const { result } = renderHook(useChannelForm, { wrapper });
  const check = () => act(async () => expect(await result.current.canMakeChannel()).toBe(false));
  const answers = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ isValid: false }));
  act(() => result.current.onChannelChange('tomtwo'));
  await check();
  expect(result.current.isNicknameField).toBe(true);
  act(() => result.current.onNicknameChange('Tommy'));
  await check();
  expect(result.current.isDisableNextButton).toBe(false);
  answers.mockRestore();
});

it('tells that somebody else has the nickname', async () => {
  const { result } = renderHook(useChannelForm, { wrapper });
  const check = () => act(async () => expect(await result.current.canMakeChannel()).toBe(false));
  act(() => result.current.onChannelChange('tomtwo'));
  await check();
  act(() => result.current.onNicknameChange('Ann'));
  await check();
  expect(result.current.nicknameHelperList[0]).toEqual({ text: 'This nickname is already in use.', status: 'error' });
});
