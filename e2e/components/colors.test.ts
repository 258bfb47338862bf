import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '@service/world/seed/members';
import { openSignIn } from '../signIn';
import { expect, test } from '../test';

/** The colour that shows through at the upper edge. */
const getGround = (page: Page) =>
  page.evaluate(() => {
    const colors = document.elementsFromPoint(200, 10).map((element) => getComputedStyle(element).backgroundColor);
    return colors.find((color) => color !== 'rgba(0, 0, 0, 0)');
  });

test('the application is dark until light is chosen, which a restart keeps', async ({ page }) => {
  const focusedIcon = page.getByRole('tab', { name: 'Home' }).locator('svg').first();
  await page.goto('/');
  await expect(focusedIcon).toHaveCSS('fill', 'rgb(209, 255, 0)');
  await expect.poll(() => getGround(page)).toBe('rgb(23, 25, 28)');

  await page.evaluate(() => localStorage.setItem('theme', 'light'));
  await page.reload();
  await expect(focusedIcon).toHaveCSS('fill', 'rgb(0, 82, 255)');
  await expect.poll(() => getGround(page)).toBe('rgb(246, 246, 249)');

  await page.goto('/auth');
  await openSignIn(page);
  await page.getByPlaceholder('Enter email').fill('ann@kivo.test');
  await page.getByPlaceholder('Enter password').fill(DEMO_PASSWORD);
  await expect(page.getByRole('button', { name: 'Sign In', exact: true })).toHaveCSS(
    'background-color',
    'rgb(209, 255, 0)',
  );
});
