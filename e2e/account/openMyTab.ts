import type { Page } from '@playwright/test';
import { openSignIn, signIn } from '../signIn';

export async function openMyTab(page: Page, email: string) {
  await page.goto('/auth');
  await openSignIn(page);
  await signIn(page, email);
  await page.getByRole('tab', { name: 'My' }).click();
}
