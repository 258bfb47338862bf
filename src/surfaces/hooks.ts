/** What screens of all features do alike, and the hooks behind the My tab, channels, videos and social sign-in. */
export { generateID } from '@/hooks/generateID';
export { useAppState } from '@/hooks/useAppState';
export { useBlockedChannels } from '@/hooks/useBlockedChannels';
export { useCheckNetwork } from '@/hooks/useCheckNetwork';
export { useConvertToTimestamp } from '@/hooks/useConvertToTimestamp';
export { DEFAULT_COUNTDOWN_SECONDS, RESEND_TIME, useCountDown } from '@/hooks/useCountDown';
export { useFocus } from '@/hooks/useFocus';
export { emptyField, useForm } from '@/hooks/useForm';
export { useHasStarted } from '@/hooks/useHasStarted';
export { useImagePicker } from '@/hooks/useImagePicker';
export { useInput } from '@/hooks/useInput';
export { useInterval } from '@/hooks/useInterval';
export { useIsBrowserCramped, useIsCramped } from '@/hooks/useIsCramped';
export { useIsInFront } from '@/hooks/useIsInFront';
export { useIsOne } from '@/hooks/useIsOne';
export { useIsThere } from '@/hooks/useIsThere';
export { useKeyboard } from '@/hooks/useKeyboard';
export { useLateHandle } from '@/hooks/useLateHandle';
export { useLater } from '@/hooks/useLater';
export { askBeforeLeaving, useLeaveQuestion } from '@/hooks/useLeaveQuestion';
export { useMeasuredHeight } from '@/hooks/useMeasuredHeight';
export { useMount } from '@/hooks/useMount';
export { useOneAtATime } from '@/hooks/useOneAtATime';
export { usePageLogger } from '@/hooks/usePageLogger';
export { INIT_CALL_PERMISSIONS, isGranted, usePermissions } from '@/hooks/usePermissions';
export { useScreenFocus } from '@/hooks/useScreenFocus';
export { useSearchInput } from '@/hooks/useSearchInput';
export { useStableHandlers } from '@/hooks/useStableHandlers';
export { tagSplit, useTagInput } from '@/hooks/useTagInput';
export { useUId } from '@/hooks/useUId';
export { useUnMount } from '@/hooks/useUnMount';
export { useAllCategories } from '@/hooks/categories/useAllCategories';
export { useGetCategoryCode } from '@/hooks/categories/useGetCategoryCode';
export { useCheckThemeType } from '@/hooks/device/useCheckThemeType';
export { useFoldReports } from '@/hooks/device/useFoldReports';
export { useFoldableState } from '@/hooks/device/useFoldableState';
export { useLayoutWidth } from '@/hooks/device/useLayoutWidth';
export { useOrienationScreen } from '@/hooks/device/useOrienationScreen';
export { useScreenModeCheck } from '@/hooks/device/useScreenModeCheck';
export { useCollapsibleHeader } from '@/hooks/lists/useCollapsibleHeader';
export { useCollapsibleHeaderTab } from '@/hooks/lists/useCollapsibleHeaderTab';
export { useContentStyle, useHeaderStyle } from '@/hooks/lists/useHeaderStyle';
export { useMovementFlag } from '@/hooks/lists/useMovementFlag';
export { useNextPage } from '@/hooks/lists/useNextPage';
export { useRefresh } from '@/hooks/lists/useRefresh';
export { useTopDown } from '@/hooks/lists/useTopDown';
export { useVideoPreview } from '@/hooks/lists/useVideoPreview';
export { useLanguageCode } from '@/hooks/locale/useLanguageCode';
export { useRegionCode } from '@/hooks/locale/useRegionCode';
export { useFcm } from '@/hooks/push/useFcm';
export { SCRIPT_VERSION_KEY, useScriptUpdateSync } from '@/hooks/scriptUpdate/useScriptUpdateSync';
export { useBottomTabNavigation } from '@/navigation/useBottomTabNavigation';
export { useCheckLogin } from '@/navigation/useCheckLogin';
export { useDeepLink } from '@/navigation/useDeepLink';
export { useNavigationClose } from '@/navigation/useNavigationClose';
export { useNavigationEvent } from '@/navigation/useNavigationEvent';
export { useStackNavigation } from '@/navigation/useStackNavigation';
export { useVideoViewEvent } from '@/navigation/useVideoViewEvent';
export { VideoViewAction } from '@/navigation/VideoViewEventEmitter';
export { useInsets } from '@/stores/useDeviceStyleStore';
export { useChangeLang } from '@/i18n/useChangeLang';
export { useTheme } from '@/design/useTheme';
export { useBottomSheetThumbCard } from '@/components/cards/menu/useBottomSheetThumbCard';
export { useBottomSheetVideoReport } from '@/components/cards/menu/useBottomSheetVideoReport';
export { useAccountLeaveCheck } from '@/features/account/hooks/useAccountLeaveCheck';
export { useAccountLeaveGuide } from '@/features/account/hooks/useAccountLeaveGuide';
export { useAccountLeaveReason } from '@/features/account/hooks/useAccountLeaveReason';
export { useChangeChannel } from '@/features/account/hooks/useChangeChannel';
export { useChangeEmail } from '@/features/account/hooks/useChangeEmail';
export { useChangePassword } from '@/features/account/hooks/useChangePassword';
export { useChannelCreate } from '@/features/account/hooks/useChannelCreate';
export { useChannelDelete } from '@/features/account/hooks/useChannelDelete';
export { useChannelManagement } from '@/features/account/hooks/useChannelManagement';
export { useEditProfile } from '@/features/account/hooks/useEditProfile';
export { useLoginHistory } from '@/features/account/hooks/useLoginHistory';
export { usePushSetting } from '@/features/account/hooks/usePushSetting';
export { useRadio } from '@/features/account/hooks/useRadio';
export { useAuthCheck } from '@/features/auth/useAuthCheck';
export { useLogout } from '@/features/auth/useLogout';
export { usePasswordCheck } from '@/features/auth/usePasswordCheck';
export {
  useAppleAuth,
  useFacebookAuth,
  useGoogleAuth,
  useLineAuth,
  useSocialAuth,
  useTwitterAuth,
  useZavazirUVAuth,
} from '@/features/auth/useSocialAuth';
export {
  useAppleAuthCheck,
  useFacebookAuthCheck,
  useGoogleAuthCheck,
  useSocialAuthCheck,
} from '@/features/auth/useSocialAuthCheck';
export { useBroadcastEditInfo } from '@/features/broadcast/settings/useBroadcastEditInfo';
export { useBottomSheetLanguageTag } from '@/features/browse/sheets/useBottomSheetLanguageTag';
export { useBottomSheetSort } from '@/features/browse/sheets/useBottomSheetSort';
export { useBottomSheetChannelCommentReport } from '@/features/channel/hooks/useBottomSheetChannelCommentReport';
export { useBottomSheetChannelReport } from '@/features/channel/hooks/useBottomSheetChannelReport';
export { useChannelBillingInfo } from '@/features/channel/hooks/useChannelBillingInfo';
export { useChannelChat } from '@/features/channel/hooks/useChannelChat';
export { useChannelCommunity } from '@/features/channel/hooks/useChannelCommunity';
export { useChannelHome } from '@/features/channel/hooks/useChannelHome';
export { useChannelIntro } from '@/features/channel/hooks/useChannelIntro';
export { useChannelVideo } from '@/features/channel/hooks/useChannelVideo';
export { usePostEdit } from '@/features/channel/hooks/usePostEdit';
export { usePostManagement } from '@/features/channel/hooks/usePostManagement';
export { useSocialLink } from '@/features/channel/hooks/useSocialLink';
export { useVodCommentAndChat } from '@/features/comments/hooks/useVodCommentAndChat';
export { useVodViewControls } from '@/features/vod/useVodViewControls';
export { useInputClipSection } from '@/features/vod/clips/useInputClipSection';
export { useInputSearchCategory } from '@/features/vod/clips/useInputSearchCategory';
export { useInputTitle } from '@/features/vod/clips/useInputTitle';
export { useVodBillingInfo } from '@/features/vod/hooks/useVodBillingInfo';
export { useVodControls } from '@/features/vod/hooks/useVodControls';
export { useVodInfo } from '@/features/vod/hooks/useVodInfo';
export { useVodOpenLoginModalControls } from '@/features/vod/hooks/useVodOpenLoginModalControls';
