import { DEMO_PASSWORD } from '@service/world/seed/members';
import { openLive } from '../broadcast/openStudio';
import { getPlace } from '../getPlace';
import { openScene } from '../mount/openScene';
import { openSignIn } from '../signIn';
import { swipe } from '../swipe';
import { expect, test } from '../test';

test.use({ hasTouch: true, isMobile: true });

test('a finger scrolls the lists of all tabs, and turns their pages', async ({ page }) => {
  await page.goto('/');
  const middle = page.locator('body');
  for (const tab of ['Home', 'Live', 'Category', 'Video']) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(async () => {
      await swipe(page, middle, { y: -150 });
      expect(await getPlace(page), tab).toBeGreaterThan(100);
    }).toPass();
  }

  /** A list that still rolls takes the first touch for itself. */
  const turn = (x: number, tab: string) =>
    expect(async () => {
      await swipe(page, middle, { x });
      await expect(page.getByRole('tab', { name: tab, selected: true })).toBeVisible({ timeout: 2000 });
    }).toPass();
  // A page that was moved too little for a turn goes back, and can be turned afterwards.
  await swipe(page, middle, { x: -150, rest: 300 });
  await turn(-150, 'Clips');
  await page.getByText('IvyAndTheDogs').last().click();
  await expect(page.getByRole('tab', { name: 'Clips' })).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await turn(150, 'Replay');
  // The page that wasn't shown has kept its place while another screen stood over both.
  expect(await getPlace(page)).toBeGreaterThan(100);
});

test('a list that a finger turns to for the first time goes on beyond its first cards', async ({ page }) => {
  const middle = page.locator('body');
  const scroll = () => swipe(page, middle, { y: -300 });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Category' }).click();
  await page.getByRole('link', { name: 'Cooking' }).first().click();
  // The row of cards above the tabs takes a finger for itself.
  await expect(async () => {
    await scroll();
    expect(await getPlace(page)).toBeGreaterThan(700);
  }).toPass();
  await expect(async () => {
    await swipe(page, middle, { x: -250 });
    await expect(page.getByRole('tab', { name: 'Video', selected: true })).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expect(async () => {
    await scroll();
    expect(await getPlace(page)).toBeGreaterThan(2000);
  }).toPass();
});

test('after full screen a finger still moves the picture, and closes the mini player', async ({ page }) => {
  await page.goto('/');
  await openLive(page, 'ann');
  const picture = page.locator('iframe[title="Live stream"]');
  const getHeight = async () => (await picture.boundingBox())?.height ?? 0;
  await expect.poll(getHeight).toBeGreaterThan(200);
  await swipe(page, picture, { y: -90 });
  await expect.poll(getHeight).toBe(800);
  await swipe(page, picture, { y: 120 });
  await expect.poll(getHeight).toBeLessThan(300);
  await swipe(page, picture, { y: 500 });
  await expect.poll(getHeight).toBeLessThan(150);
  await swipe(page, picture, { x: -170 });
  await expect(picture).toBeHidden();
});

test('a finger scrolls a long text in a sheet, which stays where it is', async ({ page }) => {
  await openScene(page, 'studioSheets');
  await expect(page.getByText('Welcome to the chat!')).toBeVisible();
  await page.getByText('Open the settings').click();
  await page.getByRole('button', { name: 'Stream settings' }).click();
  await page.getByRole('button', { name: /^Chat Announcement/ }).click();
  const notice = page.getByRole('textbox', { name: 'Chat Announcement' });
  await notice.fill('Back at nine\n'.repeat(20));
  const getTop = () => notice.evaluate((field) => field.scrollTop);
  await notice.evaluate((field) => field.scrollTo(0, 0));
  await swipe(page, notice, { y: -80 });
  await expect.poll(getTop).toBeGreaterThan(40);
  const box = await notice.boundingBox();
  await swipe(page, notice, { y: 300 });
  await expect.poll(getTop).toBe(0);
  expect(await notice.boundingBox()).toEqual(box);
});

test('a finger scrolls what a search has found, wherever it takes hold', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Search', exact: true }).click();
  await page.getByRole('textbox').fill('ann');
  await page.keyboard.press('Enter');
  const channel = page.getByRole('region', { name: 'Channels' }).getByRole('link').first();
  await swipe(page, channel, { y: -150 });
  await expect.poll(() => getPlace(page)).toBeGreaterThan(100);
});

test('the first touch on a button counts, also if a hint above it goes with the field that was mended', async ({ page }) => {
  await page.goto('/auth');
  await openSignIn(page);
  const button = page.getByRole('button', { name: 'Sign In', exact: true });
  const getTop = async () => (await button.boundingBox())!.y;
  const top = await getTop();
  await page.getByPlaceholder('Enter email').fill('ann@kivo');
  await page.getByPlaceholder('Enter password').fill(DEMO_PASSWORD);
  await expect.poll(getTop).toBeGreaterThan(top);
  await page.getByPlaceholder('Enter email').fill('ann@kivo.test');
  await swipe(page, button, {});
  await expect(page.getByRole('tab', { name: 'Following' })).toBeVisible();
});
