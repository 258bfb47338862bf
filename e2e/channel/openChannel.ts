import type { Page } from '@playwright/test';
import { sendSignal } from '../sendSignal';

/** Opens a channel's page in the running application. */
export const openChannel = (page: Page, channelId: string) =>
  sendSignal(page, { type: 'url', url: `kivo://channel-detail/${channelId}` });
