import type { FrameLocator, Page } from '@playwright/test';
import { expect } from '@playwright/test';
import { DEMO_PASSWORD } from '@service/world/seed/members';

/** Where the application stands: a page of its own, or the phone frame's window. */
type View = Page | FrameLocator;

/** Goes from the hub to the sign-in with an e-mail address. A press on a hub that still slides in may miss. */
export async function openSignIn(page: View) {
  const email = page.getByPlaceholder('Enter email');
  await expect(async () => {
    // On a busy machine it may have opened after all.
    if (!(await email.isVisible())) await page.getByRole('button', { name: 'Email Sign In' }).click({ timeout: 2000 });
    await expect(email).toBeVisible({ timeout: 2000 });
  }).toPass();
}

/** Fills in the sign-in with an e-mail address and sends it. */
export async function signIn(page: View, email: string, password = DEMO_PASSWORD) {
  await page.getByPlaceholder('Enter email').fill(email);
  await page.getByPlaceholder('Enter password').fill(password);
  await page.getByRole('button', { name: 'Sign In', exact: true }).click();
}
