import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Drawing } from '@/design/icons/drawing';
import { ListItem } from '@/design/rows/ListItem';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { BottomSheet } from './BottomSheet';
import type { SheetProps } from './Sheet';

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
  const { bottom } = useInsets();
  return (
    <BottomSheet ref={ref} snapPoints={snapPoints}>
      <BottomSheetView style={{ paddingBottom: bottom || 16 }}>
        {rows.map((row) => (
          <ListItem key={row.text} type="icon" {...row} />
        ))}
      </BottomSheetView>
    </BottomSheet>
  );
}
