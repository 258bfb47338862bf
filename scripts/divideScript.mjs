import { createHash } from 'node:crypto';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { FIRST_LATE_ID } from './lateModules.js';

/** A module's definition ends with its number and those of the modules it uses. */
const definitionEnd = /,(\d+),\[[^\]]*\]\);$/m;
const isLate = (statement) => Number(definitionEnd.exec(statement)?.[1]) >= FIRST_LATE_ID;

/** Makes the browser compile all functions while it loads a script, and not when they are called. Saves 0.25 s. */
const HINT = '//# allFunctionsCalledOnLoad\n';

/** So many scripts are compiled side by side, which saves 0.15 s. */
const FIRST_SCRIPTS = 4;

/** Divides the modules into scripts of about the same length. The last one ends with the lines that start it all. */
function toFirstScripts(statements) {
  const scripts = Array.from({ length: FIRST_SCRIPTS }, () => []);
  const total = statements.join('').length;
  let length = 0;
  for (const statement of statements) {
    scripts[Math.floor((length / total) * FIRST_SCRIPTS)].push(statement);
    length += statement.length;
  }
  return scripts;
}

function fail(reason) {
  throw new Error(`${reason} The bundler may write it in another way now: see scripts/divideScript.mjs.`);
}

/**
 * Divides the script of a browser build, so that a start waits for as little compiling as it can. Modules of which a
 * start runs next to nothing stand in a script of their own, without the hint, which saves 0.15 s.
 *
 * All savings are measured until Home's first picture. It comes after 1.7 s, and after 2.2 s with the script in one
 * piece: medians of ten starts each, side by side, on a processor slowed four times.
 */
export function divideScript(folder) {
  const file = path.join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const found = /<script src="([^"]*\/entry-[^"]+)" defer><\/script>/.exec(page);
  if (!found) fail("The page of the browser build doesn't name the application's script.");
  const [tag, address] = found;

  const statements = readFileSync(path.join(folder, address), 'utf8').split(/^(?=__[dr]\()/m);
  const late = statements.filter(isLate);
  const first = toFirstScripts(statements.filter((statement) => !isLate(statement)));

  const tags = [late, ...first].map((lines, place) => {
    if (lines.length === 0) fail('A part of the divided script is empty.');
    const script = (place ? HINT : '') + lines.join('');
    // Browsers keep a script for good under its name, so a changed one needs a new name.
    const hash = createHash('md5').update(script).digest('hex');
    const name = place ? `first${place}` : 'late';
    const scriptAddress = path.posix.join(path.posix.dirname(address), `${name}-${hash}.js`);
    writeFileSync(path.join(folder, scriptAddress), script);
    return tag.replace(address, scriptAddress);
  });
  rmSync(path.join(folder, address));
  writeFileSync(file, page.replace(tag, tags.join('')));
}
