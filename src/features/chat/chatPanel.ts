/** What a screen with a chat is made of, but for the input. */
export { BcChatList } from './list/BcChatList';
export { ChannelChatList } from './list/ChannelChatList';
export { FollowingArea } from './list/FollowingArea';
export { FollowingList } from './list/FollowingList';
export { LiveHeaderTop } from './list/LiveHeaderTop';
export { MenuPopupChatAnnouncement } from './list/MenuPopupChatAnnouncement';
export type { ChatUserProfileTarget } from './rows/BcChatUserMsg';
