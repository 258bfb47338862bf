import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { icoEyeSlash, IcoReportCommon } from '@/design/icons';
import { ListItem } from '@/design/rows/ListItem';
import { useInsets } from '@/stores/useDeviceStyleStore';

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
  const { bottom } = useInsets();
  return (
    <BottomSheet ref={bottomSheetRef}>
      <BottomSheetView style={{ paddingBottom: bottom || 16 }}>
        <ListItem type="icon" leftIcon={icoEyeSlash} text={t('home.notInterestedChannel')} onPress={onNotInterested} />
        {isLogin && <ListItem type="icon" leftIcon={IcoReportCommon} text={t('home.report')} onPress={onReport} />}
      </BottomSheetView>
    </BottomSheet>
  );
}
