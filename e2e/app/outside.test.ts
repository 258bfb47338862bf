import type { Locator, Page } from '@playwright/test';
import { openSignUp } from '../auth/signUpSteps';
import { expectPicture, getStart, openStudio } from '../broadcast/openStudio';
import { openChannel } from '../channel/openChannel';
import { sendSignal } from '../sendSignal';
import { startAs } from '../signIn';
import { expect, test } from '../test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const stream = (page: Page) => page.locator('iframe[title="Live stream"]');
const openLink = (page: Page, url: string) => sendSignal(page, { type: 'url', url });

/** Presses the push message that tells of a channel's stream. */
const pressPush = (page: Page, sender: string) =>
  sendSignal(page, { type: 'notificationPressed', id: '1', data: { code: '1', params: '{}', sender, receiver: '' } });

/** What may lie over the screens, each with a way to open it that returns a part of it. */
const overlays: Record<string, (page: Page) => Promise<Locator>> = {
  async 'gift sheet'(page) {
    await openChannel(page, 'bob');
    await page.getByRole('tab', { name: 'Chat' }).click();
    await button(page, 'Gift gems').click();
    const amount = page.getByPlaceholder('Enter Gems to Gift');
    await amount.fill('10');
    return amount;
  },
  async question(page) {
    await openChannel(page, 'bob');
    await button(page, 'Follow').click();
    await button(page, 'Following').click();
    return page.getByText('Unfollow this channel?');
  },
  async menu(page) {
    await button(page, 'More').first().click();
    return page.getByText('Not Interested');
  },
};

for (const [name, open] of Object.entries(overlays)) {
  test(`the ${name} of one channel goes before another one's stream opens`, async ({ page, service }) => {
    service.control.setGems({ email: 'tom@kivo.test', gems: 100 });
    await startAs(page, 'tom');
    const overlay = await open(page);
    await expect(overlay).toBeInViewport();
    await pressPush(page, 'ann');
    await expect(stream(page)).toBeInViewport();
    await expect(overlay).toBeHidden();
  });
}

test("a link can't lend a channel another one's name or picture", async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  const lie = 'channelNickname=Ann&channelProfile=https://example.com/ann.png';
  await page.goto(`/channel-detail/bob?${lie}`);
  const name = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
  await expect(name('Bob_Drifts')).toHaveCount(1);
  await openLink(page, `kivo://channel-detail/cleo?${lie}`);
  await expect(name('Cleo')).toHaveCount(1);
  await expect(name('Ann')).toHaveCount(0);
  expect(asked.filter((url) => url.startsWith('https://example.com'))).toEqual([]);
});

test('a stream that is pressed for during a sign-up opens when that is left, and nothing typed is lost', async ({
  page,
}) => {
  await page.goto('/auth');
  await openSignUp(page);
  const year = page.getByRole('textbox').first();
  await year.fill('2001');
  await pressPush(page, 'ann');
  await openLink(page, 'kivo://auth');
  await openChannel(page, 'bob');
  await expect(button(page, 'Follow')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(year).toBeInViewport();
  await expect(year).toHaveValue('2001');
  await expect(stream(page)).toHaveCount(0);
  await page.keyboard.press('Escape');
  await button(page, 'Close').click();
  await expect(stream(page)).toBeInViewport();
});

test('a link opens above a post that is being written, in front of a stream', async ({ page }) => {
  await startAs(page, 'ann');
  await page.getByRole('tab', { name: 'My' }).click();
  await button(page, 'Edit Channel Info').click();
  await button(page, 'Community').last().click();
  await button(page, 'Submit Post').click();
  const text = page.getByRole('textbox', { name: 'Post' });
  await text.fill('Soup is ready');
  await pressPush(page, 'cleo');
  await expect(stream(page)).toBeInViewport();
  await openChannel(page, 'bob');
  await expect(button(page, 'Following').last()).toBeInViewport();
  await expect.poll(async () => (await stream(page).boundingBox())?.width).toBe(200);
  await page.keyboard.press('Escape');
  await expect(text).toBeInViewport();
  await expect(text).toHaveValue('Soup is ready');
});

test('an unsent comment is asked for before the stream takes the place of its video', async ({ page }) => {
  await startAs(page, 'tom');
  await page
    .getByRole('button', { name: /^Replay,/, includeHidden: true })
    .first()
    .dispatchEvent('click');
  await page.getByRole('button', { name: 'Comment', exact: true }).click();
  await page.getByRole('textbox').last().click();
  await page.keyboard.type('What a');
  const question = page.getByText('You have unsaved changes. Do you want to cancel?');
  await pressPush(page, 'ann');
  await button(page, 'Cancel').click();
  await expect(question).toBeHidden();
  await expect(page.getByText('What a')).toBeInViewport();
  await expect(stream(page)).toHaveCount(0);
  await pressPush(page, 'ann');
  await button(page, 'OK').click();
  await expect(stream(page)).toBeInViewport();
});

/** Texts that are typed in a sheet, each with a way to type it. */
const unsent: Record<string, (page: Page) => Promise<void>> = {
  async "a report's reason"(page) {
    await startAs(page, 'tom');
    await button(page, 'More').first().click();
    await page.getByText('Report', { exact: true }).click();
    await page.getByRole('radio', { name: 'Other' }).click();
    await page.getByPlaceholder('Please enter additional feedback.').fill('Too loud');
  },
  async "a chat's announcement"(page) {
    await openStudio(page, 'vera');
    await button(page, 'I Agree').click();
    await expectPicture(page);
    await button(page, 'Settings').click();
    await button(page, 'Stream settings').click();
    await button(page, 'Chat Announcement Off').click();
    await page.getByRole('textbox', { name: 'Chat Announcement' }).fill('Back at nine');
  },
};

for (const [name, type] of Object.entries(unsent)) {
  test(`${name} is asked for before a link opens its page`, async ({ page }) => {
    await type(page);
    await openChannel(page, 'bob');
    await button(page, 'OK').click();
    await expect(button(page, 'Follow')).toBeInViewport();
  });
}

test('nothing opens over a studio on the air, whose chat goes on', async ({ page, service }) => {
  await openStudio(page, 'vera');
  await button(page, 'I Agree').click();
  await expectPicture(page);
  await getStart(page).click();
  await expect(page.getByText(/^00:00:\d\d$/)).toBeVisible();
  await pressPush(page, 'cleo');
  await openChannel(page, 'bob');
  await openLink(page, 'kivo://auth');
  await expect.poll(() => service.relay.clients('vera')).toHaveLength(1);
  service.control.sendChat({ channelId: 'vera', viewerId: 'bob', text: 'Can you hear me?' });
  await expect(page.getByText('Can you hear me?')).toBeInViewport();
  await expect(stream(page)).toHaveCount(0);
  await expect(button(page, 'Follow')).toHaveCount(0);
  expect(service.relay.clients('cleo')).toHaveLength(0);
});

test('seven tabs of one browser all load, and each hears of a push message', async ({ context, page, service }) => {
  const tabs = [page];
  while (tabs.length < 7) tabs.push(await context.newPage());
  for (const tab of tabs) {
    await tab.goto('/');
    await expect(tab.getByRole('tab', { name: 'Home' })).toBeVisible();
  }
  await expect.poll(() => service.control.sendPush({ channelId: 'ann' }).devices).toBe(1);
  for (const tab of tabs) await expect(tab.getByRole('button', { name: /^Start Live Stream/ }).first()).toBeVisible();
});
