import { pressInView } from '../pressInView';
import { startAs } from '../signIn';
import { expect, test } from '../test';
import { openMyTab } from './openMyTab';

/** The channel for which an access token was made. */
const channelOf = (authorization = '') =>
  JSON.parse(Buffer.from(authorization.split('.')[1] ?? '', 'base64url').toString()).channelId as string;

test('who switches the channel acts through the new one everywhere, also in the chat that is open', async ({
  page,
  service,
}) => {
  await startAs(page, 'ann');
  await page.getByRole('link', { name: /^Rainy piano/ }).first().click();
  await expect.poll(() => service.relay.clients('cleo')).toMatchObject([{ viewerId: 'ann' }]);
  const line = page.getByRole('textbox', { name: 'Start Chatting' });
  await line.fill('half a line');
  await line.blur();
  await page.keyboard.press('Escape');

  await page.getByRole('tab', { name: 'My' }).click();
  await page.getByRole('button', { name: 'Switch Channel' }).click();
  await pressInView(page.getByRole('button', { name: 'Manage Channel' }));
  await pressInView(page.getByRole('button', { name: 'Delete', exact: true }));
  const refusal = page.getByRole('dialog', { name: 'You can only delete the channel you are signed in to.' });
  await pressInView(refusal.getByRole('button', { name: 'OK' }));
  await page.getByRole('button', { name: 'Back' }).last().click();
  const next = page.waitForRequest('**/member/me');
  await page.getByRole('radio', { name: /Ann_Sings/ }).click();
  expect(channelOf((await next).headers().authorization)).toBe('annsings');
  await expect(page.getByText('You have changed to Ann_Sings.')).toBeVisible();
  await expect(page.getByRole('radio', { name: /Ann_Sings/, includeHidden: true })).toHaveCount(0);
  await expect(page.getByText('@annsings')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'My' })).toBeVisible();
  await expect.poll(() => service.relay.clients('cleo')).toMatchObject([{ viewerId: 'annsings' }]);
  await expect(page.getByText('half a line')).toHaveCount(1);
});

test('a suspended channel can not be switched to, and says why', async ({ page }) => {
  await startAs(page, 'bob');
  await page.getByRole('tab', { name: 'My' }).click();
  await page.getByRole('button', { name: 'Switch Channel' }).click();
  await page.getByRole('radio', { name: /Suspended/ }).click();
  await expect(page.getByText('Your channel has been suspended.')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  const current = page.getByRole('radio', { name: /^Bob/ }).first();
  await expect(current).toBeChecked();
  await current.click();
  await expect(page.getByRole('tab', { name: 'My', selected: true })).toBeVisible();
});

test('a channel switched to or created is the one that speaks, though no answer came', async ({ page, service }) => {
  const { control } = service;
  await openMyTab(page, 'tom');
  await page.getByRole('button', { name: 'Switch Channel' }).click();
  await pressInView(page.getByRole('button', { name: 'Create a Channel' }));

  // The first two answers to whether the channel's id is free are lost as well.
  control.loseAnswer({ path: '/channel/check-channelid', times: 2 });
  control.loseAnswer({ path: '/member/channel', method: 'POST' });
  const save = page.getByRole('button', { name: 'Save' });
  const channelId = page.getByPlaceholder('Channel ID');
  await expect(page.getByText('with different channels. Create a channel ID')).toBeVisible();
  // What the keyboard leaves of a phone's browser on its side.
  await page.setViewportSize({ width: 844, height: 180 });
  await channelId.fill('tomtwo');
  await expect(channelId).toBeInViewport({ ratio: 0.5 });
  await page.setViewportSize({ width: 400, height: 800 });
  await save.click();
  await expect(page.getByText('Please check your network connection.')).toBeVisible();
  await save.click();
  await page.getByPlaceholder('Nickname').fill('Tom_Two');
  await save.click();
  await expect(page.getByText('You have changed to Tom_Two.')).toBeVisible();

  await page.getByRole('tab', { name: 'My' }).click();
  await page.getByRole('button', { name: 'Switch Channel' }).click();
  control.loseAnswer({ path: '/member/channel/switch' });
  await page.getByRole('radio', { name: /@tom\b/ }).click();
  // Whoever goes on to another page before the switch is answered stays on that page.
  await page.keyboard.press('Escape');
  await pressInView(page.getByRole('button', { name: 'Settings' }));
  await expect(page.getByText('You have changed to Tom.')).toBeVisible();
  await expect(page.getByText('Blocked Users')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByText('@tom', { exact: true })).toHaveCount(1);
});
