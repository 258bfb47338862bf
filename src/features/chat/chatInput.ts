/** What a screen needs to write into a chat, or below a video or a post: the row, its editor and its emoticons. */
export { EmoticonPanel } from './emoticons/EmoticonPanel';
export { EmoticonToggle } from './emoticons/EmoticonToggle';
export { ChatEmoticonInput } from './inputs/ChatEmoticonInput';
export {
  useEmoticonInput,
  useEmoticonInputGem,
  useEmoticonInputLive,
  useEmoticonInputVodComment,
} from './inputs/emoticonInputs';
export { InputRoomContext } from './inputs/InputRoomContext';
export { getInputPlaceholder } from './inputs/getInputPlaceholder';
export { isBlank } from './inputs/isBlank';
export { TextAreaWebview } from './inputs/TextAreaWebview';
export type { TextAreaWebviewProps } from './inputs/TextAreaWebview';
