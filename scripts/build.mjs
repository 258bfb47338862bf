import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { divideScript } from './divideScript.mjs';
import { capture } from './process.mjs';

const inputs = ['src', 'patches', 'app.config.ts', 'babel.config.js', 'metro.config.js', 'scripts/divideScript.mjs', 'scripts/lateModules.js', 'tsconfig.json', 'package-lock.json', '.env'];

function* filesIn(entry) {
  if (!existsSync(entry)) return;
  if (!statSync(entry).isDirectory()) yield entry;
  else for (const name of readdirSync(entry).sort()) yield* filesIn(path.join(entry, name));
}

/** The names of the settings, each of which may stand in the environment. */
const listSettings = () => readFileSync('app.config.ts', 'utf8').match(/(?<=^ {2})[A-Z][A-Z_]+(?=:)/gm) ?? [];

/** A fingerprint of everything that shapes the browser build, the settings in the environment included. */
function fingerprint() {
  const hash = createHash('sha256');
  for (const key of listSettings()) hash.update(`${key}=${process.env[key] ?? ''}\n`);
  for (const file of inputs.flatMap((entry) => [...filesIn(entry)])) {
    if (!/\.test\.tsx?$/.test(file)) hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/** Builds the browser version into the folder unless it is up to date. */
async function build(folder, env) {
  const stamp = `${folder}.fingerprint`;
  const wanted = fingerprint();
  if (existsSync(folder) && existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  // A build that fails or is broken off leaves an empty folder, which the stamp of the last one doesn't describe.
  rmSync(stamp, { force: true });
  console.warn('Building the browser version …');
  const { passed, output } = await capture('expo', ['export', '-p', 'web', '--output-dir', folder], { env });
  if (!passed) throw new Error(`${output}\nThe browser version could not be built.`);
  divideScript(folder);
  writeFileSync(stamp, wanted);
}

/** Builds what `npm start` serves. */
export const buildWeb = () => build('dist/web', { CI: '1' });

/**
 * The environment of tests and of their builds, without anybody's settings: browser tests write to the server that a
 * build names, which has to be the local service.
 */
export const getTestEnvironment = () => ({
  CI: '1',
  EXPO_NO_DOTENV: '1',
  ...Object.fromEntries(listSettings().map((key) => [key, undefined])),
});

/** Builds what the browser tests and the measurements open, and returns its folder. */
export async function buildTestWeb() {
  const folder = 'dist/test';
  await build(folder, getTestEnvironment());
  return folder;
}
