import { useState } from 'react';

/**
 * The handle of something that is drawn a moment after its buttons. What is called before that waits until it is there;
 * of several calls only the last one.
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
