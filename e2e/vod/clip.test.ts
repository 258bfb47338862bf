import type { Page } from '@playwright/test';
import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

const getEnd = (page: Page, name: 'Start' | 'End') => page.getByRole('slider', { name: `${name} of the clip` });

/** Drags a handle roughly to its second, and lets the keys do the rest. */
async function moveEnd(page: Page, name: 'Start' | 'End', seconds: number) {
  const handle = getEnd(page, name);
  const read = async () => Number(await handle.getAttribute('aria-valuenow'));
  const { x, y, width, height } = (await handle.boundingBox())!;
  const grip = { x: x + width / 2, y: y + height / 2 };
  const way = ((seconds - (await read())) * 92.44) / 60;
  await page.mouse.move(grip.x, grip.y);
  await page.mouse.down();
  await page.mouse.move(grip.x + way, grip.y, { steps: 5 });
  await page.mouse.up();
  await expect.poll(async () => Math.abs((await read()) - seconds)).toBeLessThan(4);
  while ((await read()) !== seconds) await handle.press((await read()) < seconds ? 'ArrowRight' : 'ArrowLeft');
}

test('saves the part that was chosen, once', async ({ page, service }) => {
  test.slow();
  await openScene(page, 'videoPieces', { vod: '104', as: 'bob' });
  await page.getByRole('button', { name: 'Clip' }).click();
  const create = page.getByRole('button', { name: 'Create' });
  const sent = () => service.control.requests({ path: '/vod/clip/save' });
  const preview = page.getByRole('dialog').locator('video');
  const getTime = () => preview.evaluate((video: HTMLVideoElement) => video.currentTime);
  // Two players start at the same time, which a busy machine takes its time for.
  await expect.poll(getTime, { timeout: 15_000 }).toBeGreaterThan(0);

  await create.click();
  await expect(page.getByText('Please fill out all required fields.')).toBeVisible();
  await expect(page.getByPlaceholder('Enter a clip title')).toBeVisible();

  await getEnd(page, 'End').scrollIntoViewIfNeeded();
  await moveEnd(page, 'End', 130);
  await moveEnd(page, 'Start', 65);
  await expect(page.getByRole('textbox', { name: 'Length' })).toHaveValue('01 : 05');
  await expect.poll(async () => Math.abs((await getTime()) - 65), { timeout: 15_000 }).toBeLessThan(5);

  await page.getByRole('textbox', { name: 'Title' }).fill('The goat');
  service.control.refuse({ path: '/vod/clip/save', code: 'VOD1015', times: 1 });
  await create.click();
  await expect(page.getByText('Clip generate error!')).toBeVisible();

  service.control.clearRequests();
  service.control.slow({ path: '/vod/clip/save', milliseconds: 500 });
  await create.dblclick();
  await expect(page.getByText('The clip has been created.')).toBeVisible();
  await expect(create).toBeHidden();
  expect(sent().map(({ body }) => body)).toEqual([
    { vodNo: 104, categoryIdx: 8, titleName: 'The goat', startTime: 65_000, endTime: 130_000 },
  ]);
});
