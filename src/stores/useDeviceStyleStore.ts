import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { initialInsets } from '@/platform/insets';
import type { Insets } from '@/platform/insets/types';
import type { Size } from '@/platform/window/types';

/** "m1" is a wide screen, "m2" a narrow one. */
export type ScreenMode = 'm1' | 'm2';

interface DeviceStyleState {
  /** The window lies on its side. */
  horizontalMode: boolean;
  screenMode: ScreenMode;
  /** The window as it was last measured; 0 by 0 before. */
  screenLayout: Size;
  insets: Insets;
  isFoldDevice: boolean;
  isFoldFullOpen: boolean;
  setHorizontalMode: (horizontalMode: boolean) => void;
  setScreenMode: (screenMode: ScreenMode) => void;
  setScreenLayout: (screenLayout: Size) => void;
  setInsets: (insets: Insets) => void;
  setIsFoldDevice: (isFoldDevice: boolean) => void;
  setIsFoldFullOpen: (isFoldFullOpen: boolean) => void;
}

/** What screens need to know of the device to lay themselves out. */
export const useDeviceStyleStore = create<DeviceStyleState>()((set) => ({
  horizontalMode: false,
  screenMode: 'm2',
  screenLayout: { width: 0, height: 0 },
  insets: initialInsets,
  isFoldDevice: false,
  isFoldFullOpen: false,
  setHorizontalMode: (horizontalMode) => set({ horizontalMode }),
  setScreenMode: (screenMode) => set({ screenMode }),
  setScreenLayout: (screenLayout) => set({ screenLayout }),
  setInsets: (insets) => set({ insets }),
  setIsFoldDevice: (isFoldDevice) => set({ isFoldDevice }),
  setIsFoldFullOpen: (isFoldFullOpen) => set({ isFoldFullOpen }),
}));

export const useInsets = () => useDeviceStyleStore(({ insets }) => insets);

export const useIsWide = () => useDeviceStyleStore(({ screenMode }) => screenMode === 'm1');

export const useDeviceStyleAction = () =>
  useDeviceStyleStore(
    useShallow(({ setScreenMode, setHorizontalMode, setScreenLayout, setIsFoldDevice, setIsFoldFullOpen }) => ({
      setScreenMode,
      setHorizontalMode,
      setScreenLayout,
      setIsFoldDevice,
      setIsFoldFullOpen,
    })),
  );

export const useDeviceStyleState = () =>
  useDeviceStyleStore(
    useShallow(({ screenMode, horizontalMode, screenLayout, isFoldDevice, isFoldFullOpen }) => ({
      screenMode,
      horizontalMode,
      screenLayout,
      isFoldDevice,
      isFoldFullOpen,
    })),
  );
