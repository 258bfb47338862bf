/** The sheets that players open. */
export { BottomSheetVideoReport } from '@/components/sheets/BottomSheetVideoReport';
export { BottomSheetLiveChatRuleInfo } from '@/features/chat/room/BottomSheetLiveChatRuleInfo';
export { BottomSheetLiveChatSetting } from '@/features/chat/room/BottomSheetLiveChatSetting';
export { BottomSheetLiveSponsorRanking } from '@/features/chat/sponsors/BottomSheetLiveSponsorRanking';
export { BottomSheetComment } from '@/features/comments/sheets/BottomSheetComment';
export { BottomSheetDebugModal } from '@/features/live/sheets/BottomSheetDebugModal';
export { BottomSheetLiveQulitySetting } from '@/features/live/sheets/BottomSheetLiveQulitySetting';
export { BottomSheetLiveThreeDot } from '@/features/live/sheets/BottomSheetLiveThreeDot';
export { BottomSheetClipCreation } from '@/features/vod/clips/BottomSheetClipCreation';
export { BottomSheetVodQulitySetting } from '@/features/vod/sheets/BottomSheetVodQulitySetting';
export { BottomSheetVodSpeedSetting } from '@/features/vod/sheets/BottomSheetVodSpeedSetting';
export { BottomSheetVodThreeDot } from '@/features/vod/sheets/BottomSheetVodThreeDot';
