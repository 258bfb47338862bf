import type { HttpResponse } from './createInstance';

/** For a write whose answer is read: one that holds nothing counts as lost, so that nobody takes it for a yes. */
export async function withAnswer<Body>(write: Promise<HttpResponse<Body | undefined>>): Promise<HttpResponse<Body>> {
  const { status, data } = await write;
  if (data === undefined) throw new Error(`An answer without content: ${status}`);
  return { status, data };
}
