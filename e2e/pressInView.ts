import type { Locator } from '@playwright/test';
import { expect } from '@playwright/test';

/**
 * Presses a control of a screen that may just be opening. Before a screen slides in, it stands still outside the window
 * for a moment: Playwright takes that for ready, and its press misses. A person can't press what isn't in sight.
 */
export async function pressInView(control: Locator) {
  await expect(control).toBeInViewport();
  await control.click();
}
