import type { ChannelSwitchResult } from '@/api/records/account';
import { DeviceInfo } from '@/platform/device';
import { useVodVisibleStore } from '@/stores/useVodVisibleStore';
import { useSdkStore } from './useSdkStore';

/**
 * Tells the chat relay who the viewer is from now on. Until it has answered, the viewer has no manager's rights. A
 * failure is only logged, since it must not stop a sign-in or a sign-out.
 */
async function tellRelay(token = '', viewerId = '') {
  useSdkStore.getState().setIsManager(false);
  try {
    const clientId = await DeviceInfo.deviceId;
    await useSdkStore.getState().sdk?.channel.changeToken({ clientId, token, viewerId });
  } catch (error) {
    console.warn('chat relay: who is there', String(error));
  }
}

/** The chat goes on under the name of the member, or of the member's other channel. */
export function continueChatAs({ accessToken, channel }: Pick<ChannelSwitchResult, 'accessToken' | 'channel'>) {
  const isIn = useSdkStore.getState().sdk?.channel.isIn();
  if (isIn || useVodVisibleStore.getState().isVodVisible) void tellRelay(accessToken, channel?.channelId);
}

/** After a sign-out the chat goes on for a visitor, who can only read. */
export const continueChatAsVisitor = () => void tellRelay();
