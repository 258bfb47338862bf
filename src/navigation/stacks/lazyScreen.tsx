import type { ComponentType } from 'react';
import { useEffect, useState } from 'react';

type Load = () => Promise<unknown>;

const loads: Load[] = [];

/**
 * A screen whose code comes when it is first shown, or before, when the start has left the network to it. React's own
 * way for this keeps even a screen that is there already blank until its transition is over.
 */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  let loaded: ComponentType | undefined;
  const loadOnce = async () => (loaded ??= await load());
  loads.push(loadOnce);

  return function LazyScreen() {
    const [Screen, setScreen] = useState(() => loaded);
    useEffect(() => {
      if (Screen) return;
      loadOnce().then(
        (component) => setScreen(() => component),
        (error: unknown) => console.warn('screen', String(error)),
      );
    }, [Screen]);
    return Screen ? <Screen /> : null;
  };
}

/** Fetches the screens one after the other, so that none of them makes anybody wait. */
export async function preloadScreens(): Promise<void> {
  for (const load of loads) await load().catch(() => undefined);
}
