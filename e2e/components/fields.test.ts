import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

test('a birth date takes digits alone and tells once that a field was left', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openScene(page, 'fields');
  const year = page.getByPlaceholder('YYYY');
  await expect(year).toBeFocused();
  await page.evaluate(() => navigator.clipboard.writeText('19a8-0'));
  await page.keyboard.press('Control+V');
  await expect(year).toHaveValue('198');
  await page.getByPlaceholder('Month').click();
  await expect(page.getByPlaceholder('MM')).toBeFocused();
  await expect(page.getByText('Left 1 times')).toBeVisible();
});

test('a long line under a field wraps', async ({ page }) => {
  await openScene(page, 'fields');
  await expect(page.getByText('Eight letters or more')).toBeInViewport({ ratio: 1 });
});

test('a form leads from field to field and says under each what is wrong with it', async ({ page }) => {
  await openScene(page, 'fields');
  const address = page.getByRole('textbox', { name: 'Address' });
  await address.fill('ann@kivo.test');
  await address.press('Enter');
  const code = page.getByRole('textbox', { name: 'Code' });
  await expect(code).toBeFocused();
  await code.pressSequentially('1234567');
  await expect(code).toHaveValue('123456');
  await page.getByRole('button', { name: 'Verify' }).click();
  await expect(page.getByText('Nobody has this address.')).toBeVisible();
  await expect(page.getByText('The code goes there.')).toBeHidden();
});
