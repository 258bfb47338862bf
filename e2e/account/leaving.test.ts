import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '@service/world/seed/members';
import { signInAs } from '../auth/signInAs';
import { expect, test } from '../test';
import { openMyTab } from './openMyTab';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function agreeToLeave(page: Page) {
  await press(page, 'Account Deletion');
  await page.getByRole('checkbox').click();
  await press(page, 'OK');
}

test('nobody leaves with a gem, or before the gems are counted; without any, the password ends the account', async ({
  page,
  service: { control },
}) => {
  const deletions: unknown[] = [];
  page.on('request', (request) => request.method() === 'DELETE' && deletions.push(request.postDataJSON()));
  control.setGems({ email: 'tom@kivo.test', gems: 1 });
  await openMyTab(page, 'tom');
  await press(page, 'My Account');
  await page.getByPlaceholder('Enter password').fill(DEMO_PASSWORD);
  await press(page, 'Sign In');

  control.refuse({ path: '/item/gem/possess-gem', code: 'API1000', times: 1 });
  await agreeToLeave(page);
  await expect(page.getByText('Please check your network connection.')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText('Your Gems', { exact: true })).toBeVisible();
  await expect(page.getByText('1', { exact: true }).last()).toBeVisible();

  await press(page, 'Cancel Account Deletion');
  control.setGems({ email: 'tom@kivo.test', gems: 0 });
  await agreeToLeave(page);
  await page.getByRole('radio').nth(2).click();
  await press(page, 'OK');

  const password = page.getByPlaceholder('Enter password');
  await password.fill('wrong');
  await press(page, 'OK');
  await expect(page.getByText('Your current password does not match.')).toBeVisible();
  await password.fill(DEMO_PASSWORD);
  await page.context().setOffline(true);
  await press(page, 'OK');
  await expect(page.getByText('Please check your network connection.').last()).toBeVisible();
  await page.context().setOffline(false);
  expect(deletions).toEqual([]);

  control.loseAnswer({ path: '/member/me', method: 'DELETE' });
  await press(page, 'OK');
  await expect(page.getByText('Thank you for using KIVO.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await page.reload();
  await page.getByRole('tab', { name: 'My' }).click();
  await expect(page.getByText('You need to Sign In first to navigate the menu.')).toBeVisible();
  expect(deletions).toEqual([{ isTermsTerminationAccepted: true, unRegisterReason: { code: 3 } }]);
});

for (const platform of ['google', 'apple', 'facebook', 'zavaziruv'] as const) {
  test(`a member of ${platform} signs in there again to see the account, and to leave it`, async ({
    page,
    service: { control },
  }) => {
    for (const email of ['tom@kivo.test', 'bob@kivo.test']) control.setProvider({ email, platform });
    control.setGems({ email: 'tom@kivo.test', gems: 0 });
    await openMyTab(page, 'tom');
    await signInAs(page, 'My Account', 'tom@kivo.test');
    await expect(page.getByText(new RegExp(`^${platform}\\(`))).toBeVisible();
    await expect(page.getByRole('button', { name: 'Password' })).toBeHidden();

    await agreeToLeave(page);
    await page.getByRole('radio').first().click();
    await press(page, 'OK');
    const answer = page.waitForResponse(`**/member/auth/social/${platform}{,/check}`);
    await signInAs(page, 'Sign In', 'bob@kivo.test');
    await answer;
    await signInAs(page, 'Sign In', 'tom@kivo.test');
    await expect(page.getByText('Thank you for using KIVO.')).toBeVisible();
    await press(page, 'Home');
    await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  });
}
