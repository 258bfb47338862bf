import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { useBottomRoom } from './useBottomRoom';

/** Where the sheets of a player stand: narrower in a window on its side, and clear of its bottom edge. */
export function useSheetPlace() {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const bottomInset = useBottomRoom();
  return { horizontalMode, bottomInset, style: { marginHorizontal: horizontalMode ? 44 : 0 } };
}
