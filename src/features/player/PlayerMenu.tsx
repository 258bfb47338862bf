import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useSheetPlace } from '@/components/sheets/useSheetPlace';
import { IcoArrowRightSm } from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';
import { ListItem } from '@/design/rows/ListItem';

interface MenuRow {
  icon: Drawing;
  text: string;
  /** What is set now. */
  label?: string;
  /** Leads to a list of choices. */
  hasChoices?: boolean;
  onPress: () => void;
}

interface Props {
  ref?: Ref<SheetHandle>;
  rows: MenuRow[];
}

/** What else the viewer can do with a player. */
export function PlayerMenu({ ref, rows }: Props) {
  const { bottomInset, style } = useSheetPlace();
  return (
    <BottomSheet ref={ref} style={style}>
      <BottomSheetView style={{ paddingBottom: bottomInset }}>
        {rows.map(({ icon, text, label, hasChoices, onPress }) => (
          <ListItem
            key={text}
            type="icon"
            leftIcon={icon}
            text={text}
            label={label}
            rightIcon={hasChoices ? IcoArrowRightSm : undefined}
            onPress={onPress}
          />
        ))}
      </BottomSheetView>
    </BottomSheet>
  );
}
