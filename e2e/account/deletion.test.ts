import type { Page } from '@playwright/test';
import type { RunningService } from '@service/server';
import { DEMO_PASSWORD } from '@service/world/seed/members';
import { signInAs } from '../auth/signInAs';
import { expect, test } from '../test';
import { openMyTab } from './openMyTab';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

const deletions = ({ control }: RunningService) =>
  control.requests({ path: '/member/channel' }).filter(({ method }) => method === 'DELETE');

async function becomeAnnSings(page: Page) {
  await openMyTab(page, 'ann');
  await press(page, 'Switch Channel');
  await page.getByRole('radio', { name: /Ann_Sings/ }).click();
  await expect(page.getByText('You have changed to Ann_Sings.')).toBeVisible();
}

/** Goes through the deletion of ann's second channel, up to the step that asks for a proof. */
async function agreeToDeletion(page: Page) {
  await becomeAnnSings(page);
  await press(page, 'Switch Channel');
  // A press on a screen that still slides in may miss.
  await expect(async () => {
    await press(page, 'Manage Channel');
    await expect(page.getByText('Default Channel')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await press(page, 'Delete');
  await page.getByRole('checkbox').click();
  await press(page, 'OK');
}

test('a double press deletes one channel, and the member goes on as the one that the server chose', async ({
  page,
  service,
}) => {
  await agreeToDeletion(page);
  service.control.slow({ path: '/member/*', milliseconds: 400 });
  await page.getByPlaceholder('Enter password').fill(DEMO_PASSWORD);
  await page.getByRole('button', { name: 'OK', exact: true }).dblclick();
  await expect(page.getByText('The channel has been deleted.')).toBeVisible();
  expect(deletions(service)).toHaveLength(1);

  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await page.getByRole('tab', { name: 'My' }).click();
  await press(page, 'Switch Channel');
  await expect(page.getByRole('radio')).toHaveCount(1);
  await expect(page.getByRole('radio', { name: /@ann/ })).toBeChecked();
});

test("a member of a provider deletes a channel with the provider's account, and with no other", async ({
  page,
  service,
}) => {
  service.control.setProvider({ email: 'ann@kivo.test', platform: 'google' });
  await agreeToDeletion(page);
  const answer = page.waitForResponse('**/member/auth/social/google');
  await signInAs(page, 'Social Social sign in', /omar@kivo\.test/);
  await answer;
  await signInAs(page, 'Social Social sign in', /ann@kivo\.test/);
  await expect(page.getByText('The channel has been deleted.')).toBeVisible();
  expect(service.world.channels.get('annsings')!.status).toBe('CHANNEL_STATUS_INACTIVE');
  expect(deletions(service)).toHaveLength(1);
});

test('a channel that was deleted on one device no longer speaks or gives on the other', async ({
  page,
  browser,
  baseURL,
  service,
}) => {
  service.control.setGems({ email: 'ann@kivo.test', gems: 100 });
  await becomeAnnSings(page);
  await page.getByRole('tab', { name: 'Home' }).click();
  await page
    .getByRole('link', { name: /^Rainy piano/ })
    .first()
    .click();
  await expect.poll(() => service.relay.clients('cleo')).toMatchObject([{ viewerId: 'annsings' }]);

  const other = await browser.newPage({ baseURL, viewport: { width: 400, height: 800 } });
  await agreeToDeletion(other);
  await other.getByPlaceholder('Enter password').fill(DEMO_PASSWORD);
  await press(other, 'OK');
  await expect(other.getByText('The channel has been deleted.')).toBeVisible();
  await other.close();

  await expect.poll(() => service.relay.clients('cleo')).toMatchObject([{ viewerId: 'ann' }]);
  await press(page, 'Gift gems');
  await page.getByPlaceholder('Enter Gems to Gift').fill('10');
  await press(page, 'Send Gift');
  await expect(page.getByText('You have sent your support.')).toBeVisible();
  expect(service.world.gifts.at(-1)).toMatchObject({ from: 'ann', to: 'cleo', gems: 10 });
  const channel = () => page.evaluate(() => JSON.parse(localStorage.getItem('user-store')!).state.channel.channelId);
  expect(await channel()).toBe('ann');

  await page.reload();
  await page.getByRole('tab', { name: 'My' }).click();
  await expect(page.getByText('@ann', { exact: true })).toBeVisible();
});
