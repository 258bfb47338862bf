import { useChannelStore } from '@/stores/useChannelStore';
import { createMutation } from './createMutation';
import { invalidate } from './invalidate';

/** For requests that block a channel: from the answer on, nothing more of it is heard in any chat. */
export const createBlockMutation = <Body extends { channelId: string }>(block: (body: Body) => Promise<unknown>) =>
  createMutation(
    async (body: Body) => {
      await block(body);
      useChannelStore.getState().setBlockUserSet(body.channelId);
    },
    { onSettled: invalidate('channel-block', 'block-channel-list') },
  );
