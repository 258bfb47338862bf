import { useEmoticonEditor } from './useEmoticonEditor';

/** UTF-16 units of one text as it is sent, emoticons with their whole token. The relay refuses longer ones. */
const MAX_TEXT_LENGTH = 200;
const MAX_COMMENT_LENGTH = 5000;

interface Options {
  channelId: string;
}

/** For the chat beside a live video, and in the studio. */
export const useEmoticonInputLive = ({ channelId }: Options) =>
  useEmoticonEditor({ channelId, maxLength: MAX_TEXT_LENGTH, iosDelay: 200 });

/** For the chat on a channel's screen. */
export const useEmoticonInput = ({ channelId }: Options) =>
  useEmoticonEditor({ channelId, maxLength: MAX_TEXT_LENGTH, iosDelay: 300 });

/** For comments and replies, under videos and posts. */
export const useEmoticonInputVodComment = ({ channelId }: Options) =>
  useEmoticonEditor({ channelId, maxLength: MAX_COMMENT_LENGTH, iosDelay: 200 });

/** For the message that goes with gems. */
export const useEmoticonInputGem = ({ channelId }: Options) =>
  useEmoticonEditor({ channelId, maxLength: MAX_TEXT_LENGTH, iosDelay: 300 });
