import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Drawing } from '@/design/icons/drawing';
import { ListItem } from '@/design/rows/ListItem';
import { BottomSheet } from './BottomSheet';
import type { SheetProps } from './Sheet';
import { useBottomRoom } from './useBottomRoom';

export interface SheetRow {
  leftIcon: Drawing;
  text: string;
  onPress: () => void;
}

interface BottomSheetRowsProps extends Pick<SheetProps, 'ref' | 'snapPoints'> {
  rows: SheetRow[];
}

/** A menu of what can be done with one thing. The rows close it themselves, since some wait for an answer first. */
export function BottomSheetRows({ ref, snapPoints, rows }: BottomSheetRowsProps) {
  const bottomRoom = useBottomRoom();
  return (
    <BottomSheet ref={ref} snapPoints={snapPoints}>
      <BottomSheetView style={{ paddingBottom: bottomRoom }}>
        {rows.map((row) => (
          <ListItem key={row.text} type="icon" {...row} />
        ))}
      </BottomSheetView>
    </BottomSheet>
  );
}
