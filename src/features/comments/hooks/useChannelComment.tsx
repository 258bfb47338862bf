import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetChannelInfoQuery } from '@/api/queries/channels';
import { toFailureText } from '@/api/toFailureText';
import { useToast } from '@/design/toast/useToast';
import { useSubscribeEmoticon } from '@/features/chat/useSubscribeEmoticon';
import { useBlockedChannels } from '@/hooks/useBlockedChannels';
import { useMount } from '@/hooks/useMount';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { DirectRoutes } from '@/navigation/routes';
import { useCheckLogin } from '@/navigation/useCheckLogin';
import { useNavigationStore } from '@/navigation/useNavigationStore';
import { backKey } from '@/platform/backKey';
import { useUserStore } from '@/stores/useUserStore';
import { BottomSheetChannelComment } from '../sheets/BottomSheetChannelComment';
import type { DragSheetHandle } from '../sheets/DragSheet';
import { isSame } from '../state/ownership';
import type { MemberAction } from './useCommentActions';
import { useCommentActions } from './useCommentActions';
import { useCommentInput } from './useCommentInput';
import { getNewestIdx } from './useCommentPages';
import { useCommentView } from './useCommentView';
import type { PostCommentSort } from './usePostComments';
import { usePostCommentRequests, usePostComments, usePostReplies } from './usePostComments';

/** After a sign-in the page comes back and its sheet opens; a question that came sooner would be lost between them. */
const QUESTION_DELAY = 1500;

interface Options {
  /** The post whose comments are read; none before the first. */
  postIdx?: number;
  /** Whose page it is. */
  channelId: string;
  channelNickname?: string;
  channelProfile?: string;
}

/** The comments of a channel's community posts. Their tab calls it once and places what it draws after its content. */
export function useChannelComment({ postIdx, channelId, channelNickname, channelProfile }: Options) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const { addToast } = useToast();
  const { onCheckLogin } = useCheckLogin();
  const ownChannelId = useUserStore(({ channel }) => channel?.channelId);
  const { data: channelInfo } = useGetChannelInfoQuery(channelId);
  const [commentSort, setCommentSort] = useState<PostCommentSort>('recently');
  const [isOpen, setIsOpen] = useState(false);
  const sheet = useRef<DragSheetHandle>(null);

  const { getSubscribeEmoticonUrl } = useSubscribeEmoticon({ channelId });
  const blocked = useBlockedChannels();
  const comments = usePostComments(postIdx, commentSort, blocked);
  const view = useCommentView(comments.comments);
  const { listype, selectReplyComment } = view;
  const replies = usePostReplies(selectReplyComment, blocked);
  const { requests, postComment, postReply } = usePostCommentRequests(
    postIdx,
    channelId,
    getNewestIdx(comments, replies),
  );

  const checkLogin = ({ onLogin, onSuccessAuth, asks }: MemberAction) =>
    onCheckLogin({
      onLogin,
      onNonLogin() {
        sheet.current?.close();
        actions.closeSetting();
      },
      destRoute: DirectRoutes.CHANNEL_DETAIL,
      paramsRoute: { channelId, channelNickname, channelProfile },
      onSuccessAuth() {
        sheet.current?.expand();
        if (asks) setTimeout(onSuccessAuth, QUESTION_DELAY);
        else onSuccessAuth();
      },
    });

  const actions = useCommentActions({
    channelId,
    comments: comments.comments,
    requests,
    checkLogin,
    reportButton: 'home.report',
    isReportedReplyKept: true,
    onReportFailure(error) {
      const isRepeated = error.code === 'CHA30049';
      addToast({ message: isRepeated ? t('channeldetail.channelReportAlreadyToastMsg') : toFailureText(error) });
      if (isRepeated) actions.closeSetting();
    },
    onPin: () => view.showFirst('comment', 'reply'),
    onRemove: view.forget,
  });

  const input = useCommentInput({
    channelId,
    isSubscribed: Boolean(channelInfo?.myChannelRelatedInfo.isSubscriber) || isSame(ownChannelId, channelId),
    isSignedIn: Boolean(ownChannelId),
    contentIdx: postIdx,
    view,
    loginPlaceholder: 'common.chatInputLoginPlaceholder',
    onPress: () => checkLogin({ asks: false, onLogin: () => undefined, onSuccessAuth: () => undefined }),
    postComment,
    postReply,
  });

  useMount(useNavigationStore.getState().setResetReturnRouterPath);

  const goBack = useEffectEvent(() => {
    if (input.isEmoticonKeyboard) input.onChatTouch();
    else if (listype === 'reply') view.setListype('comment');
    else return false;
    return true;
  });
  // Another page may lie above this one.
  const takesBackKey = useIsFocused() && isOpen;
  useEffect(() => (takesBackKey ? backKey.addHandler(() => goBack()) : undefined), [takesBackKey]);

  const handlers = useStableHandlers({
    /** The caller then names the post. */
    handleBottomSheetComment() {
      view.setListype('comment');
      sheet.current?.expand();
      void client.invalidateQueries({ queryKey: ['channel-comment-list'] });
    },
    onSortComment(sort: PostCommentSort) {
      setCommentSort(sort);
      view.showFirst('comment');
    },
    onOpenBottomSheet(isOpen: boolean) {
      view.scrollToTop(false);
      setIsOpen(isOpen);
    },
  });

  return {
    handleBottomSheetComment: handlers.handleBottomSheetComment,
    getSubscribeEmoticonUrl,
    renderBottomSheetComment: () => (
      <BottomSheetChannelComment
        ref={sheet}
        listype={listype}
        contentIdx={postIdx}
        commentCount={comments.totalCnt}
        commentSort={commentSort}
        vodCommentList={actions.withLikes(comments.comments)}
        isFetchCommentLoading={comments.isLoading}
        isCommentLost={comments.isLost}
        onVodCommentListFetch={comments.fetchNextPage}
        vodReplyList={actions.withLikes(replies.comments)}
        isFetchReplyLoading={replies.isLoading}
        isReplyLost={replies.isLost}
        onVodReplyListFetch={replies.fetchNextPage}
        selectReplyComment={selectReplyComment && actions.withLike(selectReplyComment)}
        commentFlatlistRef={view.commentFlatlistRef}
        replyFlatlistRef={view.replyFlatlistRef}
        getSubscribeEmoticonUrl={getSubscribeEmoticonUrl}
        onSortComment={handlers.onSortComment}
        onOpenBottomSheet={handlers.onOpenBottomSheet}
        onChangeListType={view.setListype}
        onClickBackButton={() => view.setListype('comment')}
        onClickReplyButton={view.openReplies}
        onClickReplyMoreButton={view.openReplies}
        onClickCommentOptionButton={actions.onClickOptionButton}
        onClickReplyOptionButton={actions.onClickOptionButton}
        onClickCommentLikeButton={actions.onClickLikeButton}
        onClickReplyLikeButton={actions.onClickLikeButton}
        handleDismissKeyboard={input.handleKeyboradDismiss}
        ChatEmoticonInputComponent={input.ChatEmoticonInputComponent}
        KeyboardArea={input.KeyboardArea}
      />
    ),
    renderBottomModalCommentSetting: actions.renderBottomModalCommentSetting,
    renderCommentAlert: actions.renderCommentAlert,
  };
}
