/** The live view's chat, for screens that show it without a stream. */
export { ChatContents } from './components/ChatContents';
