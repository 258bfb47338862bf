import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { usePostChatReportMutation } from '@/api/queries/chat';
import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import { Alert } from '@/components/alerts/Alert';
import { useToast } from '@/design/toast/useToast';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import type { ChatUserProfileTarget } from '../rows/BcChatUserMsg';

/** The server's code for a member who has blocked as many users as allowed. */
const BLOCK_LIMIT = 'CHA30048';

type Request<Body> = (body: Body) => Promise<unknown>;

interface Options {
  /** The group of texts from which questions and messages are taken. */
  texts: 'live' | 'broadcast' | 'vod';
  /** Whose chat it is. */
  streamerChannelId: string;
  /** The pressed message and who wrote it. */
  user: Omit<ChatUserProfileTarget, 'logIdentity'>;
  isFollow?: boolean;
  follow: Request<string>;
  unfollow: Request<string>;
  /** Missing where users can't be blocked. */
  block?: Request<{ channelId: string; streamerChannelId: string }>;
  toReportFailure?: (error: ApiFailure) => string;
  /** These two are called only while the same user is still chosen. */
  onBlocked?: () => void;
  onBlockLimit?: () => void;
}

interface Question {
  title: string;
  desc?: string;
  /** Without it the alert only tells. */
  onConfirm?: () => void;
}

/** What a member can do about a user in a chat. Late answers name that user, even if another one is chosen by then. */
export function useChatUserActions({ texts, streamerChannelId, user, isFollow, ...options }: Options) {
  const { follow, unfollow, block, toReportFailure = toFailureText, onBlocked, onBlockLimit } = options;
  const { t } = useTranslation();
  const { addToast } = useToast();
  const followOnce = useOneAtATime();
  const blockOnce = useOneAtATime();
  const reportOnce = useOneAtATime();
  const [question, setQuestion] = useState<Question>();
  const { mutateAsync: report } = usePostChatReportMutation();
  const { id = 0, channelId, nickName: nickname, chatContent } = user;
  const { isChosen } = useStableHandlers({ isChosen: (asked: string) => asked === channelId });

  const tell = (text: string) => addToast({ message: t(`${texts}.${text}`, { nickname }) });
  const ask = (title: string, desc: string, onConfirm: () => void) =>
    setQuestion({ title: t(`${texts}.${title}`), desc: t(`${texts}.${desc}`), onConfirm });

  const changeFollow = (send: Request<string>, text: string) =>
    void followOnce(async () => {
      await send(channelId);
      tell(text);
    }, channelId);
  const followNow = () => changeFollow(follow, 'followSuccessToastMsg');

  const sendBlock = async () => {
    try {
      await block?.({ channelId, streamerChannelId });
      tell('userBlockCompleteToastMsg');
      if (isChosen(channelId)) onBlocked?.();
    } catch (error) {
      const failure = error as ApiFailure;
      if (failure.code !== BLOCK_LIMIT) return addToast({ message: toFailureText(failure) });
      if (isChosen(channelId)) onBlockLimit?.();
      setQuestion({ title: t(`${texts}.limitChatReportAlertTitleMsg`) });
    }
  };

  const sendReport = async () => {
    try {
      await report({
        chatNumber: id,
        params: {
          streamerChannelId,
          reportedChannelId: channelId,
          reportedChatContent: chatContent,
          reportedChatType: texts === 'vod' ? 2 : 1,
        },
      });
      tell(`${texts}ReportSuccessToastMsg`);
    } catch (error) {
      addToast({ message: toReportFailure(error as ApiFailure) });
    }
  };

  return {
    /** Asks before an action that only one place offers. Title and description are keys among that place's texts. */
    ask,
    followNow,
    toggleFollow() {
      if (!isFollow) return followNow();
      ask('followCancelAlertTitleMsg', 'followCancelAlertDescription', () =>
        changeFollow(unfollow, 'followCancelCompleteToastMsg'),
      );
    },
    askBlock: () =>
      ask('userBlockAlertTitleMsg', 'userBlockAlertDescription', () => void blockOnce(sendBlock, channelId)),
    askReport: () => ask('chatReportAlertTitleMsg', 'chatReportAlertDescription', () => void reportOnce(sendReport, id)),
    renderUserAlert: () => (
      <Alert
        {...question}
        visible={Boolean(question)}
        buttonType={question?.onConfirm ? 'b' : 'c'}
        onClose={() => setQuestion(undefined)}
      />
    ),
  };
}
