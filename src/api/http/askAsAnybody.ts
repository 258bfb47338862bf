import { toError } from './createInstance';

/** Loads what players load too, with not a word on who asks. Fails as the clients do. */
export async function askAsAnybody(address: string): Promise<string> {
  const response = await fetch(address);
  if (!response.ok) throw await toError(`GET ${address}`, response);
  return response.text();
}
