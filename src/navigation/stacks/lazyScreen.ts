import type { ComponentType } from 'react';
import { lazyView } from '@/components/boundary/lazyView';

const screens: ReturnType<typeof lazyView>[] = [];

/** A screen whose code is loaded when it is first shown, or earlier by `preloadScreens`. */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  const screen = lazyView(load);
  screens.push(screen);
  return screen;
}

/** Fetches the screens one after the other, so that none of them makes anybody wait. */
export async function preloadScreens(): Promise<void> {
  for (const { preload } of screens) await preload().catch(() => undefined);
}
