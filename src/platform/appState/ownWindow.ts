import { nextReturn } from './nextReturn';

let windows = 0;

/**
 * Whether the application has opened a window of the system's: a picker, the share sheet, or a question for a permission.
 * Android pauses the application above each of them, though nobody has left it.
 */
export const hasOwnWindow = () => windows > 0;

/**
 * To be given the answer to whatever opens such a window. It counts as open until then, but not beyond the second return:
 * Android loses the answer when it builds the application's own window anew meanwhile. The first return may be that from a
 * question which comes before the camera.
 */
export function inOwnWindow<Answer>(answer: Promise<Answer>): Promise<Answer> {
  windows += 1;
  const close = () => void (windows -= 1);
  const closed = Promise.race([answer, nextReturn().then(nextReturn)]).then(close, close);
  return closed.then(() => answer);
}
