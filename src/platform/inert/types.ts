/**
 * Gives the props by which a view, with all it holds, is out of reach for fingers, keys and screen readers, even while
 * it can still be seen. The view mustn't be another one from one time to the next.
 *
 * `useModal` does the opposite: the view alone is within reach, and the views beside it are not.
 */
export type UseInert = (isInert: boolean) => object;
