import { useTranslation } from 'react-i18next';
import { Alert } from '@/components/alerts/Alert';

/** Title, description, and whether the answer is the expected one ("a") or a grave one ("b"). */
const alerts = {
  BLOCK_USER: ['vod.userBlockAlertTitleMsg', 'vod.userBlockAlertDescription', 'b'],
  REPORT_USER: ['vod.vodCommentReportAlertTitleMsg', 'vod.chatReportAlertDescription', 'b'],
  LIMIT_BLOCK_USER: ['vod.userBlockAlertTitleMsg', 'vod.userBlockAlertDescription', 'b'],
  ADD_PIN_MSG: ['vod.commentPinAlertTitle', 'vod.commentPinAlertSubTitle', 'a'],
  ALREADY_ADD_PIN_MSG: ['vod.commentPinAlreadyAlertTitle', 'vod.commentPinAlertTitle', 'a'],
  DISMISS_PIN_MSG: ['vod.commentPinDismissAlertTitle', 'vod.commentPinDismissAlertSubTitle', 'b'],
  DELETE_COMMENT: ['vod.deleteVodCommentAlertTitle', 'vod.deleteVodCommentAlertSubTitle', 'b'],
  DELETE_REPLY: ['vod.deleteVodReplyAlertTitle', 'vod.deleteVodReplytAlertSubTitle', 'b'],
  CANCEL_CONFIRM: ['vod.cancelCommentConfirmAlertTitle', 'vod.cancelCommentConfirmAlertSubTitle', 'b'],
} as const;

/** The open question, or the last one, whose texts are still needed while it fades out. */
export interface Question {
  visible: boolean;
  alertType?: keyof typeof alerts;
  onConfirm?: () => void;
}

interface CommentQuestionProps extends Question {
  /** The key of the text on the button that reports, where it isn't the usual one. */
  reportButton?: string;
  onClose: () => void;
}

export function CommentQuestion({ visible, alertType, onConfirm, reportButton, onClose }: CommentQuestionProps) {
  const { t } = useTranslation();
  if (!alertType) return null;
  const [title, desc, buttonType] = alerts[alertType];
  const yes = (alertType === 'REPORT_USER' && reportButton) || 'common.yesButtonTitle';
  return (
    <Alert
      visible={visible}
      title={t(title)}
      desc={t(desc)}
      buttonType={buttonType}
      yesButtonTitle={t(yes)}
      noButtonTitle={t('common.noButtonTitle')}
      onConfirm={onConfirm}
      onClose={onClose}
    />
  );
}
