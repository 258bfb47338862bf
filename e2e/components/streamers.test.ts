import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

test('a follow button changes at once, keeps its change, and takes back a refused one', async ({ page }) => {
  await openScene(page, 'streamers');
  const row = (name: string) => page.getByRole('link', { name });
  const buttonOf = (name: string) => row(name).getByRole('button');

  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 900);
  await buttonOf('Sora (sora13)').click();
  await expect(buttonOf('Sora (sora13)')).toHaveText('Follow');
  await buttonOf('Bob (bob14)').click();
  await expect(buttonOf('Bob (bob14)')).toHaveText('Remove');
  await expect(page.getByText('-sora13 -bob14')).toHaveCount(1);

  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(row('Sora (sora13)')).toHaveCount(0, { timeout: 100 });
  }).toPass();
  await page.mouse.wheel(0, -100_000);
  await expect(buttonOf('Sora (sora13)')).toHaveText('Follow');
});
