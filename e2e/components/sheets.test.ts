import { openScene } from '../mount/openScene';
import { pullSheet } from '../pullSheet';
import { expect, test } from '../test';

const presses = (count: number) => `Back reached the view ${count} times`;

test('back closes one sheet a press, the latest first, and then reaches the view beneath', async ({ page }) => {
  await openScene(page, 'sheets');
  const quality = page.getByText('Row 1', { exact: true });
  const profile = page.getByText('A card as high as its content');
  const editor = page.getByText('The whole window');

  await page.getByText('Quality').click();
  await page.getByText('Profile').click();
  await expect(profile).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Escape');
  await expect(profile).toBeHidden();
  await expect(quality).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(quality).toBeHidden();
  await expect(page.getByText(presses(0))).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText(presses(1))).toBeVisible();

  // The view beneath has added its back key handler anew by now, and the sheets must still be asked before it.
  // Back closes a sheet that fills the screen only while another sheet is open beneath it.
  await page.getByText('Quality').click();
  await page.getByText('Editor above').click();
  await expect(editor).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Escape');
  await expect(editor).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(quality).toBeHidden();
  await page.getByText('Editor', { exact: true }).click();
  await expect(editor).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Escape');
  await expect(page.getByText(presses(2))).toBeAttached();
  await expect(editor).toBeVisible();
});

for (const os of ['android', 'ios']) {
  test(`two quick presses close two sheets (${os})`, async ({ page }) => {
    await openScene(page, 'sheets', { os });
    await page.getByText('Quality').click();
    await page.getByText('Profile').click();
    await expect(page.getByText('A card as high as its content')).toBeInViewport({ ratio: 1 });
    await page.keyboard.press('Escape');
    await page.keyboard.press('Escape');
    await expect(page.getByText('Row 1', { exact: true })).toBeHidden();
    await expect(page.getByText(presses(0))).toBeVisible();
  });
}

test('Back closes a sheet however soon after its opening it comes, and nothing beneath', async ({ page }) => {
  await openScene(page, 'sheets');
  const opener = page.getByRole('button', { name: 'Quality' });
  const row = page.getByText('Row 1', { exact: true });
  for (const frames of [0, 1, 2, 3, 4, 5]) {
    await opener.evaluate(async (button: HTMLElement, count) => {
      button.click();
      for (let frame = 0; frame < count; frame += 1) await new Promise(requestAnimationFrame);
      const press = (type: string) => window.dispatchEvent(new KeyboardEvent(type, { key: 'Escape' }));
      ['keydown', 'keyup'].forEach(press);
    }, frames);
    // A sheet that Escape didn't close would cover the button.
    await opener.click();
    await expect(row).toBeInViewport();
    await page.keyboard.press('Escape');
    await expect(row).toHaveCount(0);
  }
  await expect(page.getByText(presses(0))).toBeVisible();
});

test('Back closes a sheet on a phone without animations', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openScene(page, 'sheets');
  const row = page.getByText('Row 1', { exact: true });
  for (let turn = 0; turn < 2; turn += 1) {
    await page.getByRole('button', { name: 'Quality' }).click();
    await expect(row).toBeInViewport();
    await page.keyboard.press('Escape');
    await expect(row).toHaveCount(0);
  }
  await expect(page.getByText(presses(0))).toBeVisible();
});

test('a sheet that is asked for while it leaves comes back', async ({ page }) => {
  await openScene(page, 'sheets');
  const opener = page.getByRole('button', { name: 'Quality' });
  await opener.click();
  await expect(page.getByText('Position 0')).toBeVisible();
  await page.keyboard.press('Escape');
  await opener.click();
  // The button is out of reach once more, since the sheet covers it.
  await expect(opener).toHaveCount(0);
  await expect(page.getByText('Row 1', { exact: true })).toBeInViewport();
});

test('a sheet is dragged with the mouse and its content scrolled with the wheel', async ({ page }) => {
  await openScene(page, 'sheets');
  await page.getByText('Quality').click();
  await expect(page.getByText('Position 0')).toBeVisible();
  const row = page.getByText('Row 0', { exact: true });

  // The sheet is dragged by one of its buttons, and that must not press the button.
  const { y } = (await page.getByRole('button', { name: 'Profile' }).boundingBox())!;
  await pullSheet(page, y + 8, y - 192);
  await expect(page.getByText('Position 1')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await row.hover();
  await page.mouse.wheel(0, 1000);
  await expect(row).not.toBeInViewport();
  await pullSheet(page, 170, 780);
  await expect(page.getByText('Position -1')).toBeVisible();
});
