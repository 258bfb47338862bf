import type { Page } from '@playwright/test';
import { pressInView } from '../pressInView';

/** Presses a button that leads to a provider's page, and returns that page. */
export async function openProvider(page: Page, button: string): Promise<Page> {
  const [provider] = await Promise.all([
    page.waitForEvent('popup'),
    pressInView(page.getByRole('button', { name: button, exact: true })),
  ]);
  return provider;
}

/** Signs in as whoever bears these words on the provider's page, which closes by itself. */
export async function signInAs(page: Page, button: string, words: string | RegExp) {
  const provider = await openProvider(page, button);
  await Promise.all([provider.waitForEvent('close'), provider.getByRole('button', { name: words }).first().click()]);
}
