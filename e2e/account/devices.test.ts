import { openScene } from '../mount/openScene';
import { pressInView } from '../pressInView';
import { startAs } from '../signIn';
import { expect, test } from '../test';
import { openMyTab } from './openMyTab';

test('a device that is signed out from another one is out at its next request', async ({ page, browser, baseURL }) => {
  const other = await browser.newPage({ baseURL, viewport: { width: 400, height: 800 } });
  await startAs(other, 'tom');
  await other.getByRole('tab', { name: 'My' }).click();
  await expect(other.getByText('@tom')).toBeVisible();

  await openScene(page, 'route', { route: 'login-history', as: 'tom' });
  await page.getByRole('button', { name: 'Open login-history' }).click();
  await expect(page.getByText('Online', { exact: true })).toBeVisible();
  await pressInView(page.getByRole('button', { name: 'Sign Out' }));
  await expect(page.getByText('Signed Out', { exact: true })).toBeVisible();
  await expect(page.getByText('Online', { exact: true })).toBeVisible();

  await other.getByRole('tab', { name: 'Home' }).click();
  await other.getByRole('tab', { name: 'My' }).click();
  await expect(other.getByText('You need to Sign In first', { exact: false })).toBeInViewport();
  await other.close();
});

test('a tab begins anew when its member changes the channel, or goes, in another tab', async ({ page, context }) => {
  await openMyTab(page, 'ann');
  const begun = page.getByRole('tab', { name: 'Home', selected: true });
  await expect(begun).toHaveCount(0);
  const second = await context.newPage();
  await second.goto('/');
  await second.getByRole('tab', { name: 'My' }).click();
  await second.getByRole('button', { name: 'Switch Channel' }).click();
  await second.getByRole('radio', { name: /Ann_Sings/ }).click();
  await expect(begun).toBeVisible();
  await page.getByRole('tab', { name: 'My' }).click();
  await expect(page.getByText('@annsings')).toBeVisible();

  await second.getByRole('button', { name: 'Sign Out' }).click();
  await expect(begun).toBeVisible();
  await page.getByRole('tab', { name: 'My' }).click();
  await expect(page.getByText('You need to Sign In first', { exact: false })).toBeVisible();
});
