import { rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { findChromium } from './install.mjs';
import { capture } from './process.mjs';

const folder = path.resolve('dist/gallery');
const page =
  '<!doctype html><meta charset="utf-8"><body style="margin:0"><div id="root"></div><script src="gallery.js"></script>';

async function build() {
  rmSync(folder, { recursive: true, force: true });
  const { passed, output } = await capture('expo', [
    ...['export:embed', '--platform', 'web', '--dev', 'false'],
    ...['--entry-file', 'src/design/gallery/entry.ts'],
    ...['--bundle-output', `${folder}/gallery.js`, '--assets-dest', folder],
  ]);
  if (!passed) throw new Error(`${output}\nThe gallery could not be built.`);
  writeFileSync(`${folder}/index.html`, page);
}

/** Makes one picture of all primitives in each theme: `dist/gallery-dark.png` and `dist/gallery-light.png`. */
export async function makeGallery() {
  await build();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    for (const theme of ['dark', 'light']) {
      const context = await browser.newContext({ viewport: { width: 1600, height: 1000 }, deviceScaleFactor: 2 });
      await context.route('**', (route) =>
        route.fulfill({ path: path.join(folder, new URL(route.request().url()).pathname) }),
      );
      await context.addInitScript((choice) => localStorage.setItem('theme', choice), theme);
      const tab = await context.newPage();
      tab.on('pageerror', (error) => console.error(error));
      await tab.goto('http://localhost/index.html', { waitUntil: 'networkidle' });
      await tab.evaluate(() => document.fonts.ready);
      await tab.screenshot({ path: `dist/gallery-${theme}.png`, fullPage: true });
      console.warn(`dist/gallery-${theme}.png`);
      await context.close();
    }
  } finally {
    await browser.close();
  }
}
