import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { chromium } from 'playwright-core';
import { register } from 'tsx/cjs/api';
import buildScenes from '../e2e/mount/build.mjs';
import { findChromium } from './install.mjs';

/** Loads TypeScript for the whole process: what the library loads for a single call can't start other programs. */
register();
const load = createRequire(import.meta.url);

const folder = new URL('../e2e/measure/', import.meta.url);
const port = Number(process.env.E2E_PORT ?? 4200);

const measurements = readdirSync(folder).map((file) => file.replace(/\.ts$/, ''));

const print = (text) => process.stdout.write(`${text}\n`);

/**
 * Runs the named files of `e2e/measure`, or all, and prints what they return. Each gets a page in a phone's size, on a
 * fresh local service of its own. These numbers are to be read, not tested: they depend on the machine.
 */
export async function measure(names = []) {
  const unknown = names.filter((name) => !measurements.includes(name));
  if (unknown.length) throw new Error(`No measurement "${unknown[0]}". There are: ${measurements.join(', ')}`);

  const removeScenes = await buildScenes();
  // The service learns as it loads which build to serve.
  const { createService } = load('../service/server.ts');
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    for (const name of names.length ? names : measurements) {
      const service = await createService();
      await service.start(port);
      const page = await browser.newPage({
        baseURL: `http://localhost:${port}`,
        viewport: { width: 390, height: 844 },
        deviceScaleFactor: 2,
      });
      // Functions that run in the page are compiled with a call to this helper, which the page lacks.
      await page.addInitScript('globalThis.__name = (value) => value');
      print(`\n${name}`);
      const findings = await load(`../e2e/measure/${name}.ts`).default(page, service);
      for (const [what, value] of Object.entries(findings)) print(`  ${what}: ${value}`);
      await page.close();
      await service.stop();
    }
  } finally {
    await browser.close();
    removeScenes();
  }
}
