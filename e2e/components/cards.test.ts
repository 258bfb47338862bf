import { getOpacity } from '../getOpacity';
import { openScene } from '../mount/openScene';
import { stopClock } from '../stopClock';
import { expect, test } from '../test';
import { watchPlaylists } from '../watchPlaylists';

test('the first wholly visible card of a resting list plays, muted and for ten seconds', async ({ page }) => {
  await page.clock.install();
  const { channels, clientIds } = watchPlaylists(page);
  await openScene(page, 'cards');
  const video = page.locator('video');
  const picture = page.locator('img').first();

  await expect(video).toHaveCount(1);
  await stopClock(page);
  await expect(async () => {
    await page.clock.runFor(50);
    expect(await getOpacity(picture)).toBeLessThan(1);
  }).toPass({ intervals: [50] });
  await expect.poll(() => getOpacity(picture)).toBe(0);
  // Its button stays, since it shows the focus.
  expect(await getOpacity(page.getByRole('button', { name: /^LIVE, / }).first())).toBe(1);
  expect(channels).toEqual(['ann']);
  expect(clientIds).toEqual([expect.stringMatching(/./)]);
  expect(await video.evaluate(({ muted }: HTMLVideoElement) => muted)).toBe(true);

  await page.clock.fastForward(9000);
  await expect(video).toHaveCount(1);
  await page.clock.fastForward(1000);
  await expect(video).toHaveCount(0);
  expect(await getOpacity(picture)).toBe(1);

  await page.mouse.move(200, 400);
  for (let step = 0; step < 30; step += 1) {
    await page.mouse.wheel(0, 33);
    await page.clock.runFor(16);
  }
  await page.clock.resume();
  await expect.poll(() => getOpacity(page.locator('img').nth(6))).toBe(0);
  expect(channels).toEqual(['ann', 'mali']);
  await video.click({ force: true });
  await expect(video).toHaveCount(0);
  await expect(page.getByText('Opened:')).toHaveText('Opened: mali');
});

test('where no card is wholly in sight none plays', async ({ page }) => {
  const { channels } = watchPlaylists(page);
  await openScene(page, 'cards');
  const video = page.locator('video');
  await expect.poll(() => channels).toEqual(['ann']);
  // The first picture may come in the very moment in which the list stops the preview.
  await video.evaluate((element) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      element.dispatchEvent(new Event('loadeddata'));
      if (element.isConnected) port2.postMessage('');
    };
    port2.postMessage('');
  });
  await page.setViewportSize({ width: 400, height: 250 });
  await expect(video).toHaveCount(0);
  await page.mouse.move(200, 100);
  await page.mouse.wheel(0, 300);
  await page.waitForTimeout(1000);
  await page.setViewportSize({ width: 400, height: 800 });
  await expect.poll(() => channels).toHaveLength(2);
  expect(channels[1]).not.toBe('ann');
});

test('while its stream is on the way, a card opens wherever it is pressed', async ({ page }) => {
  await page.route(/master\.m3u8/, () => new Promise(() => undefined));
  await openScene(page, 'cards');
  await expect(page.locator('video')).toHaveCount(1);
  const { x, y, width, height } = (await page.getByText('Viewers').first().boundingBox())!;
  await page.mouse.click(x + width - 4, y + height / 2);
  await expect(page.getByText('Opened:')).toHaveText('Opened: ann');
});

test('cards that are thrown past are sketches, and become whole in their places where the list rests', async ({ page }) => {
  await openScene(page, 'cards', { count: '200' });
  await page.getByText('Viewers').first().waitFor();
  const { thrown, resting } = await page.evaluate(async () => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    const list = [...document.querySelectorAll('div')].find((element) => getComputedStyle(element).overflowY === 'auto')!;
    const look = () => {
      const pictures = [...list.querySelectorAll('img')].filter(({ clientWidth }) => clientWidth > 100);
      const tops = pictures.map((picture) => picture.getBoundingClientRect().top);
      return {
        sketches: pictures.filter((picture) => !picture.closest('button')).length,
        tops: tops.filter((top) => top > 0 && top < window.innerHeight),
      };
    };
    for (let frame = 0; frame < 40; frame += 1) {
      list.scrollTop += 150;
      await nextFrame();
    }
    const thrown = look();
    while (look().sketches) await nextFrame();
    return { thrown, resting: look() };
  });
  expect(thrown.sketches).toBeGreaterThan(0);
  expect(thrown.tops.length).toBeGreaterThan(1);
  expect(resting.tops).toHaveLength(thrown.tops.length);
  // The list rounds the heights of the rows that it has taken away.
  resting.tops.forEach((top, card) => expect(Math.abs(top - thrown.tops[card]!)).toBeLessThan(2));
});

test('a wide window shows two columns and no preview', async ({ page }) => {
  const { channels } = watchPlaylists(page);
  await page.setViewportSize({ width: 800, height: 900 });
  await openScene(page, 'cards');
  // Each card has two pictures: its own and its channel's.
  const placeOf = async (card: number) => (await page.locator('img').nth(2 * card).boundingBox())?.x;
  await expect.poll(() => placeOf(1)).toBe(12 + 384 + 8);
  expect(await placeOf(2)).toBe(12);
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 1000);
  await page.waitForTimeout(1500);
  expect(channels).toEqual([]);
});

test('both columns beneath a video fit into a wide window', async ({ page }) => {
  await page.setViewportSize({ width: 700, height: 900 });
  await page.goto('/');
  const cards = page.getByRole('button', { name: /^Replay, / });
  await cards.first().click();
  await expect(page.getByRole('button', { name: 'Comment', exact: true })).toBeVisible();
  const getSides = async () => {
    const places = await Promise.all([0, 1].map((column) => cards.nth(column).boundingBox()));
    return places.map((place) => place && [place.x, place.x + place.width]);
  };
  await expect.poll(getSides).toEqual([
    [12, 346],
    [354, 688],
  ]);
});

test('a channel that is not interesting leaves all lists at once, and comes back to them', async ({ page }) => {
  await openScene(page, 'cards', { strip: '' });
  const title = page.getByRole('link', { name: /Ramen from scratch/ });
  const removed = page.getByText('Channel Removed');
  await expect(title).toHaveCount(2);

  await page.getByRole('button', { name: 'More' }).first().click();
  await expect(removed).toHaveCount(2);
  await expect(title).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Settings' })).toHaveCount(2);

  await page.getByRole('button', { name: 'Undo' }).last().click();
  await expect(title).toHaveCount(2);
  await expect(removed).toHaveCount(0);
});

test('a row is pulled with the mouse, and the pull presses nothing', async ({ page }) => {
  await openScene(page, 'cards', { strip: '' });
  const pictures = page.locator('img');
  await expect(pictures.nth(2)).toBeVisible();
  const left = async () => (await pictures.first().boundingBox())!.x;
  const before = await left();

  await page.mouse.move(300, 100);
  await page.mouse.down();
  await page.mouse.move(100, 100, { steps: 8 });
  await page.mouse.up();
  await expect.poll(left).toBeLessThan(before - 190);
  await expect(page.getByText('Opened:')).toHaveText('Opened:');

  // The row still rolls. A click waits until it stands still.
  await page.getByRole('button', { name: /Bob_Drifts/ }).first().click();
  await expect(page.getByText('Opened:')).toHaveText(/Opened: \w+$/);
});
