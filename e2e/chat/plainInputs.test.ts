import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

test('plain inputs send what was typed once, and lead to the sign-in while typing is not allowed', async ({ page }) => {
  await openScene(page, 'plainInputs');
  const chat = page.getByRole('textbox', { name: 'Start Chatting' });
  await chat.click();
  await page.keyboard.type('Hello 😀 there');
  await expect(page.locator('img[src^=data]')).toBeVisible();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Sent: ')).toHaveText(['Sent: Hello 😀 there']);
  await expect(chat).toHaveValue('');

  await page.getByRole('button', { name: 'Sign In' }).click();
  await expect(page.getByText('Asked to sign in')).toBeVisible();
});
