import { openChannel } from '../channel/openChannel';
import { startAs } from '../signIn';
import { expect, test } from '../test';

// A click scrolls to what it presses, and waits for as long as something else lies on it.
test('beside the mini player everything on a page can be pressed', async ({ page }) => {
  await startAs(page, 'ann');
  await page.getByRole('link', { name: /^Ramen from scratch/ }).first().click();
  await page.locator('[title="Live stream"]').waitFor();
  await page.keyboard.press('Escape');

  await page.getByRole('tab', { name: 'Category' }).click();
  const last = page.getByRole('link', { name: 'Fashion & Beauty' });
  await page.getByRole('link', { name: /^Cooking/ }).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(last).toBeInViewport({ timeout: 500 });
  }).toPass();
  await page.getByRole('button', { name: 'To the top' }).click();
  await expect(last).not.toBeInViewport();

  await openChannel(page, 'ann');
  await page.getByRole('tab', { name: 'Community' }).click();
  await page.getByRole('button', { name: /^Comments, / }).last().click();
  await page.getByRole('button', { name: 'Emoticons' }).click();
  await page.getByText('Default', { exact: true }).click();
  await page.getByText('😎', { exact: true }).click();
  await expect(page.getByRole('textbox')).toHaveText('😎');
});
