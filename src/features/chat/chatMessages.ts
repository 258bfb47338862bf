/** Messages as the chat shows them, for the studio's lists of what somebody has said. */
export { BcChatUserMsg } from './rows/BcChatUserMsg';
export { getChatMessageType } from './state/getChatMessageType';
export { toMessageText } from './state/toMessageText';
