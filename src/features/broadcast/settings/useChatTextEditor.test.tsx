/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { service, signIn } from '@/api/testService';
import { useChatTextEditor } from './useChatTextEditor';

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const openStudio = () => renderHook(() => useChatTextEditor('notice').editor, { wrapper });

it('sends no notice while one from an earlier visit to the studio is on its way, which could replace it', async () => {
  await signIn('ann');
  service.control.slow({ path: '/channel/chat/rule', method: 'PATCH', milliseconds: 300 });
  const left = openStudio();
  act(() => left.result.current.onChangeText('Back at nine'));
  act(() => left.result.current.onSave());
  left.unmount();
  const { result } = openStudio();
  expect(result.current.isSaving).toBe(true);
  await waitFor(() => expect(result.current).toMatchObject({ isSaving: false, textValue: 'Back at nine' }));
});
