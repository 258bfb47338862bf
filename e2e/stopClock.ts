import type { Page } from '@playwright/test';

/** After `page.clock.install()`: from now on time passes only as the test says, however busy the machine is. */
export const stopClock = async (page: Page) => page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));
