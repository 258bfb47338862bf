import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { divideScript } from './divideScript.mjs';
import { capture } from './process.mjs';

const inputs = ['src', 'patches', 'app.config.ts', 'babel.config.js', 'metro.config.js', 'scripts/divideScript.mjs', 'scripts/lateModules.js', 'tsconfig.json', 'package-lock.json', '.env'];

function* filesIn(entry) {
  if (!existsSync(entry)) return;
  if (!statSync(entry).isDirectory()) yield entry;
  else for (const name of readdirSync(entry).sort()) yield* filesIn(path.join(entry, name));
}

/** A fingerprint of everything that shapes the browser build, the settings in the environment included. */
function fingerprint() {
  const hash = createHash('sha256');
  const settings = readFileSync('app.config.ts', 'utf8').match(/^ {2}([A-Z][A-Z_]+):/gm) ?? [];
  for (const line of settings) {
    const key = line.trim().slice(0, -1);
    hash.update(`${key}=${process.env[key] ?? ''}\n`);
  }
  for (const file of inputs.flatMap((entry) => [...filesIn(entry)])) {
    if (!/\.test\.tsx?$/.test(file)) hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex');
}

const folder = 'dist/web';
const stamp = 'dist/web.fingerprint';

/** Builds the browser version into `dist/web` unless it is up to date. */
export async function buildWeb() {
  const wanted = fingerprint();
  if (existsSync(folder) && existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.warn('Building the browser version …');
  const { passed, output } = await capture('expo', ['export', '-p', 'web', '--output-dir', folder], { env: { CI: '1' } });
  if (!passed) throw new Error(`${output}\nThe browser version could not be built.`);
  divideScript(folder);
  writeFileSync(stamp, wanted);
}
