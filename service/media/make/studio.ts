/*
 * Bundles the drawing code in memory, loads it into one browser page and calls it there for each
 * order. The caller has to close the studio, or the browser keeps running.
 */
import { build } from 'esbuild';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { findChromium } from '../../../scripts/install.mjs';
import type { Order, render } from './drawing/page';

/**
 * Exists only inside the page, under the name given to the bundle as globalName.
 */
declare const drawing: { render: typeof render };

export type Studio = Awaited<ReturnType<typeof openStudio>>;

/** A browser page that draws and hands back encoded pictures. */
export async function openStudio() {
  const bundle = await build({
    entryPoints: [path.join(__dirname, 'drawing/page.ts')],
    bundle: true,
    write: false,
    format: 'iife',
    globalName: 'drawing',
  });
  const executablePath = findChromium();
  const browser = await chromium.launch({ executablePath });
  const page = await browser.newPage();
  await page.addScriptTag({ content: bundle.outputFiles[0]!.text });
  return {
    draw: async (order: Order, type: 'image/webp' | 'image/png' | 'image/jpeg', quality = 1) => {
      // The callback runs in the page and cannot see this scope, so its values travel as one
      // argument.
      const text = await page.evaluate(([wanted, format, degree]) => drawing.render(wanted, format, degree), [
        order,
        type,
        quality,
      ] as const);
      return Buffer.from(text, 'base64');
    },
    close: () => browser.close(),
  };
}
