import type { Page } from '@playwright/test';
import { openLive } from '../broadcast/openStudio';
import { openChannel } from '../channel/openChannel';
import { sendSignal } from '../sendSignal';
import { signIn, startAs } from '../signIn';
import { expect, test } from '../test';

const sorry = (page: Page) => page.getByText('Please try again later.');
const retry = (page: Page) => page.getByRole('button', { name: 'Retry' }).click();

/** Changes what the server answers to the requests that match, until that is undone. */
async function spoil(page: Page, address: string, change: (body: never) => unknown) {
  await page.route(address, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: change((await response.json()) as never) });
  });
  return () => page.unroute(address);
}

test('a bad section of Home costs itself alone, and a bad answer the tab alone until it is tried again', async ({
  page,
}) => {
  let count = 0;
  const undo = await spoil(page, '**/api/main/curation*', ({ curationList: [first, ...others] }: { curationList: object[] }) => {
    count = others.length;
    return { curationList: [{ ...first, contentList: null }, null, ...others] };
  });
  await page.goto('/');
  const sections = page.getByRole('region');
  await expect(sections.first()).toBeVisible();
  await expect(sections).toHaveCount(count);
  await undo();

  const mend = await spoil(page, '**/api/main/curation*', () => ({ curationList: 'none' }));
  await page.reload();
  await expect(sorry(page)).toBeVisible();
  await page.getByRole('tab', { name: 'Live' }).click();
  await expect(page.getByRole('button', { name: /^Language/ })).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  await mend();
  await retry(page);
  await expect(sections).toHaveCount(count + 1);
});

test('what is missing in an answer costs its own place alone', async ({ page }) => {
  type Followed = { getFollowChannelList: object[] };
  await spoil(page, '**/api/main/follow*', ({ getFollowChannelList, ...rest }: Followed) => ({
    ...rest,
    getFollowChannelList: getFollowChannelList.map((channel) => ({ ...channel, streamCategories: null })),
  }));
  await spoil(page, '**/api/billing/product/*', ({ currency }: { currency: string }) => ({ currency }));
  await spoil(page, '**/api/channel/info/bob', (info: object) => ({ ...info, myChannelRelatedInfo: null }));
  await startAs(page, 'ann');
  await page.getByRole('tab', { name: 'Following' }).click();
  await expect(page.getByRole('link', { name: /\(bob\)/ })).toContainText('Watching');
  await page.getByRole('tab', { name: 'My' }).click();
  await page.getByRole('button', { name: 'Get Gems' }).click();
  await expect(page.getByText('Current Gems')).toBeVisible();
  await page.keyboard.press('Escape');
  await openChannel(page, 'bob');
  await expect(page.getByRole('button', { name: 'Subscribe' })).toBeVisible();
  await page.getByRole('tab', { name: 'Chat' }).click();
  await expect(page.getByRole('button', { name: 'Gift gems' })).toBeVisible();
});

test('a screen whose code did not arrive asks for it again', async ({ page }) => {
  await page.route('**/AuthScreen-*.js', (route) => route.abort());
  await page.goto('/');
  await sendSignal(page, { type: 'url', url: 'kivo://auth' });
  await expect(sorry(page)).toBeVisible();
  await retry(page);
  await expect(sorry(page)).toBeVisible();

  await page.unroute('**/AuthScreen-*.js');
  await retry(page);
  await expect(page.getByRole('button', { name: 'Email Sign In' })).toBeVisible();
});

test('texts that did not arrive at the start come when the member is back', async ({ page }) => {
  await page.route('**/th-TH-*.js', (route) => route.abort(), { times: 1 });
  await page.goto('/?locale=th-TH');
  await page.getByRole('tab', { name: 'My' }).click();
  await expect(page.getByRole('button', { name: 'Language ไทย' })).toBeVisible();
  await sendSignal(page, { type: 'phone', change: { appState: 'background' } });
  await sendSignal(page, { type: 'phone', change: { appState: 'active' } });
  await expect(page.getByRole('button', { name: 'ภาษา ไทย' })).toBeVisible();
});

test('a live view that breaks leaves the page below it', async ({ page }) => {
  const mend = await spoil(page, '**/api/stream/info/*', () => ({ channelId: 'ann' }));
  await page.goto('/');
  const card = page.getByRole('region').getByRole('link', { name: /./ }).first();
  await card.click();
  await expect(sorry(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sorry(page)).toHaveCount(0);

  await card.click();
  await expect(sorry(page)).toBeVisible();
  await mend();
  // This time the connection breaks as the picture is on its way.
  await page.route('**/player?*', (route) => route.abort());
  await retry(page);
  await expect(page.getByText('Welcome to the chat!')).toBeVisible();
  await page.unroute('**/player?*');
  await expect(page.frameLocator('iframe[title="Live stream"]').locator('video')).toBeVisible();
});

test('a pressed push message takes the place of a live view that is broken', async ({ page }) => {
  await spoil(page, '**/api/stream/info/bob', () => ({ channelId: 'bob' }));
  await page.goto('/');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await openLive(page, 'bob');
  await expect(sorry(page)).toBeVisible();
  await openLive(page, 'ann');
  await expect(page.getByText('Welcome to the chat!')).toBeVisible();
});

test('a video that a bad answer broke starts again without it', async ({ page }) => {
  let title = '';
  const mend = await spoil(page, '**/api/vod/info/*', (video: { titleName: string }) => {
    title = video.titleName;
    return { ...video, titleName: {} };
  });
  await page.goto('/');
  await page.getByRole('button', { name: /^Replay,/, includeHidden: true }).first().dispatchEvent('click');
  await expect(sorry(page)).toBeVisible();
  await mend();
  await retry(page);
  await expect(sorry(page)).toHaveCount(0);
  await expect(page.getByText(title).last()).toBeVisible();
});

test('a sheet that breaks leaves what lies beneath it', async ({ page }) => {
  await page.goto('/');
  await sendSignal(page, { type: 'url', url: 'kivo://auth' });
  await signIn(page, 'ann@kivo.test');
  await page.getByRole('link', { name: 'Coast road finals, one crash allowed' }).first().click();
  await page.getByRole('button', { name: 'Chat tools' }).click();
  const mend = await spoil(page, '**/api/channel/chat/ban/recent*', () => ({ chatBanList: [null] }));
  await page.getByRole('button', { name: 'Chat bans' }).click();
  await expect(sorry(page)).toBeVisible();
  await mend();
  await retry(page);
  await expect(page.getByText('No users are currently banned from chat.')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Chat tools' })).toBeVisible();
});

test('Home asks again for what failed when its tab is opened again and when the network is back', async ({
  page,
  service,
}) => {
  const refuse = () => service.control.refuse({ path: '/main/*', code: 'API9999', times: 4 });
  const asked = () => service.control.requests({ path: '/main/curation' }).length;
  const sections = page.getByRole('region');
  // The first progress bar is the one for pulling the page down, which is always there.
  const waiting = page.getByRole('progressbar').nth(1);

  service.control.slow({ path: '/main/*', milliseconds: 500 });
  refuse();
  await page.goto('/');
  await expect(waiting).toBeVisible();
  await expect.poll(asked).toBe(2);
  await expect(waiting).toHaveCount(0);
  await page.getByRole('tab', { name: 'Live' }).click();
  service.control.slow({ path: '/main/*', milliseconds: 3000 });
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(waiting).toBeVisible();
  await expect(sections.first()).toBeVisible();
  await expect(waiting).toHaveCount(0);
  service.control.slow({ path: '/main/*', milliseconds: 500 });

  await page.route('**/api/main/*', (route) => route.abort());
  await page.reload();
  await expect(waiting).toBeVisible();
  await expect(waiting).toHaveCount(0);
  await sendSignal(page, { type: 'phone', change: { network: 'none' } });
  await page.unroute('**/api/main/*');
  await sendSignal(page, { type: 'phone', change: { network: 'wifi' } });
  await expect(sections.first()).toBeVisible();
});

test('without a network a list says so in place of what an empty one says, and comes when there is one', async ({
  page,
  service,
}) => {
  const inReach = page.locator(':not([inert] *)');
  const lost = page.getByText('Please check your network connection.').and(inReach);
  await page.goto('/');
  await expect(page.getByRole('region').first()).toBeVisible();
  await sendSignal(page, { type: 'phone', change: { network: 'none' } });
  for (const name of ['Live', 'Category']) {
    await page.getByRole('tab', { name }).click();
    await expect(lost).toBeVisible();
  }
  await openChannel(page, 'bob');
  await expect(page.getByRole('tab', { name: 'Category' })).toBeHidden();
  await expect(lost).toBeVisible();
  await expect(page.getByText(/Followers$/)).toHaveCount(0);

  await sendSignal(page, { type: 'phone', change: { network: 'wifi' } });
  await expect(page.getByText('36,546 Followers')).toBeVisible();
  await expect(lost).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(page.getByText('Cooking', { exact: true }).and(inReach)).toBeVisible();

  // Its next page fails, and is asked for once more, but not for ever.
  const asked = () => service.control.requests({ path: '/category' }).filter(({ query }) => query.page === '2').length;
  service.control.refuse({ path: '/category', code: 'API9999', times: 100 });
  await page.mouse.move(200, 500);
  // The channel's page may still be sliding out above it.
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    expect(asked()).toBeGreaterThan(0);
  }).toPass({ intervals: [200] });
  await expect.poll(asked).toBe(2);
  await page.waitForTimeout(1000);
  expect(asked()).toBe(2);
});
