import type { Page } from '@playwright/test';
import { holdBack } from '../holdBack';
import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

const getSend = (page: Page) => page.getByLabel('Send');
const openPost = (page: Page, postIdx: number) => page.getByText(new RegExp(`^Post ${postIdx}:`)).click();

test('each post has its own comments, whose replies come and go with them', async ({ page, service }) => {
  const { postComments, posts } = service.world;
  const [first, second] = [...posts.values()].filter(({ channelId }) => channelId === 'ann');
  for (const { postIdx } of [first!, second!]) {
    postComments.under(postIdx, 'latest').forEach(({ idx }) => postComments.remove(idx));
  }
  const comment = postComments.write({
    contentIdx: first!.postIdx,
    channelId: 'bob',
    text: 'Only here',
    createdAt: Date.now() - 50 * 3_600_000,
  });
  for (let number = 1; number <= 7; number += 1) {
    postComments.answer(comment.idx, { channelId: 'cleo', text: `Reply ${number}` });
  }
  await openScene(page, 'postComments', { as: 'ann' });

  await openPost(page, first!.postIdx);
  await expect(page.getByText('Bob_Drifts2 days ago')).toBeVisible();
  await page.getByText('7 Reply').click();
  await expect(page.getByText('Reply 7')).toBeVisible();
  await page.getByText('Reply 2').scrollIntoViewIfNeeded();
  await expect(page.getByText('Reply 1')).toBeVisible();
  const answer = page.getByRole('textbox', { name: 'Reply' });
  await answer.click();
  await page.keyboard.type('R&B');
  await page.keyboard.press('Shift+Enter');
  await page.keyboard.type('<3');
  await getSend(page).dblclick();
  await expect(answer).toHaveText('');
  await expect(page.getByText('R&B <3')).toHaveCount(1);

  const likes = page.getByRole('button', { name: 'Like' });
  await likes.first().click();
  const unlike = page.getByRole('button', { name: 'Unlike, 1' });
  await unlike.click();
  await expect(unlike).toHaveCount(0);

  const back = page.getByRole('button', { name: 'Back' });
  await back.click();
  await expect(back).toHaveCount(0);
  const act = async (name: string) => {
    await page.getByRole('button', { name: 'Options' }).first().click();
    await page.getByText(name, { exact: true }).click();
    await page.getByText('OK', { exact: true }).click();
  };
  await act('Pin');
  await expect.poll(() => comment.isPinned).toBe(true);
  await act('Delete');
  await expect(page.getByText('The comment has been deleted.')).toBeVisible();
  await expect(page.getByText('No comments')).toBeVisible();
  await expect(page.getByText('Comments', { exact: true }).locator('..')).toHaveText('Comments0');
  await expect(page.getByText(`Post ${first!.postIdx}: 0`)).toBeAttached();

  // The question takes a moment to fade, and catches presses until then.
  await expect(page.getByRole('dialog', { name: 'Delete this comment?' })).toHaveCount(0);
  await page.mouse.click(200, 100);
  await openPost(page, second!.postIdx);
  await expect(page.getByText('No comments')).toBeInViewport();
  await page.getByRole('textbox').fill('First');
  await getSend(page).click();
  await expect(page.getByText('No comments')).toHaveCount(0);
  await page.getByText('Trending').click();
  const path = `/channel/post/${second!.postIdx}/comment`;
  await expect.poll(() => service.control.requests({ path }).at(-1)?.query.sort).toBe('like');

  await page.getByRole('button', { name: 'Add a reply', exact: true }).click();
  await expect(back).toBeVisible();
  await page.mouse.click(200, 100);
  await openPost(page, first!.postIdx);
  await expect(page.getByText('Comments', { exact: true })).toBeInViewport();
});

test('comments make room for the next at once, and come back to their own post if they are refused', async ({
  page,
  service,
}) => {
  const [first, second] = [...service.world.posts.values()].filter(({ channelId }) => channelId === 'ann');
  const path = `/channel/post/${first!.postIdx}/comment`;
  service.control.refuse({ path, method: 'POST', code: 'API1500', times: 2 });
  const letGo = await holdBack(page, `**${path}`);
  await openScene(page, 'postComments', { as: 'ann' });
  await openPost(page, first!.postIdx);
  const input = page.getByRole('textbox');
  await input.click();
  for (const text of ['One', 'Two']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await page.keyboard.type('Three');
  await expect(input).toHaveText('Three');

  await page.mouse.click(200, 100);
  await openPost(page, second!.postIdx);
  letGo();
  await expect.poll(() => service.control.requests({ path }).filter(({ code }) => code).length).toBe(2);
  await expect(input).toHaveText('');
  await page.mouse.click(200, 100);
  await openPost(page, first!.postIdx);
  await expect(input).toHaveText(/^(One\nTwo|Two\nOne)\nThree$/);
});
