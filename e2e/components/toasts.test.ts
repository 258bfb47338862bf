import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

test('a toast stays for two seconds, and of eleven the newest ten stand above each other', async ({ page }) => {
  const toasts = page.getByRole('status');
  await page.clock.install();
  await openScene(page, 'toasts');
  await page.clock.pauseAt(Date.now() + 60_000);

  await page.getByRole('button', { name: 'One' }).click();
  await page.clock.runFor(1900);
  await expect(toasts).toHaveCSS('opacity', '1');
  await page.clock.runFor(300);
  await expect(toasts).toHaveCount(0);

  await page.getByRole('button', { name: 'Eleven' }).click();
  await expect(toasts).toHaveText(['2', '3', '4', '5', '6', '7', '8', '9', '10', '11']);
  const tops = await toasts.evaluateAll((all) => all.map((toast) => toast.getBoundingClientRect().top));
  expect(tops).toEqual(tops.toSorted((one, other) => one - other));
});

test('a toast takes no press but on its own button', async ({ page }) => {
  await openScene(page, 'toasts');
  await page.getByRole('button', { name: 'With a way back' }).click();
  await page.getByText('Removed').click({ force: true });
  await expect(page.getByText('Pressed beneath')).toBeVisible();
  await page.getByText('Undo').click();
  await expect(page.getByText('Back again')).toBeVisible();
});
