import type { Page } from '@playwright/test';

/** Notes which channels' streams the page asks to play, in order, and as which client. */
export function watchPlaylists(page: Page) {
  const channels: string[] = [];
  const clientIds: (string | undefined)[] = [];
  page.on('request', (request) => {
    const channel = /live\/(\w+)\/master\.m3u8/.exec(request.url())?.[1];
    if (!channel) return;
    channels.push(channel);
    clientIds.push(request.headers()['client-id']);
  });
  return { channels, clientIds };
}
