import { useRef } from 'react';
import type { Report } from '@/api/endpoints/Channel';
import { useGetChannelReportReason } from '@/api/queries/channels';
import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import type { ChosenReport, ReportSheetHandle } from '@/components/sheets/BottomSheetVideoReport';
import { BottomSheetVideoReport } from '@/components/sheets/BottomSheetVideoReport';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { BottomSheetChannelMore } from '../sheets/BottomSheetChannelMore';

/** The server's code for a channel or post that the member has reported before. */
const REPEATED = 'CHA30049';

interface Options {
  /** The text of the menu's only entry. */
  text: string;
  /** The name of the reported channel. */
  nickname?: string;
  /** The channel or the post that a report is about. */
  subject: string | number;
  send: (report: Report) => Promise<unknown>;
  /**
   * Called when the server has the report, now or from before. After other failures the sheet stays open. Nobody awaits the
   * answer any more when the sheet was closed in the meantime: the menu may already be another one's.
   */
  onReported: (isRepeated: boolean, isAwaited: boolean) => void;
}

/** The menu of a channel or a post, and the reasons for which it can be reported. */
export function useReportMenu({ text, nickname, subject, send, onReported }: Options) {
  const { addToast } = useToast();
  const menu = useRef<SheetHandle>(null);
  const reasons = useRef<ReportSheetHandle>(null);
  const reportOnce = useOneAtATime();
  const { data } = useGetChannelReportReason(1);
  const reasonList = data?.reportReasonList;

  const finish = (isRepeated: boolean) => onReported(isRepeated, Boolean(reasons.current?.close()));

  async function report({ reportType, text }: ChosenReport) {
    const isOwnText = reportType === reasonList?.at(-1)?.reportReasonIdx;
    try {
      await send({ reportReasonIdx: reportType, reportedCommentContent: isOwnText ? text : '' });
      finish(false);
    } catch (error) {
      const failure = error as ApiFailure;
      if (failure.code === REPEATED) finish(true);
      else addToast({ message: toFailureText(failure) });
    }
  }

  return {
    openMenu: () => menu.current?.present(),
    closeMenu: () => menu.current?.close(),
    renderReportMenu: () => (
      <>
        <BottomSheetChannelMore bottomSheetRef={menu} text={text} reportSheetRef={reasons} />
        <BottomSheetVideoReport
          ref={reasons}
          reportReasonList={reasonList}
          nickname={nickname}
          onConfirm={(chosen) => void reportOnce(() => report(chosen), subject)}
        />
      </>
    ),
  };
}
