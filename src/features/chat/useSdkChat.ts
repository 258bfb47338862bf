/** For a view that writes into a chat which another one keeps open, or asks of whom the relay tells. */
export { isChatOf, useSdkChat } from './connection/useSdkChat';
