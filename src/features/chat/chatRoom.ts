/**
 * What the member sees of a channel's rules and people, and may do in its chat. A live view, a studio and a channel's
 * page each say by `ChatPlace` what differs there; the card of a chat user takes the actions of the place.
 */
export { BottomSheetChatForbiddenWord } from './moderation/BottomSheetChatForbiddenWord';
export { BottomSheetNoChatMember } from './moderation/BottomSheetNoChatMember';
export { ChahManagerFunction } from './room/ChahManagerFunction';
export { ChatUserCard } from './room/ChatUserCard';
export { ChatUserLine } from './room/ChatUserLine';
export { MenuPopupChatGroup } from './room/MenuPopupChatGroup';
export { useChatFreezing } from './room/useChatFreezing';
export { useChatRoom } from './room/useChatRoom';
export { useChatUserActions } from './room/useChatUserActions';
export { useIsModerator } from './room/useIsModerator';
