import type { Page } from '@playwright/test';

/**
 * Pulls a sheet from one height to another and lets it go at rest. A test's moves come in a burst, from which the toolkit
 * may read a throw the other way.
 */
export async function pullSheet(page: Page, from: number, to: number) {
  await page.mouse.move(200, from);
  await page.mouse.down();
  await page.mouse.move(200, to, { steps: 10 });
  await page.waitForTimeout(200);
  // What moved no more before its last step has no speed.
  await page.mouse.move(200, to + 1);
  await page.mouse.up();
}
