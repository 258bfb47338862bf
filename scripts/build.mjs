import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { FIRST_LATE_ID } from './lateModules.js';
import { capture } from './process.mjs';

const inputs = ['src', 'app.config.ts', 'babel.config.js', 'metro.config.js', 'scripts/lateModules.js', 'tsconfig.json', 'package-lock.json', '.env'];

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

/** A module's definition ends with its number and those of the modules it uses. */
const definitionEnd = /,(\d+),\[[^\]]*\]\);$/m;

const isRun = (statement) => statement.startsWith('__r(');
const isLate = (statement) => Number(definitionEnd.exec(statement)?.[1]) >= FIRST_LATE_ID;

/** So many scripts are compiled side by side. */
const FIRST_SCRIPTS = 4;

/** Scripts of about the same length, each with the hint. */
function toFirstScripts(modules) {
  const scripts = Array.from({ length: FIRST_SCRIPTS }, () => ['//# allFunctionsCalledOnLoad\n']);
  const total = modules.join('').length;
  let length = 0;
  for (const module of modules) {
    scripts[Math.floor((length / total) * FIRST_SCRIPTS)].push(module);
    length += module.length;
  }
  return Object.fromEntries(scripts.map((script, place) => [`first${place + 1}`, script]));
}

/**
 * Divides the application's script, so that a start waits for as little compiling as it can:
 *
 * - `late`: modules of which a start runs next to nothing. The browser compiles their functions when they are called.
 * - `first`: all other modules. The hint makes the browser compile them while they load, and not one by one as a start
 *   calls them by the thousand.
 * - `run`: the two lines that start it all. Whoever reads a stack trace makes the browser look once more through every
 *   script on the stack; this one is short.
 */
function divideScript() {
  const file = path.join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const [tag, address] = /<script src="([^"]*\/entry-[^"]+)" defer><\/script>/.exec(page);
  const statements = readFileSync(path.join(folder, address), 'utf8').split(/^(?=__[dr]\()/m);
  const scripts = {
    late: statements.filter(isLate),
    ...toFirstScripts(statements.filter((statement) => !isRun(statement) && !isLate(statement))),
    run: statements.filter(isRun),
  };
  const tags = Object.entries(scripts).map(([name, lines]) => {
    const script = lines.join('');
    // Browsers keep a script for good under its name.
    const hash = createHash('md5').update(script).digest('hex');
    const scriptAddress = path.posix.join(path.posix.dirname(address), `${name}-${hash}.js`);
    writeFileSync(path.join(folder, scriptAddress), script);
    return tag.replace(address, scriptAddress);
  });
  rmSync(path.join(folder, address));
  writeFileSync(file, page.replace(tag, tags.join('')));
}

/** Builds the browser version into `dist/web` unless it is up to date. */
export async function buildWeb() {
  const wanted = fingerprint();
  if (existsSync(folder) && existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.warn('Building the browser version …');
  const { passed, output } = await capture('expo', ['export', '-p', 'web', '--output-dir', folder], { env: { CI: '1' } });
  if (!passed) throw new Error(`${output}\nThe browser version could not be built.`);
  divideScript();
  writeFileSync(stamp, wanted);
}
