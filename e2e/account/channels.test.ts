import { openSignIn, signIn } from '../signIn';
import { expect, test } from '../test';

/** The channel for which an access token was made. */
const channelOf = (authorization = '') =>
  JSON.parse(Buffer.from(authorization.split('.')[1] ?? '', 'base64url').toString()).channelId as string;

test('who switches the channel acts through the new one everywhere, also in the chat that is open', async ({
  page,
  service,
}) => {
  await page.goto('/auth');
  await openSignIn(page);
  await signIn(page, 'ann@kivo.test');
  await page.getByRole('link', { name: /^Rainy piano/ }).first().click();
  await expect.poll(() => service.relay.clients('cleo')).toMatchObject([{ viewerId: 'ann' }]);
  await page.keyboard.press('Escape');

  await page.getByRole('tab', { name: 'My' }).click();
  await page.getByRole('button', { name: 'Switch Channel' }).click();
  const next = page.waitForRequest('**/member/me');
  await page.getByRole('radio', { name: /Ann_Sings/ }).click();
  expect(channelOf((await next).headers().authorization)).toBe('annsings');
  await expect(page.getByText('You have changed to Ann_Sings.')).toBeVisible();
  await expect(page.getByText('@annsings')).toHaveCount(1);
  await expect(page.getByRole('tab', { name: 'My' })).toBeVisible();
  await expect.poll(() => service.relay.clients('cleo')).toMatchObject([{ viewerId: 'annsings' }]);
});

test('a suspended channel can not be switched to, and says why', async ({ page }) => {
  await page.goto('/auth');
  await openSignIn(page);
  await signIn(page, 'bob@kivo.test');
  await page.getByRole('tab', { name: 'My' }).click();
  await page.getByRole('button', { name: 'Switch Channel' }).click();
  await page.getByRole('radio', { name: /Suspended/ }).click();
  await expect(page.getByText('Your channel has been suspended.')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('radio', { name: /^Bob/ }).first()).toBeChecked();
});
