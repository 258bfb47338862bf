import type { Page } from '@playwright/test';
import { openSignIn, signIn } from '../signIn';
import { sendSignal } from '../sendSignal';

/** Opens a channel's page in the running application. */
export const openChannel = (page: Page, channelId: string) =>
  sendSignal(page, { type: 'url', url: `kivo://channel-detail/${channelId}` });

/** Starts the application as a member, named by their channel. */
export async function startAs(page: Page, member: string) {
  await page.context().grantPermissions(['local-network-access']);
  await page.goto('/auth');
  await openSignIn(page);
  await signIn(page, `${member}@kivo.test`);
  await page.getByRole('tab', { name: 'Following' }).waitFor();
}
