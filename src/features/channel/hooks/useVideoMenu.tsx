import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ContentType } from '@/api/records/browse';
import type { PressedCard } from '@/components/cards/menu/useBottomSheetVideoReport';
import { useBottomSheetVideoReport } from '@/components/cards/menu/useBottomSheetVideoReport';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { BottomSheetChannelMore } from '../sheets/BottomSheetChannelMore';

/** The menu of a channel's videos, which reports the video whose button was pressed last. */
export function useVideoMenu(nickname?: string) {
  const { t } = useTranslation();
  const menu = useRef<SheetHandle>(null);
  const [pressed, setPressed] = useState<PressedCard>({});
  const { bottomSheetVideoReportRef, renderBottomSheetVideoReport } = useBottomSheetVideoReport({
    ...pressed,
    nickname,
    onReported: () => menu.current?.close(),
  });

  const { onMorePress } = useStableHandlers({
    onMorePress(idx: number, channelId: string, videoType: ContentType) {
      setPressed({ idx, channelId, videoType, reportType: 2 });
      menu.current?.present();
    },
  });

  return {
    onMorePress,
    renderVideoMenu: () => (
      <>
        <BottomSheetChannelMore
          bottomSheetRef={menu}
          text={t('home.report')}
          reportSheetRef={bottomSheetVideoReportRef}
        />
        {renderBottomSheetVideoReport()}
      </>
    ),
  };
}
