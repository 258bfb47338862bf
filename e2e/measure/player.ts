import type { Page } from '@playwright/test';
import { openScene } from '../mount/openScene';

const ROUNDS = 9;

/** In this time the application loads the player's page beforehand, as after every start. */
const START_TIME = 3500;

/** Notes when somebody presses and when a stream shows its first picture, in the page and in the frames within. */
function watchMoments() {
  const { tell } = window as unknown as { tell: (what: string, time: number) => void };
  const now = (time: number) => performance.timeOrigin + time;
  document.addEventListener('pointerup', ({ timeStamp }) => tell('start', now(timeStamp)), true);
  document.addEventListener(
    'playing',
    ({ target }) => (target as HTMLVideoElement).requestVideoFrameCallback((time) => tell('picture', now(time))),
    true,
  );
  if (window !== window.top || window.location.pathname !== '/player') return;
  tell('start', now(0));
  const text = JSON.stringify({ action: 'app-webview-post-channelId', data: { channelId: 'ann' } });
  document.addEventListener('DOMContentLoaded', () => window.postMessage(text, '*'));
}

function toText(times: number[]) {
  const sorted = times.toSorted((one, other) => one - other).map(Math.round);
  return `${sorted[Math.floor(sorted.length / 2)]} ms (median), ${sorted[0]} to ${sorted.at(-1)} ms`;
}

/** How long a stream takes to its first picture: in the application from the press, and in the player's page alone. */
export default async function measurePlayer(page: Page) {
  await page.context().grantPermissions(['local-network-access']);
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

  const fromPress: number[] = [];
  const alone: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await openScene(page, 'livePlayer');
    await page.waitForTimeout(START_TIME);
    fromPress.push(await timePicture(() => page.getByText('ann', { exact: true }).click()));

    const playerPage = new URL('/player', page.url());
    playerPage.port = String(Number(playerPage.port) + 1);
    alone.push(await timePicture(() => page.goto(playerPage.href)));
  }
  return { 'from the press': toText(fromPress), 'the page alone': toText(alone) };
}
