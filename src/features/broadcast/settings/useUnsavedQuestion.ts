import { useLeaveQuestion } from '@/hooks/useLeaveQuestion';
import { useStudioAlert } from '../hooks/useStudioAlert';

const alerts = {
  UNSAVED: {
    title: 'vod.cancelAlertClipTitle',
    desc: 'vod.cancelAlertClipDesc',
    question: { yes: 'common.yesButtonTitle' },
  },
};

/** Asks before a link or a push message closes the sheet in which the streamer is typing. Returns what draws it. */
export function useUnsavedQuestion(isUnsaved: boolean) {
  const { showAlert, renderAlert } = useStudioAlert(alerts);
  const { goOn } = useLeaveQuestion(isUnsaved, () => showAlert('UNSAVED', goOn));
  return renderAlert;
}
