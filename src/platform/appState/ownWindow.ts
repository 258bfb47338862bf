let windows = 0;

/**
 * Whether the application has opened a window of the system's: a picker, the share sheet, or a question for a permission.
 * Android pauses the application above each of them, though nobody has left it.
 */
export const hasOwnWindow = () => windows > 0;

/** To be given the answer to whatever opens such a window. It counts as open until then. */
export async function inOwnWindow<Answer>(answer: Promise<Answer>): Promise<Answer> {
  windows += 1;
  try {
    return await answer;
  } finally {
    windows -= 1;
  }
}
