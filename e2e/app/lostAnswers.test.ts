import type { Page } from '@playwright/test';
import type { RunningService } from '@service/server';
import { openScene } from '../mount/openScene';
import { sendSignal } from '../sendSignal';
import { signIn, startAs } from '../signIn';
import { expect, test } from '../test';

const GIFT = '/item/gem/gift-gem';
const POST = '/channel/post';
const CLIP = '/vod/clip/save';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

async function openGift(page: Page, service: RunningService) {
  service.control.setGems({ email: 'tom@kivo.test', gems: 100 });
  await startAs(page, 'tom');
  const card = page.getByRole('link', { name: 'Rainy piano, requests until the candles are out', includeHidden: true });
  await card.first().click();
  await press(page, 'Gift gems');
  await page.getByPlaceholder('Enter Gems to Gift').fill('10');
}

async function openPostEditor(page: Page) {
  await page.getByRole('tab', { name: 'My' }).click();
  await press(page, 'Edit Channel Info');
  await press(page, 'Community');
  await press(page, 'Submit Post');
}

const sentTimes = ({ control }: RunningService, path: string) =>
  control.requests({ path }).filter(({ method }) => method === 'POST').length;

test('a gift whose answer is lost takes the gems once, however often it is pressed for', async ({ page, service }) => {
  await openGift(page, service);
  /** Requests for the list of gifts: the first comes before the gift, the others ask whether it was given. */
  let questions = 0;
  let isLineLost = true;
  await page.route('**/billing/list/gem-gift?*', (route) =>
    questions++ > 0 && isLineLost ? route.abort() : route.fallback(),
  );
  service.control.loseAnswer({ path: GIFT });
  await page.getByRole('button', { name: 'Send Gift' }).dblclick();
  const noLine = page.getByRole('status').getByText('Please check your network connection.');
  await expect(noLine).toBeVisible();

  const amount = page.getByPlaceholder('Enter Gems to Gift');
  await press(page, 'Close');
  await expect(amount).toBeHidden();
  await press(page, 'Gift gems');
  await amount.fill('20');
  await expect(page.getByRole('button', { name: 'Send Gift' })).toBeHidden();

  isLineLost = false;
  await expect(page.getByText('You have sent your support.')).toBeVisible();
  await expect(noLine).toBeHidden();
  await expect(page.getByRole('button', { name: 'Send Gift' })).toBeVisible();
  await expect(amount).toHaveValue('20');
  expect(sentTimes(service, GIFT)).toBe(1);
  expect(service.world.members.get(service.world.channels.get('tom')!.userNumber)!.gems).toBe(90);
});

test('a post whose answer is lost is published once', async ({ page, service }) => {
  await startAs(page, 'ann');
  await openPostEditor(page);
  const text = page.getByRole('textbox', { name: 'Post' });
  await text.fill('Soup is ready\nCome by');
  service.control.loseAnswer({ path: POST, method: 'POST' });
  await page.getByRole('button', { name: 'Save' }).dblclick();
  await expect(page.getByText('Your post has been uploaded.')).toBeVisible();
  await expect(page.getByPlaceholder('Please write a post.')).toHaveCount(0);
  await expect(page.getByText('Soup is ready')).toBeVisible();
  expect(sentTimes(service, POST)).toBe(1);
});

test('a clip whose answer is lost is made once', async ({ page, service }) => {
  const getClips = () => [...service.world.videos.values()].filter(({ title }) => title === 'The goat');
  await openScene(page, 'videoPieces', { vod: '104', as: 'bob' });
  await press(page, 'Clip');
  await page.getByRole('textbox', { name: 'Title' }).fill('The goat');
  const create = page.getByRole('button', { name: 'Create' });
  await expect(page.getByRole('textbox', { name: 'Length' })).toHaveValue('00 : 20');

  service.control.slow({ path: CLIP, milliseconds: 3000 });
  service.control.loseAnswer({ path: CLIP });
  await create.click();
  await expect(create).toBeDisabled();
  await page.getByRole('textbox', { name: 'Title' }).fill('The next one');
  await expect(page.getByText('The clip has been created.')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Title' })).toHaveValue('The next one');
  await expect(create).toBeEnabled();
  expect([getClips().length, sentTimes(service, CLIP)]).toEqual([1, 1]);
});

test('a comment that got lost comes back to be sent', async ({ page, service }) => {
  await startAs(page, 'tom');
  const opened = page.waitForRequest('**/vod/info/*');
  await page.getByRole('button', { name: /^Replay,/, includeHidden: true }).first().dispatchEvent('click');
  const contentIdx = Number((await opened).url().split('/').at(-1));
  const getOwn = () => service.world.videoComments.under(contentIdx, 'latest').filter(({ text }) => text === 'Soup');
  await press(page, 'Comment');

  const input = page.locator('[contenteditable]').last();
  await input.fill('Soup');
  await page.route('**/vodComment/comment/*', (route) => route.abort(), { times: 1 });
  await page.getByLabel('Send').click();
  await expect(page.getByRole('status').getByText('Please check your network connection.')).toBeVisible();
  await expect(input).toHaveText('Soup');
  expect(getOwn()).toHaveLength(0);
  await page.getByLabel('Send').click();
  await expect(input).toHaveText('');
  expect(getOwn()).toHaveLength(1);
});

test('who waits for the line can go back, and hears if what they sent was not done', async ({ page }) => {
  await startAs(page, 'ann');
  await page.getByRole('tab', { name: 'My' }).click();
  await press(page, 'Switch Channel');
  const other = page.getByRole('radio', { name: /Ann_Sings/ });
  await expect(other).toBeVisible();
  await page.route('**/api/**', (route) => route.abort());
  await other.click();
  const noLine = page.getByRole('status').getByText('Please check your network connection.');
  await expect(noLine).toBeVisible();
  await expect(other.click({ timeout: 500 })).rejects.toThrow();
  await press(page, 'Back');
  await expect(other).toBeHidden();

  // What was shown all the time says nothing new.
  const shown = await noLine.elementHandle();
  await page.unroute('**/api/**');
  await expect.poll(() => shown!.evaluate((notice) => notice.isConnected)).toBe(false);
  await expect(noLine).toBeVisible();
  await expect(noLine).toBeHidden();
});

test('a token that the server ends before its time stops neither a gift nor a post', async ({ page, service }) => {
  await openGift(page, service);
  service.control.expireTokens();
  await press(page, 'Send Gift');
  await expect(page.getByText('You have sent your support.')).toBeVisible();
  expect(service.world.gifts.at(-1)).toMatchObject({ from: 'tom', gems: 10 });

  await page.goto('/');
  await openPostEditor(page);
  await page.getByRole('textbox', { name: 'Post' }).fill(' ');
  service.control.expireTokens();
  await press(page, 'Save');
  await expect(page.getByText('Your post has been uploaded.')).toBeVisible();
});

test('a post that was refused since the session had ended is there again after the sign-in', async ({
  page,
  service,
}) => {
  await startAs(page, 'ann');
  await openPostEditor(page);
  const text = page.getByRole('textbox', { name: 'Post' });
  await text.fill('Soup is ready');
  service.control.refuse({ path: POST, method: 'POST', code: 'API1006' });
  await press(page, 'Save');
  await expect(page.getByText('You have been signed out.')).toBeVisible();

  await press(page, 'Sign In');
  await signIn(page, 'ann@kivo.test');
  await openPostEditor(page);
  await expect(text).toHaveValue('Soup is ready');
});

test('nobody finds what the member before them was writing', async ({ page, service }) => {
  await startAs(page, 'tom');
  await openPostEditor(page);
  const text = page.getByRole('textbox', { name: 'Post', includeHidden: true });
  await text.fill('Soup is ready');
  await sendSignal(page, { type: 'url', url: 'kivo://channel-detail/dex' });
  const follow = page.getByRole('button', { name: 'Follow', exact: true });
  await expect(follow).toBeInViewport();
  service.control.refuse({ path: '/channel/follow', code: 'API1006' });
  await follow.click();
  await expect(text).toHaveCount(0);
  await expect(follow).toBeInViewport();
});
