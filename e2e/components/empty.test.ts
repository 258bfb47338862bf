import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

test('an empty state draws one icon and two buttons, whatever else it is given', async ({ page }) => {
  await openScene(page, 'empty');
  await expect(page.getByText('Later')).toBeVisible();
  await expect(page.getByText('Share')).toBeVisible();
  await expect(page.getByText('Third')).toHaveCount(0);
  await expect(page.getByText('Not drawn')).toHaveCount(0);
});

test.describe('on a sharp screen', () => {
  test.use({ deviceScaleFactor: 3 });
  test('what covers the window while something runs is as large as the window', async ({ page }) => {
    await openScene(page, 'loading');
    const cover = page.getByRole('progressbar');
    await expect(cover).toBeVisible();
    expect(await cover.boundingBox()).toEqual({ x: 0, y: 0, width: 400, height: 800 });
  });
});
