import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useBottomRoom } from '@/components/sheets/useBottomRoom';
import { icoEyeSlash, IcoReportCommon } from '@/design/icons';
import { ListItem } from '@/design/rows/ListItem';

interface BottomSheetThumbCardProps {
  bottomSheetRef: Ref<SheetHandle>;
  /** Only members can report. */
  isLogin: boolean;
  onNotInterested: () => void;
  onReport: () => void;
}

/** What a viewer can do with a card beside opening it. */
export function BottomSheetThumbCard({
  bottomSheetRef,
  isLogin,
  onNotInterested,
  onReport,
}: BottomSheetThumbCardProps) {
  const { t } = useTranslation();
  const bottomRoom = useBottomRoom();
  return (
    <BottomSheet ref={bottomSheetRef}>
      <BottomSheetView style={{ paddingBottom: bottomRoom }}>
        <ListItem type="icon" leftIcon={icoEyeSlash} text={t('home.notInterestedChannel')} onPress={onNotInterested} />
        {isLogin && <ListItem type="icon" leftIcon={IcoReportCommon} text={t('home.report')} onPress={onReport} />}
      </BottomSheetView>
    </BottomSheet>
  );
}
