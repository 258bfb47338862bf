import { expect, test } from '../test';

test('a viewer finds a live stream, sees it play and reads its chat', async ({ page, service }) => {
  await page.goto('/');
  await page.getByRole('button', { name: /Ramen from scratch/ }).click();

  const video = page.frameLocator('[title="Live stream"]').locator('video');
  const time = () => video.evaluate(({ currentTime }: HTMLVideoElement) => currentTime);
  await expect.poll(time).toBeGreaterThan(0);
  const before = await time();
  await expect.poll(time).toBeGreaterThan(before);

  await expect.poll(() => service.relay.clients('ann')).toHaveLength(1);
  service.control.sendChat({ channelId: 'ann', viewerId: 'bob', text: 'Hello from the kitchen' });
  await expect(page.getByText('Hello from the kitchen')).toBeVisible();
});
