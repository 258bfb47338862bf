import type { Page } from '@playwright/test';
import { expect } from '@playwright/test';
import type { RunningService } from '@service/server';
import { sendSignal } from '../sendSignal';
import { startAs } from '../signIn';

/** Leads a member through the My tab into the studio. */
export async function enterStudio(page: Page) {
  await page.getByRole('tab', { name: 'My' }).click();
  await page.getByRole('button', { name: 'Mobile Stream' }).click();
}

export async function openStudio(page: Page, member: string) {
  await startAs(page, member);
  await enterStudio(page);
}

/** Opens a channel's live view as a press on its push message does. */
export const openLive = (page: Page, sender: string) =>
  sendSignal(page, { type: 'notificationPressed', id: '1', data: { code: '1', params: '{}', sender, receiver: '' } });

export const getLive = ({ control }: RunningService) => control.channels().map(({ channelId }) => channelId);

export const getStart = (page: Page) => page.getByRole('button', { name: 'Go live', exact: true });

export const expectPicture = (page: Page) =>
  expect.poll(async () => (await page.locator('video').boundingBox())?.width ?? 0).toBeGreaterThan(100);
