import { useChannelStore } from '@/stores/useChannelStore';
import { createMutation } from './createMutation';
import { invalidate } from './invalidate';

/** For requests that block a channel. Once the server has agreed, every chat leaves out what the channel says. */
export const createBlockMutation = <Body extends { channelId: string }>(block: (body: Body) => Promise<unknown>) =>
  createMutation(
    async (body: Body) => {
      await block(body);
      useChannelStore.getState().setBlockUserSet(body.channelId);
    },
    { onSettled: invalidate('channel-block', 'block-channel-list') },
  );
