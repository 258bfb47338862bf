import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

/** What a sheet leaves free below its last row. The system's bar lies over the window. */
export const useBottomRoom = () => useDeviceStyleStore(({ insets }) => insets.bottom || 16);
