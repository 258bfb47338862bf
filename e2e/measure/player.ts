import type { Page } from '@playwright/test';
import { getQuantile } from '../getQuantile';

const ROUNDS = 9;

/** In this time the application loads the player beforehand, as after every start. */
const START_TIME = 3500;

/** Tells when somebody presses, and when the player's page, alone or in the application, shows its first picture. */
function watchMoments() {
  const { tell } = window as unknown as { tell: (what: 'start' | 'picture', time: number) => void };
  const now = (time: number) => performance.timeOrigin + time;
  document.addEventListener('pointerup', ({ timeStamp }) => tell('start', now(timeStamp)), true);
  if (window.location.pathname !== '/player') return;
  document.addEventListener(
    'playing',
    ({ target }) => (target as HTMLVideoElement).requestVideoFrameCallback((time) => tell('picture', now(time))),
    true,
  );
  if (window !== window.top) return;
  tell('start', now(0));
  const text = JSON.stringify({ action: 'app-webview-post-channelId', data: { channelId: 'ann' } });
  document.addEventListener('DOMContentLoaded', () => window.postMessage(text, '*'));
}

const toText = (times: number[]) =>
  `${getQuantile(times, 0.5).toFixed()} ms (${Math.min(...times).toFixed()} to ${Math.max(...times).toFixed()})`;

/** How long a stream takes to its first picture: from the press on its card, and in the player's page alone. */
export default async function measurePlayer(page: Page) {
  let start = 0;
  let showPicture: (time: number) => void;
  await page.exposeBinding('tell', (_, what: 'start' | 'picture', time: number) => {
    if (what === 'start') start = time;
    else showPicture(time - start);
  });
  await page.addInitScript(watchMoments);
  const timePicture = async (open: () => Promise<unknown>) => {
    const picture = new Promise<number>((resolve) => (showPicture = resolve));
    await open();
    return picture;
  };

  const fromCard: number[] = [];
  const alone: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await page.goto('/');
    const card = page.getByRole('link', { name: 'Ramen from scratch' }).first();
    await card.waitFor();
    await page.waitForTimeout(START_TIME);
    fromCard.push(await timePicture(() => card.click()));

    const playerPage = new URL('/player', page.url());
    playerPage.port = String(Number(playerPage.port) + 1);
    alone.push(await timePicture(() => page.goto(playerPage.href)));
  }
  return {
    'from the card': toText(fromCard),
    'the page alone': toText(alone),
    'the application adds': toText(fromCard.map((time, round) => time - alone[round]!)),
  };
}
