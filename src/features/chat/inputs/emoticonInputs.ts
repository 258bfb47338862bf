import { MAX_CHAT } from '../state/limits';
import { useEmoticonEditor } from './useEmoticonEditor';

const MAX_COMMENT_LENGTH = 5000;

interface Options {
  channelId: string;
}

/** For the chat beside a live video, and in the studio. */
export const useEmoticonInputLive = ({ channelId }: Options) =>
  useEmoticonEditor({ channelId, maxLength: MAX_CHAT, iosDelay: 200 });

/** For the chat on a channel's screen. */
export const useEmoticonInput = ({ channelId }: Options) =>
  useEmoticonEditor({ channelId, maxLength: MAX_CHAT, iosDelay: 300 });

/** For comments and replies, under videos and posts. */
export const useEmoticonInputVodComment = ({ channelId }: Options) =>
  useEmoticonEditor({ channelId, maxLength: MAX_COMMENT_LENGTH, iosDelay: 200 });

/** For the message that goes with gems. */
export const useEmoticonInputGem = ({ channelId }: Options) =>
  useEmoticonEditor({ channelId, maxLength: MAX_CHAT, iosDelay: 300 });
