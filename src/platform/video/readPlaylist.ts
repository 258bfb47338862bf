/** The text of an HLS playlist. A page that says why there is none is no playlist. */
export async function readPlaylist(uri: string, signal?: AbortSignal): Promise<string> {
  const response = await fetch(uri, { signal });
  if (!response.ok) throw new Error(`Playlist: ${response.status}`);
  return response.text();
}

/** Whether a playlist, or that of its first quality, tells that nothing follows. One that can't be read tells nothing. */
export async function hasEnded(uri: string): Promise<boolean> {
  const playlist = await readPlaylist(uri).catch(() => '');
  const [, quality] = /^#EXT-X-STREAM-INF.*\s+^([^#\s]+)/m.exec(playlist) ?? [];
  return quality ? hasEnded(new URL(quality, uri).href) : playlist.includes('#EXT-X-ENDLIST');
}
