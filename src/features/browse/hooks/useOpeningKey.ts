import { useState } from 'react';

/**
 * A key for the content of a screen that is opened again while it is still in the stack: with new parameters it starts
 * anew, as a screen of its own would.
 */
export function useOpeningKey(params: object): number {
  const [opening, setOpening] = useState({ params, key: 0 });
  if (opening.params === params) return opening.key;
  const key = opening.key + 1;
  setOpening({ params, key });
  return key;
}
