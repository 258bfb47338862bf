import type { Page } from '@playwright/test';
import { DAY } from '@service/world/times';
import { startAs } from '../signIn';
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

test("the rows of the My tab lead to their pages, and the phone's own settings decide over notifications", async ({
  page,
  service,
}) => {
  service.control.setGems({ email: 'tom@kivo.test', gems: 555 });
  await openMyTab(page, 'tom');
  await expect(page.getByText('555', { exact: true })).toBeVisible();
  await press(page, 'Show the profile');
  await expect(page.getByText('Edit Channel', { exact: true })).toBeInViewport();
  await expect(page.getByRole('tab', { name: 'My' })).toBeHidden();
  service.control.setGems({ email: 'tom@kivo.test', gems: 777 });
  await page.keyboard.press('Escape');
  await expect(page.getByText('777', { exact: true })).toBeVisible();
  await press(page, 'Service Information');
  await expect(page.getByText('App Version')).toBeInViewport();
  const follow = async (name: string, address: RegExp) => {
    const [article] = await Promise.all([page.waitForEvent('popup'), press(page, name)]);
    await expect(article).toHaveURL(address);
    await article.close();
  };
  await follow('Privacy Policy', /privacy/);
  await page.keyboard.press('Escape');
  await follow('Help Center', /help/);

  await press(page, 'Settings');
  const notifications = page.getByRole('switch', { name: 'Push Notification Settings' });
  await expect(notifications).toBeChecked();
  await notifications.click();
  await expect(notifications).toBeChecked();
  await press(page, 'Off');
  await expect(notifications).not.toBeChecked();
});

test('the channels that a member put away stand in two lists, page by page, until they are taken off', async ({
  page,
  service,
}) => {
  const { world } = service;
  const others = [...world.channels.keys()].filter((id) => id !== 'tom').slice(0, 25);
  for (const id of others) world.blocks.add('tom', id, world.now() - 3 * DAY);
  const asked = () => service.control.requests({ path: '/channel/block' }).map(({ query }) => query.page);

  await startAs(page, 'tom');
  await page.getByRole('button', { name: 'More', exact: true }).first().click();
  await page.getByText('Not Interested').click();
  /** Stands on Home in the place of the channel's cards, also while another page covers them. */
  const undo = page.getByRole('button', { name: 'Undo', includeHidden: true });
  await expect(undo).not.toHaveCount(0);
  await page.getByRole('tab', { name: 'My' }).click();
  await press(page, 'Settings');
  await press(page, 'Blocked Users');
  const rows = page.getByRole('button', { name: 'Delete', exact: true });
  await expect(page.getByText('3 days ago').first()).toBeVisible();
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

  await page.keyboard.press('Escape');
  await press(page, 'Not Interested Channels');
  await expect(rows).toHaveCount(1);
  await rows.click();
  await expect(rows).toHaveCount(0);
  await expect(undo).toHaveCount(0);
});
