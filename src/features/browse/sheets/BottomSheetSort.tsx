import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { Column } from '@/design/Column';
import { RadioText } from '@/design/choices/RadioText';
import { keyboard } from '@/platform/keyboard';
import { useInsets } from '@/stores/useDeviceStyleStore';

export interface SortOption<Value extends string = string> {
  label: string;
  value: Value;
}

interface BottomSheetSortProps<Value extends string> {
  bottomSheetRef: RefObject<SheetHandle | null>;
  sortOption: readonly SortOption<Value>[];
  checkedValues?: Value;
  onChange: (value: Value) => void;
}

/** One choice among a few, such as a list's order. */
export function BottomSheetSort<Value extends string>({
  bottomSheetRef,
  sortOption,
  checkedValues,
  onChange,
}: BottomSheetSortProps<Value>) {
  const { bottom } = useInsets();
  return (
    <BottomSheet ref={bottomSheetRef} onChange={() => keyboard.dismiss()}>
      <BottomSheetView>
        <Column role="radiogroup" gap={24} padding={12} marginBottom={Math.max(bottom, 34)}>
          {sortOption.map(({ label, value }) => (
            <RadioText
              key={value}
              displayName={label}
              value={value === checkedValues}
              onPress={() => {
                onChange(value);
                bottomSheetRef.current?.close();
              }}
            />
          ))}
        </Column>
      </BottomSheetView>
    </BottomSheet>
  );
}
