/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { DEMO_PASSWORD } from '@service/world/seed/members';
import { usePostChannel, usePostSwitchChannel } from '@/api/queries/ownChannels';
import type { ApiFailure } from '@/api/records/errors';
import { service, signIn } from '@/api/testService';
import { useDeleteMeMutation, usePutPassword, useSaveEmail } from './memberQueries';

const { control, world } = service;
const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

interface Write {
  mutateAsync: (variables: never) => Promise<unknown>;
}

const send = async (useWrite: () => Write, variables?: unknown) => {
  const { result } = renderHook(useWrite, { wrapper });
  let outcome: unknown;
  await act(async () => {
    outcome = await result.current.mutateAsync(variables as never).catch((failure: ApiFailure) => failure);
  });
  return outcome;
};

const proveAddress = (email: string) => {
  const claim = { purpose: 'change', email, clientId: control.requests().at(-1)!.headers['client-id']! } as const;
  world.codes.send(claim);
  world.codes.check(claim, world.codes.outbox.at(-1)!.code);
};

const newPassword = { currentPassword: DEMO_PASSWORD, changePassword: 'Fedcba1!' };
const consent = { isTermsTerminationAccepted: true, unRegisterReason: { code: 1 } };

const writes: [
  name: string,
  member: string,
  method: string,
  path: string,
  useWrite: () => Write,
  variables?: unknown,
][] = [
  ['a switch', 'ann', 'POST', '/member/channel/switch', usePostSwitchChannel, 'annsings'],
  ['a creation', 'tom', 'POST', '/member/channel', usePostChannel, { channelId: 'tomtwo', nickname: 'Tom_Two' }],
  ['a new address', 'cleo', 'PATCH', '/member/me', useSaveEmail, 'clio@kivo.test'],
  ['a new password', 'bob', 'PUT', '/member/password', usePutPassword, newPassword],
  ['a withdrawal', 'otto', 'DELETE', '/member/me', useDeleteMeMutation, consent],
];

it.each(writes)(
  'knows whether %s was done, when no answer came',
  async (_, member, method, path, useWrite, variables) => {
    await signIn(member);
    if (useWrite === useSaveEmail) proveAddress(String(variables));
    const lost = jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Lost'));
    const failure = await send(useWrite, variables);
    lost.mockRestore();
    expect(failure).toBeInstanceOf(Error);
    expect(failure).not.toHaveProperty('code');

    control.loseAnswer({ method, path });
    expect(await send(useWrite, variables)).not.toBeInstanceOf(Error);
  },
  30_000,
);

it.each<(typeof writes)[number]>([
  ['a creation', 'dex', 'POST', '/member/channel', usePostChannel, { channelId: 'dextwo', nickname: 'Dex_Two' }],
  ['a new address', 'hana', 'PATCH', '/member/me', useSaveEmail, 'hannah@kivo.test'],
  ['a new password', 'vera', 'PUT', '/member/password', usePutPassword, newPassword],
])(
  'takes %s for done that a slow server did after it had said no',
  async (_, member, method, path, useWrite, variables) => {
    await signIn(member);
    if (useWrite === useSaveEmail) proveAddress(String(variables));
    const lost = jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Lost'));
    expect(await send(useWrite, variables)).toBeInstanceOf(Error);
    const [address, request] = lost.mock.calls[0]!;
    lost.mockRestore();
    expect(await fetch(address, { ...request, signal: null })).toMatchObject({ status: 200 });
    expect(await send(useWrite, variables)).not.toBeInstanceOf(Error);
  },
  30_000,
);
