import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useBottomRoom } from '@/components/sheets/useBottomRoom';
import { SelectListItem } from '@/design/choices/SelectListItem';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

interface Choice {
  title: string;
  isSelected: boolean;
  onSelect: () => void;
}

interface Props {
  ref?: Ref<SheetHandle>;
  /** The part of a portrait window that the sheet takes. */
  height: '40%' | '50%';
  choices: Choice[];
}

/** The settings of a player of which one is chosen. */
export function ChoiceSheet({ ref, height, choices }: Props) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  return (
    <BottomSheet ref={ref} snapPoints={[horizontalMode ? '90%' : height]}>
      <BottomSheetScrollView
        contentContainerStyle={{ paddingHorizontal: horizontalMode ? 44 : 0, paddingBottom: useBottomRoom() }}
      >
        {choices.map(({ title, isSelected, onSelect }, index) => (
          <SelectListItem key={index} isRadioIcon title={title} selected={isSelected} onSelect={onSelect} />
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}
