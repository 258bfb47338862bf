import type { Page } from '@playwright/test';

/** Keeps requests to an address back until the returned function is called, however slow the machine is. */
export async function holdBack(page: Page, address: string): Promise<() => void> {
  let letGo = () => {};
  const isDue = new Promise<void>((resolve) => (letGo = resolve));
  await page.route(address, (route) => isDue.then(() => route.fallback()));
  return letGo;
}
