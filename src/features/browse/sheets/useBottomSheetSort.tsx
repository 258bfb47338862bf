import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components/sheets/Sheet';
import type { SortOption } from './BottomSheetSort';
import { BottomSheetSort } from './BottomSheetSort';

interface SortSheet<Value extends string> {
  /** The first one is chosen at the start. */
  sortOption: readonly SortOption<Value>[];
  /** Also told when the chosen option is pressed again. */
  onSortChangeCallback: (value: Value) => void;
}

/** A list's order, or how old its videos may be: the choice, its text for the button, and the sheet to change it. */
export function useBottomSheetSort<Value extends string>({ sortOption, onSortChangeCallback }: SortSheet<Value>) {
  const refBottomSheetSort = useRef<SheetHandle>(null);
  const [checkedValues, setCheckedValues] = useState(sortOption[0]?.value);
  const choose = (value: Value) => {
    setCheckedValues(value);
    onSortChangeCallback(value);
  };
  return {
    refBottomSheetSort,
    checkedValues,
    checkedLabel: sortOption.find(({ value }) => value === checkedValues)?.label,
    renderBottomSheetSort: () => (
      <BottomSheetSort
        bottomSheetRef={refBottomSheetSort}
        sortOption={sortOption}
        checkedValues={checkedValues}
        onChange={choose}
      />
    ),
  };
}
