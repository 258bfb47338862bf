import { signIn } from '../signIn';
import { expect, test } from '../test';

test('a phone that was turned to its side and back shows the live view as it was', async ({ page }) => {
  await page.setViewportSize({ width: 1200, height: 1000 });
  await page.goto('/phone?device=ios');
  const app = page.frameLocator('iframe');
  const width = () => app.locator('html').evaluate(() => window.innerWidth);
  const input = app.getByRole('button', { name: 'Sign In', exact: true });

  await app.getByRole('button', { name: /Ramen from scratch/ }).first().click();
  await input.click({ trial: true });
  const place = await input.boundingBox();
  await page.getByRole('button', { name: 'Turn left' }).click();
  await expect.poll(width).toBe(800);
  await page.getByRole('button', { name: 'Turn right' }).click();
  await expect.poll(width).toBe(400);
  await expect.poll(() => input.boundingBox()).toEqual(place);
});

const tablets = [
  { after: 'the small window', size: [820, 1180], leave: 'Home', passing: 240, comeBack: 'Back to full size' },
  { after: 'full screen on its side', size: [1180, 820], leave: 'Turn left', passing: 820, comeBack: 'Turn right' },
] as const;

for (const { after, size, leave, passing, comeBack } of tablets) {
  test(`cards on a tablet have their sizes again after ${after}`, async ({ page }) => {
    await page.setViewportSize({ width: 1600, height: 1300 });
    await page.goto(`/phone?width=${size[0]}&height=${size[1]}`);
    const app = page.frameLocator('iframe');
    const width = () => app.locator('html').evaluate(() => window.innerWidth);
    /** Stands below cards of all kinds. */
    const lastTitle = app.getByText('For a quiet evening');

    await app.getByRole('button', { name: /Ramen from scratch/ }).first().click();
    await app.getByTitle('Live stream').waitFor();
    const place = await lastTitle.boundingBox();
    await page.getByRole('button', { name: leave, exact: true }).click();
    await expect.poll(width).toBe(passing);
    await page.getByRole('button', { name: comeBack }).click();
    await expect.poll(width).toBe(size[0]);
    await expect.poll(() => lastTitle.boundingBox()).toEqual(place);
  });
}

test('a link opens its screen above Home, whether the application runs or not', async ({ page }) => {
  await page.setViewportSize({ width: 1200, height: 1000 });
  await page.goto('/phone');
  const app = page.frameLocator('iframe');
  const openAndLeave = async () => {
    await page.getByRole('button', { name: 'Open' }).click();
    await expect(app.getByRole('tab', { name: 'Community' })).toBeVisible();
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await expect(app.getByRole('tab', { name: 'Home' })).toBeVisible();
  };
  await expect(app.getByRole('tab', { name: 'Home' })).toBeVisible();
  await openAndLeave();
  await page.getByRole('button', { name: 'Close app' }).click();
  await openAndLeave();
});

test("the phone's own keyboard writes a post of two lines", async ({ page }) => {
  await page.setViewportSize({ width: 1200, height: 1000 });
  await page.goto('/phone');
  await page.getByRole('button', { name: 'Low', exact: true }).click();
  const app = page.frameLocator('iframe');
  await app.getByRole('tab', { name: 'My' }).click();
  await app.getByRole('button', { name: 'Sign In', exact: true }).click();
  await signIn(app, 'ann@kivo.test');
  await app.getByRole('tab', { name: 'My' }).click();
  for (const name of ['Edit Channel Info', 'Community', 'Submit Post']) {
    await app.getByRole('button', { name, exact: true }).last().click();
  }
  const text = app.getByRole('textbox').last();
  await text.click();
  for (const key of ['a', '⏎', 'b']) await page.getByRole('button', { name: key, exact: true }).click();
  await expect(text).toHaveValue('a\nb');
});
