import type { Page } from '@playwright/test';
import type { RunningService } from '@service/server';
import { measureFlood } from './chat';

/** The same flood as in `chat`, but in the application, where the stream plays above the list. */
const measureChatBesideVideo = (page: Page, service: RunningService) =>
  measureFlood(page, service, async () => {
    await page.goto('/');
    await page.getByText('Ramen from scratch').first().click();
    await page.frameLocator('[title="Live stream"]').locator('video').waitFor();
  });

export default measureChatBesideVideo;
