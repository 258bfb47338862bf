import { accountEnds } from '../accountEnds';
import { openLive } from '../broadcast/openStudio';
import { openSignIn, signIn } from '../signIn';
import { expect, test } from '../test';

for (const { what, end, notice } of accountEnds) {
  test(`${what} is told to who watches, for what it is`, async ({ page, service }) => {
    test.slow();
    await page.goto('/auth');
    await openSignIn(page);
    await signIn(page, 'tom@kivo.test');
    await expect(page.getByRole('tab', { name: 'My' })).toBeVisible();
    await openLive(page, 'ann');
    await expect.poll(() => service.relay.clients('ann').map(({ viewerId }) => viewerId)).toContain('tom');
    await end(service, 'tom');
    await expect(page.getByText(notice, { exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(page.locator('iframe[title="Live stream"]')).toBeHidden();
  });
}
