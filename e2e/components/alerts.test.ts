import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

test('only the confirming button confirms, and every way out closes', async ({ page }) => {
  await openScene(page, 'alerts');
  const alert = page.getByRole('dialog');
  const waysOut: [string, () => Promise<void>, string][] = [
    ['Block', () => page.getByRole('button', { name: 'Cancel' }).click(), 'close'],
    ['Block', () => page.keyboard.press('Escape'), 'close'],
    ['Block', () => page.mouse.click(200, 700), 'close'],
    ['Block', () => page.getByRole('button', { name: 'OK' }).click(), 'confirm close'],
    ['Notice', () => page.getByRole('button', { name: 'OK' }).click(), 'close'],
  ];

  const expected: string[] = [];
  for (const [name, leave, calls] of waysOut) {
    await page.getByRole('button', { name }).click();
    await expect(alert).toBeVisible();
    await leave();
    await expect(alert).toBeHidden();
    expected.push(calls);
    await expect(page.getByText('Calls:')).toHaveText(`Calls: ${expected.join(' ')}`);
  }
});
