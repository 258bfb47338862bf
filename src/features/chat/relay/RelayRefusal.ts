import type { RelayResult } from './protocol';

/** The relay said no, or the connection was lost before it said anything. */
export class RelayRefusal extends Error {
  constructor(
    message: string,
    readonly result: RelayResult | 'lost',
  ) {
    super(`${message}: ${result}`);
  }
}
