/** Does the work when somebody first needs its result, once for everybody. What has failed is tried again for the next. */
export function onFirstUse<Result>(work: () => Promise<Result>): () => Promise<Result> {
  let result: Promise<Result> | undefined;
  return () => {
    result ??= work().catch((error: unknown) => {
      result = undefined;
      throw error;
    });
    return result;
  };
}
