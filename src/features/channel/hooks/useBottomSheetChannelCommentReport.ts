import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { usePostChannelPostReportMutation } from '@/api/queries/community';
import { useToast } from '@/design/toast/useToast';
import { useReportMenu } from './useReportMenu';

/** The menu of a channel's posts, which reports the post whose button was pressed last. */
export function useBottomSheetChannelCommentReport(nickname?: string) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const [postIdx, setPostIdx] = useState(0);
  const { mutateAsync } = usePostChannelPostReportMutation();
  const { openMenu, closeMenu, renderReportMenu } = useReportMenu({
    text: t('home.report'),
    nickname,
    subject: postIdx,
    send: (params) => mutateAsync({ postIdx, params }),
    onReported(isRepeated, isAwaited) {
      const text = isRepeated ? 'channeldetail.channelReportAlreadyToastMsg' : 'vod.vodReportSuccessToastMsg';
      addToast({ message: t(text) });
      if (isAwaited) closeMenu();
    },
  });

  return {
    onMorePress(postIdx: number) {
      setPostIdx(postIdx);
      openMenu();
    },
    renderBottomSheetPostReport: renderReportMenu,
  };
}
