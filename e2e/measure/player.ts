import type { BrowserContext, Page } from '@playwright/test';
import { openScene } from '../mount/openScene';

const ROUNDS = 9;

/** Enough for the application to load the player's page beforehand, as it does after every start. */
const START_TIME = 3500;

/** Gives the moments of presses and of first pictures, from all pages and frames. */
async function listen(context: BrowserContext) {
  const moments = { press: 0, picture: 0 };
  let onPicture = () => undefined as void;
  await context.exposeBinding('tell', (_, what: 'press' | 'picture', time: number) => {
    moments[what] = time;
    if (what === 'picture') onPicture();
  });
  // Functions for the page are compiled with a call to this helper, which the other pages lack too.
  await context.addInitScript('globalThis.__name = (value) => value');
  await context.addInitScript(() => {
    const { tell } = window as unknown as { tell: (what: string, time: number) => void };
    const now = (time: number) => performance.timeOrigin + time;
    document.addEventListener('pointerup', ({ timeStamp }) => tell('press', now(timeStamp)), true);
    document.addEventListener(
      'playing',
      ({ target }) => (target as HTMLVideoElement).requestVideoFrameCallback((time) => tell('picture', now(time))),
      true,
    );
  });
  return { moments, nextPicture: () => new Promise<void>((resolve) => (onPicture = resolve)) };
}

function toText(times: number[]) {
  const sorted = times.toSorted((one, other) => one - other).map(Math.round);
  return `${sorted[Math.floor(sorted.length / 2)]} ms (median), ${sorted[0]} to ${sorted.at(-1)} ms`;
}

/** How long a stream takes to its first picture: in the application from the press, and in the player's page alone. */
export default async function measurePlayer(page: Page) {
  const context = page.context();
  await context.grantPermissions(['local-network-access']);
  const { moments, nextPicture } = await listen(context);
  const application: number[] = [];
  const alone: number[] = [];

  for (let round = 0; round < ROUNDS; round += 1) {
    await openScene(page, 'livePlayer');
    const playerPage = new URL('/player', page.url());
    playerPage.port = String(Number(playerPage.port) + 1);
    await page.waitForTimeout(START_TIME);
    const inApplication = nextPicture();
    await page.getByText('ann', { exact: true }).click();
    await inApplication;
    application.push(moments.picture - moments.press);
    await page.goto('about:blank');

    const bare = await context.newPage();
    await bare.addInitScript(() => {
      const text = JSON.stringify({ action: 'app-webview-post-channelId', data: { channelId: 'ann' } });
      document.addEventListener('DOMContentLoaded', () => window.postMessage(text, '*'));
    });
    const inPage = nextPicture();
    await bare.goto(playerPage.href);
    await inPage;
    alone.push(moments.picture - (await bare.evaluate(() => performance.timeOrigin)));
    await bare.close();
  }
  return { 'from the press': toText(application), 'the page alone': toText(alone) };
}
