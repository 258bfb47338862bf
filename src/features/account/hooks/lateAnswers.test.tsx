/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { getFreshToken } from '@/api/http/getFreshToken';
import { usePostSwitchChannel } from '@/api/queries/ownChannels';
import { expireToken, service, signIn } from '@/api/testService';
import { endSession } from '@/stores/session';
import { getRefreshToken } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { updateCurrentChannel } from './updateCurrentChannel';

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

const renewToken = () => expireToken().then(getFreshToken);

it.each([
  ['signs nobody in again who has signed out', endSession, false],
  ['takes a renewed token for no sign-out', renewToken, true],
])('the answer to a channel switch %s', async (_, meet, isHeard) => {
  await signIn('ann');
  const told = jest.fn();
  const { result } = renderHook(
    () =>
      usePostSwitchChannel({
        onSuccess: (answer) => updateCurrentChannel(client, answer).then(told),
        onError: told,
      }),
    { wrapper },
  );
  const sent = jest.spyOn(globalThis, 'fetch');
  service.control.slow({ path: '/member/channel/switch', milliseconds: 300 });
  act(() => result.current.mutate('annsings'));
  await waitFor(() => expect(sent).toHaveBeenCalled());
  sent.mockRestore();
  await meet();
  await waitFor(() => expect(client.isMutating()).toBe(0));
  expect(told).toHaveBeenCalledTimes(isHeard ? 1 : 0);
  expect(useUserStore.getState().channel?.channelId).toBe(isHeard ? 'annsings' : undefined);
  expect(Boolean(await getRefreshToken())).toBe(isHeard);
});
