import type { ComponentType } from 'react';
import { useEffect, useState } from 'react';

/**
 * A view whose code is loaded when it is first shown, or before by `preload`. React's own `lazy` keeps even a loaded
 * view blank until its transition is over. Code that doesn't arrive throws in the view: an `ErrorBoundary` around it
 * builds the view anew, which loads the code again.
 */
export function lazyView(load: () => Promise<ComponentType>) {
  let loaded: ComponentType | undefined;
  const preload = async () => (loaded ??= await load());

  function LazyView() {
    const [View, setView] = useState(() => loaded);
    useEffect(() => {
      if (View) return;
      preload().then(
        (component) => setView(() => component),
        (error: unknown) =>
          // A boundary catches only what is thrown while React draws.
          setView(() => {
            throw error;
          }),
      );
    }, [View]);
    return View ? <View /> : null;
  }

  return Object.assign(LazyView, { preload });
}
