import type { Page } from '@playwright/test';
import type { RunningService } from '@service/server';
import { DEMO_PASSWORD } from '@service/world/seed/members';
import { signInAs } from '../auth/signInAs';
import { expect, test } from '../test';
import { openMyTab } from './openMyTab';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

const deletions = ({ control }: RunningService) =>
  control.requests({ path: '/member/channel' }).filter(({ method }) => method === 'DELETE');

/** As ann's second channel, up to the step that asks for a proof. */
async function agreeToDeletion(page: Page) {
  await openMyTab(page, 'ann@kivo.test');
  await press(page, 'Switch Channel');
  await page.getByRole('radio', { name: /Ann_Sings/ }).click();
  await expect(page.getByText('You have changed to Ann_Sings.')).toBeVisible();
  await press(page, 'Switch Channel');
  // A press that meets a screen on its way in goes nowhere.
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
