import type { Locator, Page } from '@playwright/test';
import { openChannel } from '../channel/openChannel';
import { getPlace } from '../getPlace';
import { pullSheet } from '../pullSheet';
import { startAs } from '../signIn';
import { stopClock } from '../stopClock';
import { expect, test } from '../test';

/** Presses something with a hand that isn't steady. */
async function pressTrembling(page: Page, control: Locator) {
  await control.hover();
  const { x, y, width, height } = (await control.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + 8, y + height / 2, { steps: 4 });
  await page.mouse.up();
}

test('a list follows the mouse and rolls on, and a press while it rolls stops it and opens nothing', async ({ page }) => {
  await page.clock.install();
  await page.goto('/');
  // On a busy machine the press may last so long that it counts as another one.
  await expect(async () => {
    await pressTrembling(page, page.getByRole('tab', { name: 'Live' }));
    await expect(page.getByRole('tab', { name: 'Live', selected: true })).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expect(page.getByRole('button', { name: /^LIVE, Ramen/ }).last()).toBeVisible();
  await pullSheet(page, 600, 300);
  expect(await getPlace(page)).toBeCloseTo(290, -1);
  await expect(async () => {
    await pullSheet(page, 600, 300);
    await page.getByRole('button', { name: 'To the top' }).click({ timeout: 500 });
  }).toPass();
  await expect.poll(() => getPlace(page)).toBe(0);

  await stopClock(page);
  await page.mouse.move(200, 600);
  await page.mouse.down();
  // Larger steps, which come in a burst, might throw it to its end.
  await page.mouse.move(200, 400, { steps: 40 });
  await page.mouse.up();
  const released = await getPlace(page);
  await page.clock.runFor(100);
  const place = await getPlace(page);
  expect(place).toBeGreaterThan(released);
  await page.mouse.click(200, 400);
  await page.clock.runFor(2000);
  expect(await getPlace(page)).toBe(place);
});

test('the mouse alone raises a sheet, and then scrolls it to its end', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await startAs(page, 'tom');
  await openChannel(page, 'ann');
  await page.getByRole('button', { name: 'Subscribe', exact: true }).click();
  const title = page.getByText('Subscribe for 30 Days');
  const getTop = async () => (await title.boundingBox())!.y;
  await expect.poll(getTop).toBeLessThan(300);
  await pullSheet(page, 500, 250);
  await expect.poll(getTop).toBeLessThan(100);
  const top = await getTop();
  await pullSheet(page, 500, 250);
  expect(await getTop()).toBe(top);
  const terms = (await page.getByText('I have read the terms and I agree').boundingBox())!;
  await page.mouse.click(terms.x + 20, terms.y + 5);
  await expect(page.getByRole('button', { name: '$4.99 (30Day) Subscribe' })).toBeEnabled();
});
