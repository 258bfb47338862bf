import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useBottomRoom } from '@/components/sheets/useBottomRoom';
import { IcoReportCommon } from '@/design/icons';
import { ListItem } from '@/design/rows/ListItem';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

interface Props {
  ref?: Ref<SheetHandle>;
  onClickBufferLog: () => void;
  onClickBufferPlayerStats: () => void;
  onClickBufferEventHistory: () => void;
  onClickBufferResponseHistory: () => void;
  onClickBufferDumpLog: () => void;
  onClickBufferClearLog: () => void;
}

/** What testers can ask of the player. A press leaves the sheet open for the next one. */
export function BottomSheetDebugModal({ ref, ...handlers }: Props) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const bottomRoom = useBottomRoom();
  const rows = [
    ['logging view', handlers.onClickBufferLog],
    ['player stats', handlers.onClickBufferPlayerStats],
    ['event history', handlers.onClickBufferEventHistory],
    ['response history', handlers.onClickBufferResponseHistory],
    ['dump log', handlers.onClickBufferDumpLog],
    ['clear log', handlers.onClickBufferClearLog],
  ] as const;

  return (
    <BottomSheet ref={ref}>
      <BottomSheetView style={{ paddingBottom: bottomRoom, marginHorizontal: horizontalMode ? 44 : 0 }}>
        {rows.map(([text, onPress]) => (
          <ListItem key={text} type="icon" leftIcon={IcoReportCommon} text={text} onPress={onPress} />
        ))}
      </BottomSheetView>
    </BottomSheet>
  );
}
