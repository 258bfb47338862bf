/** The layout components, and the larger pieces of the features: players, their sheets, lists of a feature's own. */
export * from './layout';
export * from './studio';
export {
  BottomSheetClipCreation,
  BottomSheetComment,
  BottomSheetLiveChatRuleInfo,
  BottomSheetLiveChatSetting,
  BottomSheetLiveQulitySetting,
  BottomSheetLiveSponsorRanking,
  BottomSheetLiveThreeDot,
  BottomSheetVideoReport,
  BottomSheetVodQulitySetting,
  BottomSheetVodSpeedSetting,
  BottomSheetVodThreeDot,
} from './bottomSheets';
export { BottomSheetThumbCard } from '@/components/cards/menu/BottomSheetThumbCard';
export { NoResult } from '@/components/empty/NoResult';
export { ChannelMgtItem } from '@/features/channel/components/ChannelMgtItem';
export { ChannelMgtList } from '@/features/channel/components/ChannelMgtList';
export { ChannelProfileBox } from '@/features/channel/components/ChannelProfileBox';
export { PostGroup } from '@/features/channel/components/PostGroup';
export { PostGroupList } from '@/features/channel/components/PostGroupList';
export { PostManagementItem } from '@/features/channel/components/PostManagementItem';
export { PostManagementItemList } from '@/features/channel/components/PostManagementItemList';
export { PostThumbUpload } from '@/features/channel/components/PostThumbUpload';
export { ThumbCommonWidth } from '@/features/channel/components/ThumbCommonWidth';
export { ThumbCommonWidthGroup } from '@/features/channel/components/ThumbCommonWidthGroup';
export { NonContents } from '@/features/channel/NonContents';
export { ContentList } from '@/features/browse/components/ContentList';
export { BottomSheetLanguageTag } from '@/features/browse/sheets/BottomSheetLanguageTag';
export { BottomSheetSort } from '@/features/browse/sheets/BottomSheetSort';
export { AccountManagementGroup } from '@/features/account/components/AccountManagementGroup';
export { AccountMyChannelGroup } from '@/features/account/components/AccountMyChannelGroup';
export { ChannelManagementListItem } from '@/features/account/components/ChannelManagementListItem';
export { ChannelTransformAddChannel } from '@/features/account/components/ChannelTransformAddChannel';
export { ChannelTransformListItem } from '@/features/account/components/ChannelTransformListItem';
export { LoginHistoryListItem } from '@/features/account/components/LoginHistoryListItem';
export { WalletBox } from '@/features/account/components/WalletBox';
export { EmoteListGroup } from '@/features/chat/emoticons/EmoteListGroup';
export { MenuPopupChatGroup } from '@/features/chat/room/MenuPopupChatGroup';
export { ChatContents } from '@/features/live/components/ChatContents';
export { ChatRank } from '@/features/chat/sponsors/ChatRank';
export { LivePlayer } from '@/features/live/engines/LivePlayer';
export { ChannelProfile } from '@/features/player/components/ChannelProfile';
export { PlayerControls } from '@/features/player/PlayerControls';
export { PlayInfoSet } from '@/features/player/PlayInfoSet';
export { CommentScrollArea } from '@/features/comments/components/CommentScrollArea';
export { ReplyList } from '@/features/comments/components/ReplyList';
export { ReplyScrollArea } from '@/features/comments/components/ReplyScrollArea';
export { BottomModalCommentSetting } from '@/features/comments/sheets/BottomModalCommentSetting';
export { FullModeVideoSide } from '@/features/comments/sheets/FullModeVideoSide';
export { VodPlayer } from '@/features/vod/components/VodPlayer';
export { VodChatList } from '@/features/vod/replayChat/VodChatList';
