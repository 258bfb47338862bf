import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useBottomRoom } from '@/components/sheets/useBottomRoom';
import { IcoInfo, IconBanList, IcoReportCommon } from '@/design/icons';
import { BottomSheetListItem } from '@/design/rows/BottomSheetListItem';
import { usePaidSheetStyle } from '../hooks/usePaidSheetPlace';

interface Props {
  ref?: Ref<SheetHandle>;
  onSubsDetailsPress: () => void;
  onSubsHistoryPress: () => void;
  onReportPress: () => void;
}

/** The menu of a subscription: its details, its history and a report. */
export function BottomSheetSubscribeThreeDot({ ref, onSubsDetailsPress, onSubsHistoryPress, onReportPress }: Props) {
  const { t } = useTranslation();
  const bottomRoom = useBottomRoom();
  const { style } = usePaidSheetStyle();
  const rows = [
    { icon: IcoInfo, label: t('itembilling.subscriptionDetails'), onPress: onSubsDetailsPress },
    { icon: IconBanList, label: t('itembilling.viewSubscriptionHistory'), onPress: onSubsHistoryPress },
    { icon: IcoReportCommon, label: t('itembilling.report'), onPress: onReportPress },
  ];
  return (
    <BottomSheet ref={ref} style={style}>
      <BottomSheetView style={{ paddingBottom: bottomRoom }}>
        {rows.map((row) => (
          <BottomSheetListItem key={row.label} {...row} />
        ))}
      </BottomSheetView>
    </BottomSheet>
  );
}
