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

  // Over the header the wheel turns the list beneath.
  await page.mouse.move(200, 100);
  await page.mouse.wheel(0, 900);
  await expect.poll(tabsTop).toBe(0);
  await expect(firstTitle.last()).not.toBeInViewport();

  // The only card of the last tab begins right under the tabs.
  await tab('Clips').click();
  await expect(firstTitle.last()).toBeInViewport();
  expect(await tabsTop()).toBe(0);
});
