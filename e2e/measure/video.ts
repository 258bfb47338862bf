import type { Page } from '@playwright/test';
import { getQuantile } from '../getQuantile';
import { openScene } from '../mount/openScene';

const ROUNDS = 9;
const OPENINGS = 30;

/** In this time the view's code is loaded beforehand, as after every start. */
const START_TIME = 2500;

type Watched = typeof window & { timers: Set<unknown> };

/** Tells how long after the last press a picture is shown that is new, and keeps count of the timers that run. */
function watchPage() {
  const { tell } = window as unknown as { tell: (time: number) => void };
  let start = 0;
  document.addEventListener('pointerup', ({ timeStamp }) => (start = timeStamp), true);
  for (const moment of ['playing', 'seeked']) {
    const listener = ({ target }: Event) =>
      (target as HTMLVideoElement).requestVideoFrameCallback((time) => tell(time - start));
    document.addEventListener(moment, listener, true);
  }

  const timers = new Set<unknown>();
  Object.assign(window, { timers });
  const { setTimeout, clearTimeout, setInterval, clearInterval } = window;
  Object.assign(window, {
    setTimeout(step: () => void, wait?: number) {
      const timer = setTimeout(() => {
        timers.delete(timer);
        step();
      }, wait);
      timers.add(timer);
      return timer;
    },
    clearTimeout(timer: number) {
      timers.delete(timer);
      clearTimeout(timer);
    },
    setInterval(step: () => void, wait?: number) {
      const timer = setInterval(step, wait);
      timers.add(timer);
      return timer;
    },
    clearInterval(timer: number) {
      timers.delete(timer);
      clearInterval(timer);
    },
  });
}

const toText = (times: number[]) =>
  `${getQuantile(times, 0.5).toFixed()} ms (${Math.min(...times).toFixed()} to ${Math.max(...times).toFixed()})`;

/** How fast a video shows, in its view and without anything around it, how fast it seeks, and what it leaves behind. */
export default async function measureVideo(page: Page) {
  let showPicture: (time: number) => void = () => undefined;
  await page.exposeBinding('tell', (_, time: number) => showPicture(time));
  await page.addInitScript(watchPage);
  const timePicture = async (act: () => Promise<unknown>) => {
    const picture = new Promise<number>((resolve) => (showPicture = resolve));
    await act();
    return picture;
  };
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  const inView: number[] = [];
  const alone: number[] = [];
  const seeks: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await openScene(page, 'videoPlayer');
    await page.waitForTimeout(START_TIME);
    alone.push(await timePicture(() => press('Bare')));
    await openScene(page, 'videoPlayer');
    await page.waitForTimeout(START_TIME);
    inView.push(await timePicture(() => press('101')));
    await page.waitForTimeout(START_TIME);
    seeks.push(await timePicture(() => page.mouse.dblclick(300, 120)));
  }

  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  const countLeftovers = async () => {
    await page.waitForTimeout(START_TIME);
    await devtools.send('HeapProfiler.collectGarbage');
    const { metrics } = await devtools.send('Performance.getMetrics');
    const timers = await page.evaluate(() => (window as unknown as Watched).timers.size);
    const listeners = metrics.find(({ name }) => name === 'JSEventListeners')?.value;
    return `${await page.locator('video').count()} videos, ${listeners} listeners, ${timers} timers`;
  };
  const close = () => page.keyboard.press('Escape');
  await close();
  const before = await countLeftovers();
  for (let opening = 0; opening < OPENINGS; opening += 1) {
    await timePicture(() => press('101'));
    await close();
  }
  return {
    'in the view': toText(inView),
    'the player alone': toText(alone),
    'the view adds': toText(inView.map((time, round) => time - alone[round]!)),
    'a double tap': toText(seeks),
    'after one opening': before,
    [`after ${OPENINGS} more`]: await countLeftovers(),
  };
}
