import { useLayoutEffect, useRef } from 'react';
import type { UseInert } from './types';

/** How many callers keep a view out of reach at the moment. */
const reasons = new WeakMap<HTMLElement, number>();

const countReasons = (element: HTMLElement) => reasons.get(element) ?? 0;

/**
 * Changes the number of a view's callers, and returns what takes that back. `inert` reaches all that a view holds; in a
 * browser the toolkit's `pointerEvents` doesn't.
 */
function change(element: HTMLElement, by: number) {
  const add = (number: number) => {
    reasons.set(element, countReasons(element) + number);
    element.inert = countReasons(element) > 0;
  };
  add(by);
  return () => add(-by);
}

export const useInert: UseInert = (isInert) => {
  const view = useRef<HTMLElement>(null);
  useLayoutEffect(() => (isInert && view.current ? change(view.current, 1) : undefined), [isInert]);
  return { ref: view, pointerEvents: 'box-none', 'aria-hidden': isInert };
};

export const useModal: UseInert = (isModal) => {
  const view = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const own = view.current;
    if (!isModal || !own?.parentElement) return undefined;
    const others = [...own.parentElement.children].filter((element) => element !== own) as HTMLElement[];
    // A modal view that was open before covers this one no longer.
    const returns = [change(own, -countReasons(own)), ...others.map((element) => change(element, 1))];
    return () => returns.forEach((takeBack) => takeBack());
  }, [isModal]);
  return { ref: view };
};
