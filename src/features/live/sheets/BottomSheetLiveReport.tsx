import type { Ref } from 'react';
import { useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetChannelReportReason } from '@/api/queries/channels';
import { usePostLiveReportMutation } from '@/api/queries/streams';
import { toFailureText } from '@/api/toFailureText';
import { Alert } from '@/components/alerts/Alert';
import type { ReportSheetHandle } from '@/components/sheets/BottomSheetVideoReport';
import { BottomSheetVideoReport } from '@/components/sheets/BottomSheetVideoReport';
import { useToast } from '@/design/toast/useToast';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useIsSignedIn } from '@/stores/useUserStore';

interface Props {
  ref?: Ref<ReportSheetHandle>;
  /** The viewer has read that they reported this stream before. */
  onAlreadyReported?: () => void;
}

/** Reports the stream being watched. */
export function BottomSheetLiveReport({ ref, onAlreadyReported }: Props) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const sheet = useRef<ReportSheetHandle>(null);
  const channelId = useLiveInfoStore((state) => state.channelId);
  const isSignedIn = useIsSignedIn();
  const { data } = useGetChannelReportReason(2, isSignedIn);
  const [isAlreadyReported, setIsAlreadyReported] = useState(false);

  useImperativeHandle(ref, () => sheet.current!, []);

  const report = usePostLiveReportMutation({
    onSuccess() {
      sheet.current?.close();
      addToast({ message: t('live.liveReportSuccessToastMsg') });
    },
    onError(error) {
      if (error.code === 'STR40014') setIsAlreadyReported(true);
      else addToast({ message: toFailureText(error) });
    },
  });

  return (
    <>
      <BottomSheetVideoReport
        ref={sheet}
        channelId={channelId}
        reportReasonList={data?.reportReasonList}
        onConfirm={({ reportType, text }) => {
          const streamIdx = useLiveInfoStore.getState().idx;
          if (!streamIdx || report.isPending) return;
          report.mutate({ streamIdx, params: { streamIdx, reportType, reportReason: text } });
        }}
      />
      <Alert
        visible={isAlreadyReported}
        title={t('live.alreadyReportMsg')}
        buttonType="c"
        onClose={() => {
          setIsAlreadyReported(false);
          sheet.current?.close();
          onAlreadyReported?.();
        }}
      />
    </>
  );
}
