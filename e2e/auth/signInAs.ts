import type { FrameLocator, Page } from '@playwright/test';
import { expect } from '@playwright/test';
import { pressInView } from '../pressInView';

/**
 * Presses a button that leads to a provider's page, and returns that page. A press on a hub that still slides in may miss.
 * `view` is where the button stands, if not on the page itself.
 */
export async function openProvider(page: Page, button: string, view: Page | FrameLocator = page): Promise<Page> {
  const opened: Page[] = [];
  page.once('popup', (provider) => opened.push(provider));
  await expect(async () => {
    if (opened.length === 0) await pressInView(view.getByRole('button', { name: button, exact: true }));
    await expect.poll(() => opened.length, { timeout: 5000 }).toBe(1);
  }).toPass();
  return opened[0]!;
}

/** Signs in as whoever bears these words on the provider's page, which closes by itself. */
export async function signInAs(page: Page, button: string, words: string | RegExp) {
  const provider = await openProvider(page, button);
  await Promise.all([provider.waitForEvent('close'), provider.getByRole('button', { name: words }).first().click()]);
}
