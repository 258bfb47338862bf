import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { ReportSheetHandle } from '@/components/sheets/BottomSheetVideoReport';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useBottomRoom } from '@/components/sheets/useBottomRoom';
import { IcoReportCommon } from '@/design/icons';
import { ListItem } from '@/design/rows/ListItem';
import { useChannelLogin } from '../hooks/useChannelLogin';

interface Props {
  bottomSheetRef: RefObject<SheetHandle | null>;
  text: string;
  /** The sheet that asks for the reason of a report. It opens above this menu. */
  reportSheetRef: RefObject<ReportSheetHandle | null>;
}

/** What can be done about a channel, its posts and its videos: members can report them. */
export function BottomSheetChannelMore({ bottomSheetRef, text, reportSheetRef }: Props) {
  const bottomRoom = useBottomRoom();
  const checkLogin = useChannelLogin();
  const report = () =>
    checkLogin({
      onLogin: () => reportSheetRef.current?.present(),
      onNonLogin: () => bottomSheetRef.current?.close(),
    });
  return (
    <BottomSheet ref={bottomSheetRef}>
      <BottomSheetView style={{ paddingBottom: bottomRoom }}>
        <ListItem type="icon" leftIcon={IcoReportCommon} text={text} onPress={report} />
      </BottomSheetView>
    </BottomSheet>
  );
}
