/** The layout components, and the larger pieces of the features: players, their sheets, lists of a feature's own. */
export * from './layout';
export { BottomSheetVideoReport } from '@/components/player/BottomSheetVideoReport';
export { NonContents } from '@/features/channel/NonContents';
export { EmoteListGroup } from '@/features/chat/emoticons/EmoteListGroup';
export { BottomSheetLiveChatRuleInfo } from '@/features/chat/room/BottomSheetLiveChatRuleInfo';
export { BottomSheetLiveChatSetting } from '@/features/chat/room/BottomSheetLiveChatSetting';
export { MenuPopupChatGroup } from '@/features/chat/room/MenuPopupChatGroup';
export { ChatContents } from '@/features/live/components/ChatContents';
export { ChatRank } from '@/features/live/components/ChatRank';
export { LivePlayer } from '@/features/live/engines/LivePlayer';
export { BottomSheetLiveQulitySetting } from '@/features/live/sheets/BottomSheetLiveQulitySetting';
export { BottomSheetLiveSponsorRanking } from '@/features/live/sheets/BottomSheetLiveSponsorRanking';
export { BottomSheetLiveThreeDot } from '@/features/live/sheets/BottomSheetLiveThreeDot';
export { ChannelProfile } from '@/features/player/components/ChannelProfile';
export { PlayerControls } from '@/features/player/PlayerControls';
export { PlayInfoSet } from '@/features/player/PlayInfoSet';
