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
    // Who reads as a visitor misses nothing by becoming a member.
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

/** Leads into the chats of the channels: as the member, or to read alone while the relay doubts who that is. */
export const channelDoor = {
  isIn,

  enter: (channelId: string, isWanted: () => boolean): Promise<boolean> =>
    enter(channelId, isWanted).catch((error: unknown) => {
      console.warn('chat', String(error));
      return error instanceof RelayRefusal && error.result === BANNED;
    }),

  /** Nothing that is known of this channel may hold for the next. */
  async leave() {
    setIsChannelIn(false);
    chatBuffer.clear();
    initializeState();
    await getChannel()?.out();
  },
};
