import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetChannelInfoQuery } from '@/api/queries/channels';
import { toFailureText } from '@/api/toFailureText';
import { useToast } from '@/design/toast/useToast';
import { useBlockedChannels } from '@/hooks/useBlockedChannels';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useLater } from '@/hooks/useLater';
import { useMount } from '@/hooks/useMount';
import { DirectRoutes } from '@/navigation/routes';
import { useCheckLogin } from '@/navigation/useCheckLogin';
import { useNavigationStore } from '@/navigation/useNavigationStore';
import { backKey } from '@/platform/backKey';
import { useMiniPlayerObstacle } from '@/stores/useMiniPlayerStore';
import { useUserStore } from '@/stores/useUserStore';
import { BottomSheetChannelComment } from '../sheets/BottomSheetChannelComment';
import type { DragSheetHandle } from '../sheets/DragSheet';
import { isSame } from '../state/ownership';
import type { MemberAction } from './useCommentActions';
import { useCommentLists } from './useCommentLists';
import { useCommentView } from './useCommentView';
import type { PostCommentSort } from './usePostComments';
import { usePostCommentRequests, usePostComments, usePostReplies } from './usePostComments';

/** Milliseconds that a question waits after a sign-in, until the page has come back and its sheet has opened. */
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
  const later = useLater();

  const blocked = useBlockedChannels();
  const comments = usePostComments(postIdx, commentSort, blocked);
  const view = useCommentView(comments.comments);
  const replies = usePostReplies(view.selectReplyComment, blocked);
  const requests = usePostCommentRequests(postIdx, channelId);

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
        if (asks) later(onSuccessAuth, QUESTION_DELAY);
        else onSuccessAuth();
      },
    });

  const { actions, input, lists } = useCommentLists({
    ...requests,
    comments,
    replies,
    view,
    channelId,
    content: `post ${postIdx}`,
    isSubscribed: Boolean(channelInfo?.myChannelRelatedInfo.isSubscriber) || isSame(ownChannelId, channelId),
    isSignedIn: Boolean(ownChannelId),
    checkLogin,
    loginPlaceholder: 'common.chatInputLoginPlaceholder',
    onPress: () => checkLogin({ asks: false, onLogin: () => undefined, onSuccessAuth: () => undefined }),
    reportButton: 'home.report',
    isReportedReplyKept: true,
    onReportFailure(error) {
      const isRepeated = error.code === 'CHA30049';
      addToast({ message: isRepeated ? t('channeldetail.channelReportAlreadyToastMsg') : toFailureText(error) });
      if (isRepeated) actions.closeSetting();
    },
  });

  useMount(useNavigationStore.getState().setResetReturnRouterPath);

  const goBack = useEffectEvent(() => {
    if (input.isEmoticonKeyboard) input.onChatTouch();
    else if (view.listype === 'reply') view.setListype('comment');
    else sheet.current?.close();
    return true;
  });
  const takesBackKey = useIsInFront() && isOpen;
  useEffect(() => (takesBackKey ? backKey.addHandler(() => goBack()) : undefined), [takesBackKey]);
  useMiniPlayerObstacle(takesBackKey ? Infinity : 0);

  return {
    /** Opens the sheet. The caller then names the post. */
    handleBottomSheetComment() {
      view.setListype('comment');
      sheet.current?.expand();
      void client.invalidateQueries({ queryKey: ['channel-comment-list'] });
    },
    getSubscribeEmoticonUrl: lists.getSubscribeEmoticonUrl,
    renderBottomSheetComment: () => (
      <BottomSheetChannelComment
        {...lists}
        ref={sheet}
        coveredHeight={input.coveredHeight}
        contentIdx={postIdx}
        commentSort={commentSort}
        {...view.followSheet(setCommentSort, setIsOpen)}
      />
    ),
    renderBottomModalCommentSetting: actions.renderBottomModalCommentSetting,
    renderCommentAlert: actions.renderCommentAlert,
  };
}
