import { DeviceInfo } from '@/platform/device';
import type { RelayCredentials } from '../relay/protocol';
import { RelayRefusal } from '../relay/RelayRefusal';
import { chatBuffer } from '../state/chatBuffer';
import { useSdkStore } from '../useSdkStore';
import { presentMember } from './presentMember';

const BANNED = -2006;

const getChannel = () => useSdkStore.getState().sdk?.channel;
const isIn = () => getChannel()?.isIn() ?? false;

const { initializeState, setIsChannelIn } = useSdkStore.getState();

async function enter(channelId: string, isWanted: () => boolean): Promise<boolean> {
  const present = async (credentials: RelayCredentials) => {
    const channel = getChannel();
    if (!channel || !isWanted()) return;
    // A visitor who is in the chat already only changes the token, and so misses no message.
    await (channel.isIn() ? channel.changeToken(credentials) : channel.in(channelId, credentials));
  };
  const outcome = await presentMember(present);
  if (outcome === 'refused' && !isIn()) {
    await present({ clientId: await DeviceInfo.deviceId, token: '', viewerId: '' });
  }
  if (isIn() && isWanted()) {
    setIsChannelIn(true);
    getChannel()?.getViewerStats();
  }
  return outcome === 'accepted';
}

/** Enters and leaves a channel's chat. A member whose token the relay refuses enters as a visitor, who only reads. */
export const channelDoor = {
  isIn,

  enter: (channelId: string, isWanted: () => boolean): Promise<boolean> =>
    enter(channelId, isWanted).catch((error: unknown) => {
      console.warn('chat', String(error));
      return error instanceof RelayRefusal && error.result === BANNED;
    }),

  /** Also forgets what the relay has told of this channel, since it must not show in the next one. */
  async leave() {
    setIsChannelIn(false);
    chatBuffer.clear();
    initializeState();
    await getChannel()?.out();
  },
};
