/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { noteGift } from '@service/world/items';
import { service, signIn } from '@/api/testService';
import { usePostGiftGemMutation } from './usePostGiftGemMutation';

const client = new QueryClient({ defaultOptions: { mutations: { gcTime: 0 } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

it('never gives again what a slow server has given since, also after another gift', async () => {
  const path = '/item/gem/gift-gem';
  await signIn('tom');
  service.control.setGems({ email: 'tom@kivo.test', gems: 100 });
  const { result } = renderHook(() => usePostGiftGemMutation(), { wrapper });
  const give = (gemCount: number) =>
    act(() => result.current.mutateAsync({ toChannelId: 'cleo', gemCount, message: '' }).catch(String));

  const send = fetch;
  const line = jest.spyOn(globalThis, 'fetch').mockImplementation((address, init) =>
    String(address).endsWith(path) ? Promise.reject(new TypeError('Lost')) : send(address, init),
  );
  expect(await give(10)).toContain('Lost');
  line.mockRestore();
  noteGift(service.world, { from: 'tom', to: 'cleo', gems: 10, message: '' });
  await give(50);
  await give(10);
  expect(service.control.requests({ path }).map(({ body }) => body)).toMatchObject([{ gemCount: 50 }]);
});
