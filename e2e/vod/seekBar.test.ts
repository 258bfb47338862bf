import { getOpacity } from '../getOpacity';
import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

test('shows the picture of each moment, and seeks once it is let go', async ({ page }) => {
  await openScene(page, 'videoPieces', { vod: '202' });
  const bar = page.getByRole('slider', { name: 'Position' });
  await expect(bar).toHaveAttribute('aria-valuemax', '24');
  const video = page.locator('video');
  const seeks = await video.evaluateHandle((element) => {
    const times: number[] = [];
    element.addEventListener('seeking', () => times.push((element as HTMLVideoElement).currentTime));
    return times;
  });
  const { x, y, width } = (await bar.boundingBox())!;
  /** The thumb is 12 wide, and stays on the track. */
  const moveTo = (seconds: number) => page.mouse.move(x + 6 + (seconds / 24) * (width - 12), y + 20);
  const picture = page.locator('img[src*="/stills/"]');

  await moveTo(2);
  await page.mouse.down();
  await moveTo(5.8);
  await expect(picture).toHaveAttribute('src', /\/0\.jpg$/);
  await moveTo(6.1);
  await expect(picture).toHaveAttribute('src', /\/1\.jpg$/);
  await moveTo(18.1);
  await expect(bar).toHaveAttribute('aria-valuetext', '00:18');
  expect(await seeks.jsonValue()).toEqual([]);
  await page.mouse.up();
  await expect.poll(() => seeks.jsonValue()).toEqual([expect.closeTo(18.1, 0)]);
  await expect.poll(() => getOpacity(picture)).toBe(0);

  await bar.press('ArrowLeft');
  await expect.poll(() => seeks.jsonValue()).toHaveLength(2);
});
