/** For a view that writes into a chat which another one keeps open. */
export { useSdkChat } from './connection/useSdkChat';
