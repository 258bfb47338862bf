import type { Page } from '@playwright/test';
import { startAs } from '../signIn';

export async function openMyTab(page: Page, member: string) {
  await startAs(page, member);
  await page.getByRole('tab', { name: 'My' }).click();
}
