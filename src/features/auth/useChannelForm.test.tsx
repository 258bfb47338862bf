/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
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
