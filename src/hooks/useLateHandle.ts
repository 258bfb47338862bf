import { useState } from 'react';

/**
 * The handle of a sheet that is drawn a moment after the buttons that open it. A call that comes earlier waits for the
 * sheet; of several calls only the last one is made.
 */
export function useLateHandle<Name extends string>(...names: Name[]) {
  type Handle = Record<Name, () => void>;
  const [late] = useState(() => {
    let handle: Handle | null = null;
    let waiting: Name | undefined;
    const call = (name: Name) => {
      if (handle) handle[name]();
      else waiting = name;
    };
    return {
      ref(next: Handle | null) {
        handle = next;
        const name = waiting;
        if (!next || !name) return;
        waiting = undefined;
        next[name]();
      },
      current: Object.fromEntries(names.map((name) => [name, () => call(name)])) as Handle,
    };
  });
  return late;
}
