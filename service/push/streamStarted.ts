import type { PushMessage } from '@/platform/messaging/types';

export interface LiveChannel {
  channelId: string;
  nickname: string;
  title: string;
}

/** Tells that a channel went live; a press on it opens the channel's live view. */
export const streamStarted = ({ channelId, nickname, title }: LiveChannel): PushMessage => ({
  data: {
    code: '1',
    params: JSON.stringify({ channelName: nickname, broadTitle: title }),
    sender: channelId,
    receiver: '',
  },
});
