import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

test('the header scrolls away with the shown list, and stays where it is when the tab changes', async ({ page }) => {
  await openScene(page, 'collapsible');
  const tab = (name: string) => page.getByRole('tab', { name });
  const tabsTop = async () => (await tab('Live').boundingBox())?.y;
  const firstTitle = page.getByRole('link', { name: /Ramen from scratch/ });
  await expect(firstTitle).toBeVisible();

  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 100);
  await expect.poll(tabsTop).toBe(200);
  await tab('Videos').click();
  await expect(page.getByRole('tab', { name: 'Videos', selected: true })).toBeVisible();
  await expect(firstTitle.last()).toBeInViewport();
  expect(await tabsTop()).toBe(200);

  // Over the header the wheel turns the list beneath, by its own way, also once the header has gone from under the mouse.
  const listTop = async () => (await firstTitle.last().boundingBox())!.y;
  const start = await listTop();
  await page.mouse.move(200, 100);
  await Promise.all([180, 180, 180, 180, 180].map((distance) => page.mouse.wheel(0, distance)));
  await expect.poll(tabsTop).toBe(0);
  await expect.poll(listTop).toBe(start - 900);
  await expect(firstTitle.last()).not.toBeInViewport();

  // The only card of the last tab begins right under the tabs.
  await tab('Clips').click();
  await expect(firstTitle.last()).toBeInViewport();
  expect(await tabsTop()).toBe(0);
});

test('a list that is flicked by its header rolls on, on a phone without animations, too', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openScene(page, 'collapsible');
  await expect(page.getByRole('link', { name: /Ramen from scratch/ })).toBeVisible();
  const screen = await page.context().newCDPSession(page);
  // With times of its own the mouse never seems to rest before it lets go, however busy the machine is.
  let timestamp = Date.now() / 1000;
  const send = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', y: number) => {
    timestamp += 0.01;
    return screen.send('Input.dispatchMouseEvent', { type, x: 200, y, button: 'left', buttons: 1, timestamp });
  };
  await send('mousePressed', 250);
  for (let y = 240; y >= 150; y -= 10) await send('mouseMoved', y);
  await send('mouseReleased', 150);
  // The mouse itself leads no further than 200.
  await expect.poll(async () => (await page.getByRole('tab', { name: 'Live' }).boundingBox())?.y).toBe(0);
});
