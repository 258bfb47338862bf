import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetChannelReportReason } from '@/api/queries/channels';
import { usePostVodReportMutation } from '@/api/queries/videos';
import { toFailureText } from '@/api/toFailureText';
import type { ReportSheetHandle } from '@/components/player/BottomSheetVideoReport';
import { BottomSheetVideoReport } from '@/components/player/BottomSheetVideoReport';
import { useToast } from '@/design/toast/useToast';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useIsSignedIn } from '@/stores/useUserStore';

/** Reports the video being watched. What was written stays until it has arrived. */
export function BottomSheetVodReport({ ref }: { ref?: Ref<ReportSheetHandle> }) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const sheet = useRef<ReportSheetHandle>(null);
  const channelId = useVodInfoStore((state) => state.channelId);
  const { data } = useGetChannelReportReason(2, useIsSignedIn());

  useImperativeHandle(ref, () => sheet.current!, []);

  const report = usePostVodReportMutation({
    onSuccess() {
      sheet.current?.close();
      addToast({ message: t('vod.vodReportSuccessToastMsg') });
    },
    onError: (error) => addToast({ message: toFailureText(error) }),
  });

  return (
    <BottomSheetVideoReport
      ref={sheet}
      channelId={channelId}
      reportReasonList={data?.reportReasonList}
      onConfirm={({ reportType, text }) => {
        const { vodNo } = useVodInfoStore.getState();
        if (vodNo && !report.isPending) report.mutate({ vodNo, params: { vodNo, reportType, reportReason: text } });
      }}
    />
  );
}
