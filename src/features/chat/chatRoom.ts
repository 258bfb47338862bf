/** What the member sees of a channel's rules and people, and may do in its chat. */
export { BottomSheetLiveChatSetting } from './room/BottomSheetLiveChatSetting';
export { ChahManagerFunction } from './room/ChahManagerFunction';
export type { ChatRuleHandle } from './room/ChatRule';
export { ChatRule } from './room/ChatRule';
export type { ChatUserProfileHandle } from './room/ChatUserProfile';
export { ChatUserProfile } from './room/ChatUserProfile';
export { MenuPopupChatGroup } from './room/MenuPopupChatGroup';
export { useChatFreezing } from './room/useChatFreezing';
export { useInputStatusType } from './room/useInputStatusType';
export { useIsModerator } from './room/useIsModerator';
