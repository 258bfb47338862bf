/** Messages as the chat shows them, for the studio's own lists and sheets. */
export { BcChatUserMsg } from './rows/BcChatUserMsg';
export { PinnedMessage } from './rows/PinnedMessage';
export { getChatMessageType } from './state/getChatMessageType';
export { toMessageText } from './state/toMessageText';
