#!/usr/bin/env node
/**
 * The project's commands: `start`, `dev`, `test`, `gallery`, `measure` and `licenses`. This file runs before
 * anything is installed, so it and what it imports need nothing but Node.
 */
import { installChromium, installPackages, requireNode } from './install.mjs';
import { buildWeb } from './build.mjs';
import { endWithStarter, run } from './process.mjs';

const commands = {
  async start() {
    await buildWeb();
    await run('tsx', ['service/main.ts']);
  },

  async dev() {
    const { develop } = await import('./dev.mjs');
    await develop();
  },

  async test() {
    installChromium();
    const { test } = await import('./test.mjs');
    await test();
  },

  async gallery() {
    installChromium();
    const { makeGallery } = await import('./gallery.mjs');
    await makeGallery();
  },

  async measure() {
    installChromium();
    const { measure } = await import('./measure.mjs');
    await measure(process.argv.slice(3));
  },

  async licenses() {
    const { writeLicenses } = await import('./licenses.mjs');
    await writeLicenses();
  },
};

const command = commands[process.argv[2]];
if (!command) {
  console.error(`Use one of: ${Object.keys(commands).map((name) => `npm run ${name}`).join(', ')}`);
  process.exit(2);
}

try {
  requireNode();
  endWithStarter();
  installPackages();
  await command();
} catch (error) {
  if (error.message) console.error(error.message);
  process.exit(1);
}
