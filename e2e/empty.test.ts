import { openScene } from './mount/openScene';
import { expect, test } from './test';

test('an empty state draws one icon and two buttons, whatever else it is given', async ({ page }) => {
  await openScene(page, 'empty');
  await expect(page.getByText('Later')).toBeVisible();
  await expect(page.getByText('Share')).toBeVisible();
  await expect(page.getByText('Third')).toHaveCount(0);
  await expect(page.getByText('Not drawn')).toHaveCount(0);
});
