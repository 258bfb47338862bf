import type { Locator, Page } from '@playwright/test';
import { openScene } from '../mount/openScene';
import { sendSignal } from '../sendSignal';
import { expect, test } from '../test';

const getReason = (page: Page, name: string) => page.getByRole('radio', { name });
const getField = (page: Page) => page.getByPlaceholder('Please enter additional feedback.');
const getQuestion = (page: Page) => page.getByText('You have unsaved changes. Do you want to cancel?');
const getButton = (page: Page) => page.getByRole('button', { name: 'Report', exact: true });

async function openSheet(page: Page) {
  await page.getByText('Open').click();
  await expect(getButton(page)).toBeInViewport({ ratio: 1 });
  await expect(getReason(page, 'Spam')).toBeChecked();
}

const pressBeside = (page: Page) => page.mouse.click(200, 20);

test.beforeEach(async ({ page }) => {
  await openScene(page, 'reportSheet');
  await openSheet(page);
});

test('a text that was not sent comes back with its sheet', async ({ page }) => {
  await getReason(page, 'Other').click();
  await expect(getButton(page)).toBeDisabled();
  await getField(page).fill(' A long story ');
  await getButton(page).click();
  await expect(page.getByText('1: {"reportType":3,"text":" A long story "}')).toBeVisible();

  // The first report fails, so the text is still unsent: whoever closes the sheet now is asked.
  await pressBeside(page);
  await expect(getQuestion(page)).toBeVisible();
  await page.getByText('Cancel', { exact: true }).click();
  await expect(getQuestion(page)).toBeHidden();
  await expect(getField(page)).toHaveValue(' A long story ');

  await pressBeside(page);
  await page.getByText('OK', { exact: true }).click();
  await expect(getField(page)).toBeHidden();
  await openSheet(page);
  await getReason(page, 'Other').click();
  await expect(getField(page)).toHaveValue('');
});

test('a sent text, and one under a reason that needs none, go without a question', async ({ page }) => {
  await getButton(page).click();
  await expect(page.getByText('1: {"reportType":1,"text":"Spam"}')).toBeVisible();
  await getReason(page, 'Other').click();
  await getField(page).fill('Twice');
  await getButton(page).click();
  await expect(page.getByText('2: {"reportType":3,"text":"Twice"}')).toBeVisible();
  await expect(getButton(page)).toBeHidden();

  await openSheet(page);
  await getReason(page, 'Other').click();
  await getField(page).fill('Forgotten');
  await getReason(page, 'Violence').click();
  await pressBeside(page);
  await expect(getButton(page)).toBeHidden();
  await expect(getQuestion(page)).toBeHidden();
});

test("a reason is in sight above the keyboard of a turned phone's browser", async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await getReason(page, 'Other').click();
  await getField(page).click();
  // The sheet has scrolled to the field before the window becomes lower.
  await page.waitForTimeout(700);
  await page.setViewportSize({ width: 844, height: 160 });
  await expect(getField(page)).toBeInViewport({ ratio: 0.95 });
});

for (const { os, bottom } of [
  { os: 'android', bottom: 24 },
  // There the keyboard brings the sheet to another of its positions.
  { os: 'ios', bottom: 34 },
]) {
  test(`a reason is written above the keyboard, and the sheet goes back with it (${os})`, async ({ page }) => {
    await openScene(page, 'reportSheet', { os });
    await openSheet(page);
    const getBottom = async (locator: Locator) => {
      const box = (await locator.boundingBox())!;
      return box.y + box.height;
    };
    const { height } = page.viewportSize()!;
    const getTop = async () => (await getReason(page, 'Spam').boundingBox())!.y;
    const expectRest = () => expect.poll(() => getBottom(getButton(page))).toBe(height - bottom);
    await expectRest();
    await getReason(page, 'Other').click();
    // The press has waited until the sheet stood still.
    const top = await getTop();
    await sendSignal(page, { type: 'phone', change: { keyboardHeight: 320 } });
    await getField(page).click();
    await expect.poll(() => getBottom(getButton(page))).toBeLessThan(height - 320);
    await expect.poll(() => getBottom(getField(page))).toBeLessThan(height - 320 - 48);
    await getField(page).blur();
    await expectRest();
    await expect.poll(getTop).toBe(top);
  });
}
