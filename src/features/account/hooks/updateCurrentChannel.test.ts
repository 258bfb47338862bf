import { QueryClient } from '@tanstack/react-query';
import type { ChannelSwitchResult } from '@/api/records/account';
import { endSession, onChannelSwitch } from '@/stores/session';
import { useUserStore } from '@/stores/useUserStore';
import { updateCurrentChannel } from './updateCurrentChannel';

const result = {
  accessToken: 'access',
  refreshToken: 'refresh',
  userInfo: { userNumber: 7 },
  channel: { channelId: 'second' },
} as ChannelSwitchResult;

it('leaves a member signed out who signs out while the new channel is being applied', async () => {
  const announced = jest.fn();
  onChannelSwitch(announced);
  const client = new QueryClient();
  const fetching = jest.spyOn(client, 'invalidateQueries');

  await updateCurrentChannel(client, result);
  expect(useUserStore.getState().channel?.channelId).toBe('second');
  expect(announced).toHaveBeenCalledTimes(1);

  fetching.mockImplementation(endSession);
  await expect(updateCurrentChannel(client, result)).rejects.toThrow();
  expect(useUserStore.getState()).toMatchObject({ userInfo: undefined, channel: undefined });
  expect(announced).toHaveBeenCalledTimes(1);
});
