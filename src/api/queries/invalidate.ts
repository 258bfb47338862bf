import type { MutationFunctionContext } from '@tanstack/react-query';

/**
 * For `onSettled`: has every query fetched again whose key begins with one of these names, as far as it is on screen.
 * The mutation doesn't wait for it.
 */
export const invalidate =
  (...names: string[]) =>
  (_data: unknown, _error: unknown, _variables: unknown, _kept: unknown, { client }: MutationFunctionContext) =>
    names.forEach((name) => void client.invalidateQueries({ queryKey: [name] }));
