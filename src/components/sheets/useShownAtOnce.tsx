import type { ReactNode } from 'react';
import { memo, useLayoutEffect, useState } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

const createPlace = (first: ReactNode) => {
  const content = createStore(() => ({ children: first }));
  const Place = memo(() => useStore(content, ({ children }) => children));
  return { content, element: <Place /> };
};

/**
 * Returns what to hand to a sheet in place of its content. The library draws that anew a moment after the screen. In
 * between, an input would take back the letter that was just typed, and a browser would lose the caret's place. This
 * draws both at once.
 */
export function useShownAtOnce(children: ReactNode) {
  const [{ content, element }] = useState(() => createPlace(children));
  useLayoutEffect(() => content.setState({ children }), [content, children]);
  return element;
}
