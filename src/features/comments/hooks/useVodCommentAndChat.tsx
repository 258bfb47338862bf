import type { ComponentType } from 'react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useShallow } from 'zustand/react/shallow';
import { useToast } from '@/design/toast/useToast';
import { useSubscribeEmoticon } from '@/features/chat/useSubscribeEmoticon';
import { useBlockedChannels } from '@/hooks/useBlockedChannels';
import { useLater } from '@/hooks/useLater';
import { useLeaveQuestion } from '@/hooks/useLeaveQuestion';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { DirectRoutes } from '@/navigation/routes';
import { useIsSignedIn } from '@/stores/useUserStore';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodMediaStore } from '@/stores/useVodMediaStore';
import { BottomSheetComment } from '../sheets/BottomSheetComment';
import type { DragSheetHandle } from '../sheets/DragSheet';
import { FullModeVideoSide } from '../sheets/FullModeVideoSide';
import type { CommentListKind } from '../state/Comment';
import { useCommentActions } from './useCommentActions';
import { useCommentInput } from './useCommentInput';
import { getNewestIdx } from './useCommentPages';
import { useCommentView } from './useCommentView';
import { usePreviewComment } from './usePreviewComment';
import type { ReplayChatUser } from './useReplayChatUser';
import { useReplayChatUser } from './useReplayChatUser';
import type { VideoCommentSort } from './useVideoComments';
import { useVideoCommentRequests, useVideoComments, useVideoReplies } from './useVideoComments';
import { leaveFor, onCheckLoginUser, useVideoLogin } from './useVideoLogin';

/** The sheet has come to rest by then. */
const SHEET_TIME = 300;

const { updateVodInfo } = useVodInfoStore.getState();
const { setIsViewChat } = useVodMediaStore.getState();

interface Options {
  isLandscapeRight: boolean;
  /** The member may use the emoticons of the video's channel. */
  isSubscribed: boolean;
  /** The replayed chat. It is mounted while it is looked at, and starts where the video is. */
  VodChatList?: ComponentType<{ handleChatUserProfileModal: (target: ReplayChatUser) => void }>;
}

/**
 * The comments of the video being watched and the people in its replayed chat. The screen of the video calls it once and
 * places what the `render…` functions draw.
 */
export function useVodCommentAndChat({ isLandscapeRight, isSubscribed, VodChatList }: Options) {
  const { vodNo, channelId, exposureType, inputStatusType } = useVodInfoStore(
    useShallow(({ vodNo, channelId, chatAndCommentExposureType: exposureType, inputStatusType }) => ({
      vodNo,
      channelId,
      exposureType,
      inputStatusType,
    })),
  );
  const { isFullScreen, isViewChat } = useVodMediaStore(
    useShallow(({ isFullScreen, isViewChat }) => ({ isFullScreen, isViewChat })),
  );
  const { t } = useTranslation();
  const { addToast } = useToast();
  const isSignedIn = useIsSignedIn();
  const [commentSort, setCommentSort] = useState<VideoCommentSort>('createDate-desc');
  const [communityPreviewBoxType, setCommunityPreviewBoxType] = useState<'comment' | 'chat'>('comment');
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isOpenVodCommentBottomSheet, setIsOpenVodCommentBottomSheet] = useState(false);
  const sheet = useRef<DragSheetHandle>(null);
  const later = useLater();

  const { getSubscribeEmoticonUrl } = useSubscribeEmoticon({ channelId });
  const blocked = useBlockedChannels();
  const comments = useVideoComments(commentSort, blocked);
  const view = useCommentView(comments.comments);
  const { listype, selectReplyComment } = view;
  const replies = useVideoReplies(selectReplyComment, blocked);
  const { firstComment, forget } = usePreviewComment(comments, blocked);
  const { requests, postComment, postReply } = useVideoCommentRequests(getNewestIdx(comments, replies));

  const checkLogin = useVideoLogin(() => {
    actions.closeSetting();
    chatUser.closeCard();
  });
  const actions = useCommentActions({
    channelId,
    comments: comments.comments,
    requests,
    checkLogin,
    onReportFailure: ({ code }) =>
      addToast({
        message: t(code === 'CHA30049' ? 'vod.vodCommentReportAlreadyToastMsg' : 'vod.vodReportErrorToastMsg'),
      }),
    onPin: () => view.showFirst('comment', 'reply'),
    onRemove(comment) {
      view.forget(comment);
      forget(comment);
    },
  });
  const chatUser = useReplayChatUser({ channelId, checkLogin });

  const input = useCommentInput({
    channelId,
    isSubscribed,
    isSignedIn: inputStatusType !== 'login',
    contentIdx: vodNo,
    view,
    loginPlaceholder: 'common.commentInputLoginPlaceholder',
    onPress: () => void onCheckLoginUser(),
    postComment,
    postReply,
  });
  const { existTextValue, handleKeyboradDismiss } = input;

  // In full screen the panel takes the place of the sheet, which comes back closed.
  const changePlace = useEffectEvent(() => {
    setIsSheetOpen(false);
    setIsOpenVodCommentBottomSheet(false);
  });
  useEffect(() => changePlace(), [isFullScreen]);

  useEffect(() => updateVodInfo('inputStatusType', isSignedIn ? 'default' : 'login'), [isSignedIn]);

  const leaving = useLeaveQuestion(existTextValue, () =>
    actions.ask('CANCEL_CONFIRM', () => {
      handleKeyboradDismiss();
      input.onChatInputClear();
      sheet.current?.close();
      setIsViewChat(false);
      leaving.goOn();
    }),
  );

  const handlers = useStableHandlers({
    onChangeListType(type: CommentListKind) {
      view.setListype(type);
      setCommunityPreviewBoxType(type);
    },
    onSortComment(sort: VideoCommentSort) {
      setCommentSort(sort);
      view.showFirst('comment');
    },
    onOpenBottomSheet(isOpen: boolean) {
      view.scrollToTop(false);
      setIsSheetOpen(isOpen);
      later(() => setIsOpenVodCommentBottomSheet(isOpen), SHEET_TIME);
    },
    handleBottomSheetComment: () => sheet.current?.expand(),
    handleCloseBottomSheetComment: () => sheet.current?.close(),
    handleBackButton: () => view.setListype('comment'),
    handleCancelCommentConfirm: leaving.ask,
    handleChannelInfoPress: (channelId: string, channelProfile: string, channelNickname: string) =>
      void leaveFor({
        action: 'push',
        navigateName: DirectRoutes.CHANNEL_DETAIL,
        params: { channelId, channelProfile, channelNickname },
      }),
    /** One step for the back key: replies, unsent text, then the comments themselves. False when none are open. */
    stepBack() {
      if (isFullScreen ? !isViewChat : !isSheetOpen) return false;
      if (listype === 'reply') handlers.handleBackButton();
      else if (existTextValue) handlers.handleCancelCommentConfirm();
      else if (isFullScreen) setIsViewChat(false);
      else sheet.current?.close();
      return true;
    },
  });

  const lists = {
    listype,
    commentCount: comments.totalCnt,
    vodCommentList: actions.withLikes(comments.comments),
    isFetchCommentLoading: comments.isLoading,
    isCommentLost: comments.isLost,
    onVodCommentListFetch: comments.fetchNextPage,
    vodReplyList: actions.withLikes(replies.comments),
    isFetchReplyLoading: replies.isLoading,
    isReplyLost: replies.isLost,
    onVodReplyListFetch: replies.fetchNextPage,
    selectReplyComment: selectReplyComment && actions.withLike(selectReplyComment),
    commentFlatlistRef: view.commentFlatlistRef,
    replyFlatlistRef: view.replyFlatlistRef,
    exposureType,
    getSubscribeEmoticonUrl,
    existTextValue,
    isChangeButton: Boolean(VodChatList),
    onChangeListType: handlers.onChangeListType,
    onClickBackButton: handlers.handleBackButton,
    onClickCancelCommentConfirm: handlers.handleCancelCommentConfirm,
    onClickReplyButton: view.openReplies,
    onClickReplyMoreButton: view.openReplies,
    onClickCommentOptionButton: actions.onClickOptionButton,
    onClickReplyOptionButton: actions.onClickOptionButton,
    onClickCommentLikeButton: actions.onClickLikeButton,
    onClickReplyLikeButton: actions.onClickLikeButton,
    onClickChannelInfoPress: handlers.handleChannelInfoPress,
    handleDismissKeyboard: handleKeyboradDismiss,
    ChatEmoticonInputComponent: input.ChatEmoticonInputComponent,
    KeyboardArea: input.KeyboardArea,
  };
  const chat = VodChatList && <VodChatList handleChatUserProfileModal={chatUser.handleVodChatUserProfileModal} />;

  return {
    ...handlers,
    communityPreviewBoxType,
    firstComment,
    isCommentLost: comments.isLost,
    getSubscribeEmoticonUrl,
    isSheetOpen,
    isOpenVodCommentBottomSheet,
    // A panel that was closed under an unsent text opens with it.
    existTextValue: existTextValue && isViewChat,
    inputStatusType,
    isEmoticonKeyboard: input.isEmoticonKeyboard,
    onChatTouch: input.onChatTouch,
    handleKeyboradDismiss,
    renderBottomSheetComment: () => (
      <BottomSheetComment
        {...lists}
        ref={sheet}
        contentIdx={vodNo}
        commentSort={commentSort}
        onSortComment={handlers.onSortComment}
        onOpenBottomSheet={handlers.onOpenBottomSheet}
        chat={isSheetOpen && chat}
      />
    ),
    renderFullModeVideoSide: () => (
      <FullModeVideoSide {...lists} isLandscapeRight={isLandscapeRight} chat={isViewChat && chat} />
    ),
    renderBottomModalCommentSetting: actions.renderBottomModalCommentSetting,
    renderBottomModalVodChatUserProfile: chatUser.renderBottomModalVodChatUserProfile,
    renderCommentAlert: actions.renderCommentAlert,
    renderChatAlert: chatUser.renderChatAlert,
  };
}
