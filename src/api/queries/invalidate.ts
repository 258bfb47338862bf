import type { MutationFunctionContext } from '@tanstack/react-query';

type OnSettled<Result> = (
  data: unknown,
  error: unknown,
  variables: unknown,
  kept: unknown,
  context: MutationFunctionContext,
) => Result;

/** Has every query fetched again whose key begins with one of these names, as far as it is on screen. */
const fetchAgain = (names: string[], { client }: MutationFunctionContext) =>
  names.map((name) => client.invalidateQueries({ queryKey: [name] }));

/** For `onSettled`: fetches again what the change concerns. The mutation doesn't wait for it. */
export const invalidate =
  (...names: string[]): OnSettled<void> =>
  (_data, _error, _variables, _kept, context) =>
    void fetchAgain(names, context);

/** The same, and the mutation lasts until the answers are there: for a switch, which has to show what it switches. */
export const refetch =
  (...names: string[]): OnSettled<Promise<unknown>> =>
  (_data, _error, _variables, _kept, context) =>
    Promise.all(fetchAgain(names, context));
