import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

/** Where the sheets of a player stand: narrower in a window on its side, and clear of its bottom edge. */
export function useSheetPlace() {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const bottomInset = useDeviceStyleStore(({ insets }) => insets.bottom || 16);
  return { horizontalMode, bottomInset, style: { marginHorizontal: horizontalMode ? 44 : 0 } };
}
