import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { usePostChannelReportMutation } from '@/api/queries/channels';
import { Alert } from '@/components/alerts/Alert';
import { useToast } from '@/design/toast/useToast';
import { useReportMenu } from './useReportMenu';

interface Options {
  channelId: string;
  nickname?: string;
}

/** The menu of a channel's page, which reports the channel. */
export function useBottomSheetChannelReport({ channelId, nickname }: Options) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const [isRepeated, setIsRepeated] = useState(false);
  const { mutateAsync } = usePostChannelReportMutation();
  const { openMenu, closeMenu, renderReportMenu } = useReportMenu({
    text: t('channeldetail.channelReportTitle'),
    nickname,
    subject: channelId,
    send: (report) => mutateAsync({ channelId, ...report }),
    onReported(isRepeated) {
      if (isRepeated) setIsRepeated(true);
      else addToast({ message: t('vod.vodReportSuccessToastMsg') });
    },
  });

  return {
    openMenu,
    renderBottomSheetChannelReport: () => (
      <>
        {renderReportMenu()}
        <Alert
          visible={isRepeated}
          title={t('live.alreadyReportMsg')}
          buttonType="c"
          onClose={() => {
            closeMenu();
            setIsRepeated(false);
          }}
        />
      </>
    ),
  };
}
