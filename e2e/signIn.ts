import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '@service/world/seed/members';

/** Fills in the sign-in with an e-mail address and sends it. */
export async function signIn(page: Page, email: string, password = DEMO_PASSWORD) {
  await page.getByPlaceholder('Enter email').fill(email);
  await page.getByPlaceholder('Enter password').fill(password);
  await page.getByRole('button', { name: 'Sign In', exact: true }).click();
}
