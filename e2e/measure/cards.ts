import type { Page } from '@playwright/test';
import { openScene } from '../mount/openScene';

/** Pixels a second, as a wheel or a quick thumb moves a list. */
const SPEED = 1500;
const WAY = 15_000;

/** Notes for each frame what the list has built and whether it covers what is seen. */
function watchList() {
  const list = [...document.querySelectorAll('div')].find((element) => getComputedStyle(element).overflowY === 'auto')!;
  const { top, bottom } = list.getBoundingClientRect();
  const frames = { times: [] as number[], mostRows: 0, empty: 0, latePictures: 0 };
  let last = performance.now();
  const look = () => {
    const now = performance.now();
    frames.times.push(now - last);
    last = now;
    const rows = [...list.firstElementChild!.children].filter(({ childElementCount }) => childElementCount > 0);
    frames.mostRows = Math.max(frames.mostRows, rows.length);
    const isCovered =
      rows[0]!.getBoundingClientRect().top <= top + 50 && rows.at(-1)!.getBoundingClientRect().bottom >= bottom;
    if (!isCovered) frames.empty += 1;
    const isLate = [...list.querySelectorAll('img')].some((picture) => {
      const box = picture.getBoundingClientRect();
      return !picture.complete && box.bottom > top && box.top < bottom;
    });
    if (isLate) frames.latePictures += 1;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  Object.assign(window, { frames });
}

/** A list of 1,000 cards under the wheel, on this machine and on one that is four times slower. */
export default async function measureCards(page: Page) {
  const findings: Record<string, string> = {};
  const devtools = await page.context().newCDPSession(page);
  for (const slowdown of [1, 4]) {
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    await openScene(page, 'cards', { count: '1000' });
    await page.getByText('Viewers').first().waitFor();
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await page.evaluate(watchList);
    await devtools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 400,
      yDistance: -WAY,
      speed: SPEED,
      gestureSourceType: 'mouse',
    });
    const { times, mostRows, empty, latePictures } = await page.evaluate(
      () => (window as unknown as { frames: { times: number[]; mostRows: number; empty: number; latePictures: number } }).frames,
    );
    const sorted = times.toSorted((one, other) => one - other);
    const at = (part: number) => `${Math.round(sorted[Math.floor(part * (sorted.length - 1))]!)} ms`;
    findings[slowdown === 1 ? 'this machine' : `${slowdown} times slower`] =
      `${times.length} frames, ${empty} with an empty row, ${latePictures} with a picture on its way; ` +
      `frame time ${at(0.5)} (median), ${at(0.95)} (95 %), ${at(1)} (longest); at most ${mostRows} of 1000 rows built`;
  }
  return findings;
}
