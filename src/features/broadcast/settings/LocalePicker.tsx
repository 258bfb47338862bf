import type { Ref } from 'react';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { SheetList } from '@/components/sheets/SheetList';
import { useSheetSides } from '@/components/sheets/useSheetSides';
import { BottomSheetListItem } from '@/design/rows/BottomSheetListItem';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

interface LocalePickerProps<Item> {
  ref?: Ref<SheetHandle>;
  title: string;
  /** How much of an upright window it takes, in percent. */
  share: number;
  items: Item[];
  nameOf: (item: Item) => string;
  selectedCode: string;
  onSelect: (item: Item) => void;
}

/** One region or one language, for the stream. */
export function LocalePicker<Item extends { idx: number; code: string }>({
  ref,
  title,
  share,
  items,
  nameOf,
  selectedCode,
  onSelect,
}: LocalePickerProps<Item>) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const sides = useSheetSides();
  return (
    <BottomSheet ref={ref} style={sides} snapPoints={[horizontalMode ? '90%' : `${share}%`]}>
      <SheetList
        title={title}
        rows={items}
        keyOf={({ idx }) => idx}
        renderRow={(item) => (
          <BottomSheetListItem
            label={nameOf(item)}
            showCheckIcon
            selected={item.code === selectedCode}
            onPress={() => onSelect(item)}
          />
        )}
        sidePadding={0}
      />
    </BottomSheet>
  );
}
