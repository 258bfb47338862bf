import type { ReactNode, Ref } from 'react';
import { InputSheet } from '@/components/sheets/InputSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useSheetSides } from '@/components/sheets/useSheetSides';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

interface ModerationSheetProps {
  ref?: Ref<SheetHandle>;
  children: (heightBelowWindow: number) => ReactNode;
}

export function ModerationSheet({ ref, children }: ModerationSheetProps) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const sides = useSheetSides();
  return (
    <InputSheet ref={ref} style={sides} shares={horizontalMode ? [90, 100] : [70, 93]}>
      {children}
    </InputSheet>
  );
}
