import { openScene } from '../mount/openScene';
import { expect, test } from '../test';

test('a layer keeps its state when the window turns or changes its size, and tells nobody', async ({ page }) => {
  await openScene(page, 'layer');
  const layer = page.getByTestId('layer');
  const changes = page.getByText('Changes:');
  const place = () => layer.boundingBox();

  await expect(layer).not.toBeInViewport();
  await page.getByText('Settings').click();
  await expect.poll(place).toEqual({ x: 0, y: 480, width: 400, height: 320 });
  await page.setViewportSize({ width: 400, height: 600 });
  await expect.poll(place).toEqual({ x: 0, y: 360, width: 400, height: 240 });
  await expect(changes).toHaveText('Changes: open');

  await page.mouse.click(200, 300);
  await expect(layer).not.toBeInViewport();
  await page.getByText('Turn').click();
  await page.setViewportSize({ width: 800, height: 400 });
  await expect.poll(place).toEqual({ x: 800, y: 0, width: 360, height: 400 });
  await expect(changes).toHaveText('Changes: open closed');
  await page.getByText('Settings').click();
  await expect.poll(place).toEqual({ x: 440, y: 0, width: 360, height: 400 });
});
