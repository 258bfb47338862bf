import { useChannelStore } from '@/stores/useChannelStore';

/** For requests that block a channel: from the answer on, nothing more of it is heard in any chat. */
export const thenSilence =
  <Body extends { channelId: string }>(block: (body: Body) => Promise<unknown>) =>
  async (body: Body) => {
    await block(body);
    useChannelStore.getState().setBlockUserSet(body.channelId);
  };
