import { openScene } from '../mount/openScene';
import { sendSignal } from '../sendSignal';
import { expect, test } from '../test';

const postEditor = { scene: 'route', choices: { route: 'channel-post-edit', as: 'ann' } };
const studio = { scene: 'studioSheets', choices: {} };

/** What is pressed one after another, and the last that can then be read or pressed. */
const cases = [
  { ...postEditor, presses: ['Open channel-post-edit', 'Upload Image'], last: 'Choose from my photos' },
  { ...studio, presses: ['Open the menu'], last: 'Pin the message from Ann' },
  { ...studio, presses: ['Open the settings'], last: 'Chat Settings' },
  { ...studio, presses: ['Open the ranking'], last: 'Sponsor 12' },
];

/** On a small phone, whose system draws three buttons over the lowest part of the window. */
const height = 640;
const buttons = 48;
test.use({ viewport: { width: 360, height } });

for (const { scene, choices, presses, last } of cases) {
  test(`"${last}" can be scrolled above an Android's three buttons`, async ({ page }) => {
    await openScene(page, scene, choices);
    await sendSignal(page, { type: 'phone', change: { hasButtons: true } });
    for (const text of presses) await page.getByText(text, { exact: true }).click();
    const getEnd = () =>
      page.getByText(last).evaluate((text) => {
        text.scrollIntoView({ block: 'start' });
        return text.getBoundingClientRect().bottom;
      });
    await expect.poll(getEnd).toBeLessThanOrEqual(height - buttons);
  });
}
