import { useTranslation } from 'react-i18next';
import type { ApiFailure } from '@/api/records/errors';
import { ChatEmoticonInput, EmoticonPanel, EmoticonToggle, getInputPlaceholder } from '@/features/chat/chatInput';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useUserStore } from '@/stores/useUserStore';
import type { Comment } from '../state/Comment';
import { COMMENT_DELETED, showRefusal } from './showRefusal';
import { useCommentText } from './useCommentText';
import type { CommentView } from './useCommentView';

export interface CommentInputOptions {
  /** Whose emoticons may stand in the text. */
  channelId: string;
  isSubscribed: boolean;
  isSignedIn: boolean;
  /** What the comments stand under, such as "video 101". */
  content: string;
  view: CommentView;
  /** What the input says to somebody who has to sign in first. */
  loginPlaceholder: string;
  /** A press while nothing can be typed. */
  onPress: () => void;
  /** Both reject when the server hasn't taken the text, which then comes back to the input. */
  postComment: (text: string, nickName: string) => Promise<unknown>;
  postReply: (comment: Comment, text: string, nickName: string) => Promise<unknown>;
}

/** What comments and replies are written with. */
export function useCommentInput({ channelId, isSubscribed, isSignedIn, content, ...options }: CommentInputOptions) {
  const { view, loginPlaceholder, onPress, postComment, postReply } = options;
  const { t } = useTranslation();
  const { bottom } = useInsets();
  const channel = useUserStore((state) => state.channel);
  const member = useUserStore(({ userInfo }) => userInfo?.userNumber);
  const nickName = channel?.nickname ?? '';

  const { selectReplyComment } = view;
  const kind = selectReplyComment ? 'reply' : 'comment';
  const inputStatusType = isSignedIn ? kind : 'login';
  const target = [member, content, selectReplyComment?.idx].join();
  const { input, takeEditor, initialHtml, onChange, submit, ...text } = useCommentText({ channelId, target });

  const send = async (text: string) => {
    try {
      await (selectReplyComment ? postReply(selectReplyComment, text, nickName) : postComment(text, nickName));
    } catch (error) {
      const failure = error as ApiFailure;
      showRefusal(failure);
      if (failure.code === COMMENT_DELETED && selectReplyComment) view.forget(selectReplyComment);
      throw error;
    }
    view.showFirst(kind);
  };

  return {
    ...text,
    isEmoticonKeyboard: input.isEmoticonKeyboard,
    coveredHeight: Math.max(input.keyboardHeight, input.panelHeight),
    onChatTouch: input.onChatTouch,
    ChatEmoticonInputComponent: () => (
      <ChatEmoticonInput
        type="comment"
        imageUri={channel?.channelProfileImg}
        placeholder={t(inputStatusType === 'login' ? loginPlaceholder : getInputPlaceholder(inputStatusType))}
        inputRef={takeEditor}
        initialHtml={initialHtml}
        inputStatusType={inputStatusType}
        isEmoticonKeyboard={input.isEmoticonKeyboard}
        onInputPress={input.onInputPress}
        onPress={onPress}
        onChange={onChange}
        onChatSubmit={() => nickName && submit(send)}
      >
        <EmoticonToggle {...input} />
      </ChatEmoticonInput>
    ),
    KeyboardArea: () => (
      <EmoticonPanel
        input={input}
        channelId={channelId}
        isSubscribed={isSubscribed}
        // The panel of emoticons stands on the window's edge, as the keyboard does.
        style={{ marginBottom: -Math.min(bottom, input.panelHeight) }}
      />
    ),
  };
}
