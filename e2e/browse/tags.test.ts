import { expect, test } from '../test';

test('a tag leads to what carries it, a language to streams and videos alone', async ({ page, service }) => {
  const section = (name: string) => page.getByRole('region', { name, exact: true });
  const asked = () =>
    service.control
      .requests({ path: '/search/stream' })
      .map(({ query }) => `${query.searchWord} ${query.limit} ${query.page} ${query.tagType}`);
  await page.goto('/');
  await page.getByRole('region').getByText('English', { exact: true }).first().click();
  await expect(section('Live').getByRole('link').first()).toBeVisible();
  await expect(page.getByRole('button', { name: /^Language/ })).toHaveCount(0);
  await expect(section('Category')).toHaveCount(0);

  await section('Live').getByText('Cosy', { exact: true }).first().dblclick();
  await expect(section('Category')).toBeAttached();
  await page.getByRole('button', { name: /^Language/ }).click();
  await page.getByRole('checkbox', { name: 'ไทย' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByRole('button', { name: 'Apply' })).toHaveCount(0);
  // The double click has opened the second tag once: right beneath lies the page of the first.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(section('Category')).toHaveCount(0);

  // The languages that were chosen don't hide what bears the tag of another one.
  await section('Live').getByRole('button', { name: 'See all' }).click();
  await expect(page.getByText('Search Results for Live Streams')).toBeVisible();
  await expect(page.getByRole('link').first()).toBeVisible();
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    expect(asked()).toContain('English 10 2 normal');
  }).toPass();

  await page.getByPlaceholder('Search').fill('broth');
  await page.keyboard.press('Enter');
  await expect.poll(asked).toContain('broth 10 1 none');
  await expect(page.getByRole('link', { name: /Ramen/ }).first()).toBeInViewport();
});
