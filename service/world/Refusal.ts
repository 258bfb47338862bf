import type { TextKey } from '../texts/say';

/** What the service may refuse with. The message of each code stands in `texts`. */
export type RefusalCode = Extract<TextKey, `${'API' | 'MEM' | 'CHA' | 'STR' | 'VOD'}${number}`> | 'ITE10007';

/** Thrown wherever the service says no. Whoever was asked makes an answer of it, in the asker's language. */
export class Refusal extends Error {
  constructor(
    readonly code: RefusalCode,
    readonly data?: unknown,
  ) {
    super(code);
  }
}
