import type { Page } from '@playwright/test';
import { openScene } from './mount/openScene';
import { expect, test } from './test';
import { watchPlaylists } from './watchPlaylists';

async function swipe(page: Page) {
  await page.mouse.move(300, 120);
  await page.mouse.down();
  await page.mouse.move(100, 120, { steps: 8 });
  await page.mouse.up();
}

test('only a card that rests in the centre plays', async ({ page }) => {
  const { channels } = watchPlaylists(page);
  await openScene(page, 'carousel');
  const video = page.locator('video');
  await expect.poll(() => channels).toEqual(['ann']);

  for (let card = 0; card < 3; card += 1) {
    await swipe(page);
    await page.waitForTimeout(400);
    await expect(video).toHaveCount(0);
  }
  await expect(page.getByRole('button', { name: 'Stop' })).toBeVisible();
  expect(channels).toEqual(['ann', 'mali']);
});

test('a preview that fails is tried again, later each time', async ({ page }) => {
  const { channels } = watchPlaylists(page);
  await page.route('**/ann/master.m3u8', (route) => route.fulfill({ status: 404 }));
  await page.clock.install({ time: 0 });
  await openScene(page, 'carousel');
  await expect.poll(() => channels.length).toBe(1);
  await page.clock.pauseAt(60_000);
  await expect.poll(() => channels.length).toBe(2);
  await expect(page.locator('video')).toHaveCount(0);
  await page.clock.runFor(2900);
  expect(channels.length).toBe(2);
  await page.clock.runFor(200);
  await expect.poll(() => channels.length).toBe(3);
});
