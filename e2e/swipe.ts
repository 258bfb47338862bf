import type { Locator, Page } from '@playwright/test';

interface Way {
  x?: number;
  y?: number;
  /** Milliseconds in which the finger rests before it leaves, so that nothing is flung. */
  rest?: number;
}

const STEPS = 10;

/**
 * Moves a finger from the middle of something, as soon as that stands still, on a page that was opened with `hasTouch`. A
 * wheel, a mouse and `tap()` also reach what no finger can scroll.
 */
export async function swipe(page: Page, from: Locator, { x = 0, y = 0, rest = 0 }: Way) {
  const element = (await from.elementHandle())!;
  await element.waitForElementState('stable');
  const box = (await element.boundingBox())!;
  const start = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', start);
  for (let step = 1; step <= STEPS; step += 1) {
    await touch('touchMove', { x: start.x + (x * step) / STEPS, y: start.y + (y * step) / STEPS });
  }
  for (const distance of rest ? [1, 2] : []) {
    await page.waitForTimeout(rest);
    await touch('touchMove', { x: start.x + x + distance, y: start.y + y });
  }
  await touch('touchEnd');
  await screen.detach();
}
