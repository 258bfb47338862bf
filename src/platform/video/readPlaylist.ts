/** The text of an HLS playlist. A page that says why there is none is no playlist. */
export async function readPlaylist(uri: string, signal: AbortSignal): Promise<string> {
  const response = await fetch(uri, { signal });
  if (!response.ok) throw new Error(`Playlist: ${response.status}`);
  return response.text();
}
