import type { Page } from '@playwright/test';
import { existsSync } from 'node:fs';
import path from 'node:path';

/**
 * Shows a file of `e2e/scenes` in place of the application: components alone, before or without a screen. What they ask
 * of the service, the service answers. `choices` are the address parameters that choose the phone, such as `os`.
 */
export async function openScene(page: Page, name: string, choices: Record<string, string> = {}) {
  const folder = process.env.SCENES ?? '';
  // A page that the test hands out would otherwise reach no relay and no player on this machine.
  await page.context().grantPermissions(['local-network-access']);
  await page.route('**', (route) => {
    const { pathname } = new URL(route.request().url());
    const file = path.join(folder, pathname === '/' ? 'index.html' : decodeURIComponent(pathname));
    return existsSync(file) ? route.fulfill({ path: file }) : route.fallback();
  });
  await page.goto(`/?${new URLSearchParams({ scene: name, ...choices })}`);
}
