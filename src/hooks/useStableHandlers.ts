import { useLayoutEffect, useRef, useState } from 'react';

type Handler = (...values: never[]) => unknown;

/**
 * The same functions at each draw, which do what the latest ones do. For memoised components, which new functions would
 * draw again, and for whoever keeps a function for longer, such as an open sheet. Not to be called while drawing.
 */
export function useStableHandlers<Handlers extends { [Name in keyof Handlers]: Handler }>(handlers: Handlers) {
  const latest = useRef(handlers);
  useLayoutEffect(() => {
    latest.current = handlers;
  });
  const [stable] = useState(() => {
    const names = Object.keys(handlers) as (keyof Handlers)[];
    return Object.fromEntries(names.map((name) => [name, (...values: never[]) => latest.current[name](...values)]));
  });
  return stable as Handlers;
}
