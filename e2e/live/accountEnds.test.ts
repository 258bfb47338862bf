import { accountEnds } from '../accountEnds';
import { openLive } from '../broadcast/openStudio';
import { sendSignal } from '../sendSignal';
import { startAs } from '../signIn';
import { expect, test } from '../test';

for (const { what, end, notice } of accountEnds) {
  test(`${what} is told to who watches, for what it is`, async ({ page, service }) => {
    await startAs(page, 'tom');
    await openLive(page, 'ann');
    await expect.poll(() => service.relay.clients('ann').map(({ viewerId }) => viewerId)).toContain('tom');
    await end(service, 'tom');
    await expect(page.getByText(notice, { exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(page.locator('iframe[title="Live stream"]')).toBeHidden();
  });
}

test('whoever is shut out beside the small window is told so after the return', async ({ page, service }) => {
  await startAs(page, 'tom');
  await openLive(page, 'ann');
  const viewers = () => service.relay.clients('ann').map(({ viewerId }) => viewerId);
  await expect.poll(viewers).toContain('tom');
  await sendSignal(page, { type: 'phone', change: { appState: 'background', isFloating: true } });
  service.relay.blacklist({ channelId: 'ann', viewerId: 'tom' });
  await expect.poll(viewers).not.toContain('tom');
  await sendSignal(page, { type: 'phone', change: { appState: 'active', isFloating: false } });
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('tab', { name: 'Following' })).toBeVisible();
});
