import { create } from 'zustand';
import { whenUpright } from '@/platform/orientation/whenUpright';
import { windowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import type { PlayerGeometry } from './playerGeometry';
import { getPlayerGeometry } from './playerGeometry';

/** The places that the floating views had before one of them turned the window for full screen. */
export const useKeptGeometry = create<{ kept?: PlayerGeometry }>()(() => ({}));

/** The places of the floating views at this moment. */
export const getCurrentGeometry = () =>
  useKeptGeometry.getState().kept ?? getPlayerGeometry(windowSize.get(), useDeviceStyleStore.getState().insets);

/** For a player that enters full screen, before it turns the window. */
export const keepGeometry = () => useKeptGeometry.setState({ kept: { ...getCurrentGeometry() } });

/** For a player that has left full screen: once the window is upright, its places count again. */
export async function releaseGeometry() {
  const { kept } = useKeptGeometry.getState();
  await whenUpright();
  const isInFullScreenAgain = useKeptGeometry.getState().kept !== kept;
  if (!isInFullScreenAgain) useKeptGeometry.setState({ kept: undefined });
}
