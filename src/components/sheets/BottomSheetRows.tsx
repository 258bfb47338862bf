import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Drawing } from '@/design/icons/drawing';
import { ListItem } from '@/design/rows/ListItem';
import { BottomSheet } from './BottomSheet';
import { HANDLE_HEIGHT } from './HandleBar';
import type { SheetProps } from './Sheet';
import { useBottomRoom } from './useBottomRoom';

export interface SheetRow {
  leftIcon: Drawing;
  text: string;
  onPress: () => void;
}

interface BottomSheetRowsProps extends Pick<SheetProps, 'ref'> {
  /** The sheet is higher where its rows would otherwise lie behind the system's bar. */
  leastHeight?: number;
  rows: SheetRow[];
}

/** A menu of what can be done with one thing. The rows close it themselves, since some wait for an answer first. */
export function BottomSheetRows({ ref, leastHeight = HANDLE_HEIGHT, rows }: BottomSheetRowsProps) {
  const bottomRoom = useBottomRoom();
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView style={{ minHeight: leastHeight - HANDLE_HEIGHT, paddingBottom: bottomRoom }}>
        {rows.map((row) => (
          <ListItem key={row.text} type="icon" {...row} />
        ))}
      </BottomSheetView>
    </BottomSheet>
  );
}
