import type { Page } from '@playwright/test';
import type { RunningService } from '@service/server';
import { getQuantile } from '../getQuantile';
import { openScene } from '../mount/openScene';

const channelId = 'ann';
const ROUNDS = 5;

/** How far the picture moves between its expanded place and the mini player's, on a screen of 844. */
const WAY = 560;
const STEPS = 60;

type Watched = typeof window & { frames: number[]; isDragged: boolean };

/** Notes the time of each frame in which the picture follows the pointer. */
function watchFrames() {
  const watched = Object.assign(window, { frames: [] as number[], isDragged: false }) as Watched;
  document.addEventListener('pointerdown', () => (watched.isDragged = true), true);
  document.addEventListener('pointerup', () => (watched.isDragged = false), true);
  let last = performance.now();
  const look = () => {
    const now = performance.now();
    if (watched.isDragged) watched.frames.push(now - last);
    last = now;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

/** The live view is dragged to the mini player's place and back beside a busy chat, on a machine four times slower. */
export default async function measureDrag(page: Page, service: RunningService) {
  await page.context().grantPermissions(['local-network-access']);
  await openScene(page, 'livePlayer');
  await page.getByText(channelId, { exact: true }).click();
  await page.getByText('Welcome to the chat!').waitFor();

  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.evaluate(watchFrames);
  const flood = service.control.flood({ channelId, perSecond: 50, seconds: ROUNDS * 3 });
  for (let round = 0; round < ROUNDS; round += 1) {
    await page.mouse.move(195, 100);
    await page.mouse.down();
    await page.mouse.move(195, 100 + WAY, { steps: STEPS });
    await page.mouse.move(195, 100, { steps: STEPS });
    await page.mouse.up();
  }
  await flood;

  const frames = await page.evaluate(() => (window as Watched).frames);
  const at = (part: number) => `${Math.round(getQuantile(frames, part))} ms`;
  const inTime = frames.filter((time) => time <= 34).length / frames.length;
  return {
    frames: `${frames.length}, ${(inTime * 100).toFixed(1)} % of them within 34 ms`,
    'frame time': `${at(0.95)} in 95 of 100, ${at(1)} at worst`,
  };
}
