import type { Page } from '@playwright/test';
import { expect, test } from '../test';
import { openMyTab } from './openMyTab';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a sign-out that the server refuses changes nothing, and one that it accepts leaves a guest on Home', async ({
  page,
  service,
}) => {
  await openMyTab(page, 'tom');
  service.control.refuse({ path: '/member/auth/sign-out', code: 'API1000' });
  await press(page, 'Sign Out');
  await expect.poll(() => service.control.requests({ path: '/member/auth/sign-out' })).toHaveLength(1);
  await expect(page.getByText('@tom')).toBeVisible();

  await press(page, 'Sign Out');
  await expect(page.getByText('You have been signed out')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'My' }).click();
  await expect(page.getByText('You need to Sign In first to navigate the menu.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Sign Out' })).toBeHidden();
});

test("the notification switch shows the phone's permission, which its own settings change", async ({ page }) => {
  await openMyTab(page, 'tom');
  await press(page, 'Settings');
  const notifications = page.getByRole('switch', { name: 'Push Notification Settings' });
  await expect(notifications).toBeChecked();
  await notifications.click();
  await expect(notifications).toBeChecked();
  await press(page, 'Off');
  await expect(notifications).not.toBeChecked();
});

test('a long list of blocked users comes page by page, and loses who is unblocked', async ({ page, service }) => {
  const { world } = service;
  const others = [...world.channels.keys()].filter((id) => id !== 'tom').slice(0, 25);
  for (const id of others) world.blocks.add('tom', id, world.now());
  const asked = () => service.control.requests({ path: '/channel/block' }).map(({ query }) => query.page);

  await openMyTab(page, 'tom');
  await press(page, 'Settings');
  await press(page, 'Blocked Users');
  const rows = page.getByRole('button', { name: 'Delete', exact: true });
  await expect(rows.first()).toBeVisible();
  await rows.first().hover();
  await page.mouse.wheel(0, 3000);
  await expect.poll(asked).toContain('2');
  await page.mouse.wheel(0, 3000);
  await expect(rows).toHaveCount(25);

  await rows.last().click();
  await expect(page.getByText('The channel has been deleted.')).toBeVisible();
  await expect(rows).toHaveCount(24);
  expect(world.blocks.of('tom')).toHaveLength(24);
  expect(asked()).not.toContain('3');
});
