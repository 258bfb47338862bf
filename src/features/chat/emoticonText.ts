/** Texts with emoticons, for whoever shows them outside a chat. */
export { cutAroundEmoticons } from './emoticons/emoticonText';
export { getLineStyle, MessageBody, PICTURE_LINE_HEIGHT } from './rows/MessageBody';
