/** Ends as the request does or, if its answer isn't `isAwaited` by then, with a code: without one it would count as lost. */
export async function unlessAbandoned<Answer>(request: Promise<Answer>, isAwaited: () => boolean): Promise<Answer> {
  await Promise.allSettled([request]);
  if (!isAwaited()) throw Object.assign(new Error('Its sender is gone'), { code: 'ABANDONED' });
  return request;
}
