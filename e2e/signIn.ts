import type { FrameLocator, Page } from '@playwright/test';
import { expect } from '@playwright/test';
import { DEMO_PASSWORD } from '@service/world/seed/members';

/** Where the application stands: a page of its own, or the phone frame's window. */
type View = Page | FrameLocator;

/** Goes from the hub to the sign-in with an e-mail address, if it isn't there. A press on a hub that slides in may miss. */
export async function openSignIn(page: View) {
  const email = page.getByPlaceholder('Enter email');
  await expect(async () => {
    // On a busy machine it may have opened after all.
    if (!(await email.isVisible())) await page.getByRole('button', { name: 'Email Sign In' }).click({ timeout: 2000 });
    await expect(email).toBeVisible({ timeout: 2000 });
  }).toPass();
}

/** Signs in with an e-mail address, from the hub on. */
export async function signIn(page: View, email: string, password = DEMO_PASSWORD) {
  await openSignIn(page);
  await page.getByPlaceholder('Enter email').fill(email);
  await page.getByPlaceholder('Enter password').fill(password);
  await page.getByRole('button', { name: 'Sign In', exact: true }).click();
}

/** Starts the application as a member, named by their channel. */
export async function startAs(page: Page, member: string) {
  await page.context().grantPermissions(['local-network-access']);
  await page.goto('/auth');
  await signIn(page, `${member}@kivo.test`);
  await page.getByRole('tab', { name: 'Following' }).waitFor();
}
