import type { Page } from '@playwright/test';
import { getQuantile } from '../getQuantile';
import { openScene } from '../mount/openScene';

/** Pixels a second: as a wheel or a quick thumb moves a list, and as one throw after the other does. */
const SPEED = 1500;
const THROW_SPEED = 8000;

/** How long the list is moved, in seconds. */
const DURATION = 10;

const watch = {
  times: [] as number[],
  mostRows: 0,
  emptyFrames: 0,
  bareFrames: 0,
  lateFrames: 0,
};

/** Notes for each frame what the list has built, and whether that fills what is seen. */
function watchList(frames: typeof watch) {
  /** How much room there may be above the first row. */
  const margin = 30;
  const list = [...document.querySelectorAll('div')].find((element) => getComputedStyle(element).overflowY === 'auto')!;
  const { top, bottom } = list.getBoundingClientRect();
  const isSeen = (element: Element) => {
    const box = element.getBoundingClientRect();
    return box.bottom > top && box.top < bottom;
  };
  let last = performance.now();
  const look = (now: number) => {
    frames.times.push(now - last);
    last = now;
    const rows = [...list.firstElementChild!.children].filter(({ childElementCount }) => childElementCount > 0);
    frames.mostRows = Math.max(frames.mostRows, rows.length);
    const seen = rows.filter(isSeen).map((row) => row.getBoundingClientRect());
    const isFilled = seen.length > 0 && seen[0]!.top <= top + margin && seen.at(-1)!.bottom >= bottom;
    if (!isFilled) frames.emptyFrames += 1;
    if (seen.length === 0) frames.bareFrames += 1;
    const isLate = [...list.querySelectorAll('img')].some((picture) => !picture.complete && isSeen(picture));
    if (isLate) frames.lateFrames += 1;
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  Object.assign(window, { frames });
}

/** A list of 1,000 cards under the wheel, on this machine and on one that is four times slower. */
export default async function measureCards(page: Page) {
  const findings: Record<string, string> = {};
  const devtools = await page.context().newCDPSession(page);
  for (const [name, slowdown, speed] of [
    ['this machine', 1, SPEED],
    ['4 times slower', 4, SPEED],
    ['4 times slower, thrown', 4, THROW_SPEED],
  ] as const) {
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    await openScene(page, 'cards', { count: '1000' });
    await page.getByText('Viewers').first().waitFor();
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await page.evaluate(watchList, watch);
    await devtools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 400,
      yDistance: -speed * DURATION,
      speed,
      gestureSourceType: 'mouse',
    });
    const frames = await page.evaluate(() => (window as unknown as { frames: typeof watch }).frames);
    const at = (part: number) => `${Math.round(getQuantile(frames.times, part))} ms`;
    findings[name] = [
      `${frames.times.length} frames, ${frames.emptyFrames} with an empty row, ${frames.bareFrames} without a card`,
      `${frames.lateFrames} with a picture on its way`,
      `at most ${frames.mostRows} of 1000 rows built`,
      `a frame takes ${at(0.5)} (median), ${at(0.95)} (95 %), ${at(1)} (longest)`,
    ].join(', ');
  }
  return findings;
}
