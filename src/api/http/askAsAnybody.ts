import { toError } from './createInstance';

/** Loads a text as a video player does, without headers that tell who asks. Fails with the same errors as `Api`. */
export async function askAsAnybody(address: string): Promise<string> {
  const response = await fetch(address);
  if (!response.ok) throw await toError(`GET ${address}`, response);
  return response.text();
}
