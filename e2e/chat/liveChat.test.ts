import type { Page } from '@playwright/test';
import type { PhoneNetwork } from '@/platform/browser/protocol';
import { holdBack } from '../holdBack';
import { openScene } from '../mount/openScene';
import { sendSignal } from '../sendSignal';
import { expect, test } from '../test';

/** Into the chat of ann's stream. */
async function enter(page: Page, as: string) {
  await openScene(page, 'liveChat', { as });
  await expect(page.getByText('Welcome to the chat!')).toBeVisible();
}

const expectStatus = (page: Page, status: string) =>
  expect(page.getByRole('textbox', { name: status })).toBeVisible();

const confirm = (page: Page) => page.getByText('OK', { exact: true }).click();

test('what one writes the other reads within a second, and a lost network loses no text', async ({
  page,
  browser,
  baseURL,
  service,
}) => {
  service.world.channels.get('ann')!.chat.isChatRule = false;
  const tom = page;
  const bob = await browser.newPage({ baseURL });
  const viewers = [tom, bob];
  const expectRead = (text: string) =>
    Promise.all(viewers.map((viewer) => expect(viewer.getByText(text)).toBeVisible({ timeout: 1000 })));
  const setNetwork = (network: PhoneNetwork) => sendSignal(tom, { type: 'phone', change: { network } });
  await Promise.all([enter(tom, 'tom'), enter(bob, 'bob')]);

  for (const viewer of viewers) {
    const text = viewer === tom ? 'Is the broth ready?' : 'One more hour';
    await viewer.getByRole('textbox').click();
    await viewer.keyboard.type(text);
    await viewer.keyboard.press('Enter');
    await expectRead(text);
  }

  await setNetwork('none');
  await expect.poll(() => service.relay.clients('ann')).toHaveLength(1);
  await tom.keyboard.type('I can wait');
  await tom.keyboard.press('Enter');
  await expect(tom.getByRole('textbox')).toHaveText('I can wait');
  await setNetwork('wifi');
  await expect.poll(() => service.relay.clients('ann')).toHaveLength(2);
  await tom.keyboard.press('Enter');
  await expect(tom.getByRole('textbox')).toHaveText('');
  await expectRead('I can wait');

  // Somebody who has scrolled up drops what comes, but not what they write themselves.
  await service.control.flood({ channelId: 'ann', perSecond: 40, seconds: 1 });
  await expect(tom.getByText('#40')).toBeInViewport();
  await tom.mouse.move(200, 400);
  await tom.mouse.wheel(0, -300);
  await expect(tom.getByRole('button', { name: 'To the end' })).toBeVisible();
  await tom.keyboard.type('Only the egg is missing');
  await tom.keyboard.press('Enter');
  await expect(tom.getByText('Only the egg is missing')).toBeInViewport();
  await bob.close();
});

test('who wrote a message is followed, reported and blocked, and a refusal says why', async ({ page, service }) => {
  const { control } = service;
  await enter(page, 'tom');
  const say = (text: string) => control.sendChat({ channelId: 'ann', viewerId: 'cleo', text });
  say('hello tom');
  await page.getByText('Cleo', { exact: true }).click();
  await page.getByRole('button', { name: 'Follow', exact: true }).click();
  await expect(page.getByText('You are now following.')).toBeVisible();

  control.refuse({ path: '/channel/chat/*', code: 'CHA30049' });
  await page.getByText('Report Chat').click();
  await confirm(page);
  await expect(page.getByText('You have already reported this.')).toBeVisible();
  await page.getByText('Report Chat').click();
  await confirm(page);
  await expect(page.getByText('Report has been received.')).toBeVisible();
  expect(control.requests().findLast(({ path }) => path.endsWith('/report'))?.body).toEqual({
    streamerChannelId: 'ann',
    reportedChannelId: 'cleo',
    reportedChatContent: 'hello tom',
    reportedChatType: 1,
  });

  control.refuse({ path: '/channel/chat/block', code: 'CHA30048' });
  await page.getByText('Block User').click();
  await confirm(page);
  await expect(page.getByText('You can block up to 100 users.')).toBeVisible();
  await confirm(page);
  await page.getByText('Block User').click();
  await confirm(page);
  await expect(page.getByText('Cleo has been blocked.')).toBeVisible();
  await expect(page.getByText('Block User')).toBeHidden();
  say('can you hear me?');
  control.sendNotice({ channelId: 'ann', text: 'A short break', kind: 'notice' });
  await expect(page.getByText('A short break')).toBeVisible();
  await expect(page.getByText('can you hear me?')).toBeHidden();
});

test('an answer about one user leaves the card of the next one open', async ({ page, service }) => {
  await enter(page, 'tom');
  for (const viewerId of ['cleo', 'omar']) {
    service.control.sendChat({ channelId: 'ann', viewerId, text: 'hello tom' });
  }
  const sendBlock = await holdBack(page, '**/channel/chat/block');
  await page.getByText('Cleo', { exact: true }).click();
  await page.getByText('Block User').click();
  await confirm(page);
  // While the question fades out, it still takes the Escape key.
  await expect(page.getByText('OK', { exact: true })).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Block User')).toHaveCount(0);
  await page.getByText('Omar_Moves', { exact: true }).click();
  await expect(page.getByText('Block User')).toBeVisible();
  sendBlock();
  const told = page.getByText('Cleo has been blocked.');
  await expect(told).toBeVisible();
  await expect(told).toBeHidden();
  await expect(page.getByText('Block User')).toBeVisible();
});

test('a stream is reported once, and a report that failed keeps its text', async ({ page, service }) => {
  const { control } = service;
  const send = page.getByRole('button', { name: 'Report', exact: true });
  await enter(page, 'tom');
  await page.getByText('Report the stream').click();
  await expect(send).toBeInViewport({ ratio: 1 });
  await page.getByRole('radio', { name: 'Other' }).click();
  await page.getByPlaceholder('Please enter additional feedback.').fill('It is about the egg.');

  control.refuse({ path: '/stream/report/*', code: 'STR41002' });
  await send.click();
  await expect(page.getByText('The title contains a forbidden word.')).toBeVisible();
  await send.click();
  await expect(page.getByText('Report has been received.')).toBeVisible();
  await expect(send).toBeHidden();
  const [report] = control.requests().filter(({ path, status }) => path.startsWith('/stream/report/') && status < 300);
  expect(report?.body).toMatchObject({ reportReason: 'It is about the egg.' });

  await page.getByText('Report the stream').click();
  await send.click();
  await expect(page.getByText('A report has already been received.')).toBeVisible();
  await confirm(page);
  await expect(send).toBeHidden();
});

test('a chat shows its notice and rules, whose reader may write while it is not frozen, and can be emptied', async ({
  page,
  service,
}) => {
  service.world.channels.get('ann')!.chat.pinned = { identity: 'Bob_1', message: 'Nice soup {:smile:}' };
  await enter(page, 'tom');
  const notice = page.getByText('Recipes are pinned in the community tab.');
  await page.getByRole('button', { name: 'Notice' }).click();
  await expect(notice).toBeVisible();
  await expect(page.getByText('Notice', { exact: true })).toBeVisible();
  service.relay.changeOptions('ann', { chatNotice: 'Recipes are pinned in the community tab.\n'.repeat(5) });
  await page.setViewportSize({ width: 400, height: 340 });
  const getEnd = async () => {
    const { y, height } = (await notice.locator('../..').boundingBox())!;
    return y + height;
  };
  await expect.poll(getEnd).toBeLessThan((await page.getByRole('textbox').boundingBox())!.y);
  await page.setViewportSize({ width: 400, height: 800 });
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(notice).toBeHidden();
  await page.getByRole('button', { name: "Bob's chat" }).click();
  await expect(page.getByText('Nice soup').locator('..').locator('img')).toBeVisible();

  await page.getByRole('button', { name: 'rule' }).click();
  await page.getByText('I agree').click();
  await expectStatus(page, 'default');
  service.relay.freeze('ann', true);
  await expectStatus(page, 'freezing');
  await expect(page.getByText('Only the streamer and moderators can chat.')).toBeVisible();
  service.relay.freeze('ann', false);
  await expectStatus(page, 'default');

  // Who may write has nothing to do with gifts, nor with how a viewer sees the chat.
  service.relay.freeze('ann', true);
  await expectStatus(page, 'freezing');
  await page.getByRole('button', { name: 'Gift gems' }).click({ trial: true });
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByText('Delete Chat').click();
  await expect(page.getByText('Welcome to the chat!')).toBeHidden();
  await page.getByText('Check Chat Rules').click();
  await expect(page.getByText('Be kind. No spoilers about the egg.')).toBeInViewport();
});

test('managers freeze the chat where the streamer lets them, and the streamer always', async ({ page, service }) => {
  service.world.channels.get('ann')!.chat.mayManagersFreeze = false;
  const refusal = page.getByText('You do not have the permission to freeze/unfreeze chat.');
  for (const [member, isRefused] of [['finn', true], ['ann', false]] as const) {
    await enter(page, member);
    await page.getByText('Freeze or thaw').click();
    await expect(refusal).toBeVisible({ visible: isRefused });
    await expect(page.getByText('The chat has been frozen.')).toBeVisible({ visible: !isRefused });
  }
});

test('a lost answer is not told to a manager as a refusal', async ({ page, service }) => {
  await enter(page, 'finn');
  service.control.loseAnswer({ path: '/channel/chat/ice' });
  await page.getByText('Freeze or thaw').click();
  await expect(page.getByText('Please check your network connection.')).toBeVisible();
  await expect(page.getByText('You do not have the permission to freeze/unfreeze chat.')).toBeHidden();
});
