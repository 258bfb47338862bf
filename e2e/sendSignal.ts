import type { Page } from '@playwright/test';
import type { PhoneSignal } from '@/platform/browser/protocol';

/** Tells the application what happens to its phone, as the phone frame would. */
export const sendSignal = (page: Page, signal: PhoneSignal) =>
  page.evaluate((data) => window.postMessage(data, window.location.origin), signal);
