/** The chat beneath a stream, for the places that show it without one. */
export { ChatContents } from './components/ChatContents';
