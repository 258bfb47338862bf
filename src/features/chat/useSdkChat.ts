/** For views that write into a chat which another view keeps open, or ask on which channel the relay reports. */
export { isChatOf, useSdkChat } from './connection/useSdkChat';
