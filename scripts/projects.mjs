import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { traces } from '../plugins/traces.mjs';
import { capture } from './process.mjs';

/** What the native projects are made of, without anybody's `.env`. */
const inputs = ['app.config.ts', 'package.json', 'plugins', 'src/assets'];

/** On Windows Expo writes no project for iPhones. */
const isWritten = ({ file }) => process.platform !== 'win32' || !file.startsWith('ios/');

function findFaults(folder, { plugin, file, holds = [], lacks = [] }) {
  const place = path.join(folder, file);
  if (!existsSync(place)) return [`plugins/${plugin}: there is no ${file}`];
  const text = readFileSync(place, 'utf8');
  return [
    ...holds.filter((part) => !text.includes(part)).map((part) => `plugins/${plugin}: ${file} lacks ${part}`),
    ...lacks.filter((part) => text.includes(part)).map((part) => `plugins/${plugin}: ${file} still holds ${part}`),
  ];
}

/** Writes the native projects into a folder that goes again, and looks there for what each plugin has to leave. */
export async function checkProjects() {
  const folder = mkdtempSync(path.join(tmpdir(), 'projects-'));
  try {
    for (const input of inputs) cpSync(input, path.join(folder, input), { recursive: true });
    symlinkSync(path.resolve('node_modules'), path.join(folder, 'node_modules'), 'junction');
    const { passed, output } = await capture('expo', ['prebuild', '--no-install'], {
      cwd: folder,
      // Expo leaves its unpacked template in the temporary folder. The file for push messages wasn't copied.
      env: { CI: '1', TMPDIR: folder, TEMP: folder, GOOGLE_SERVICES_FILE: '' },
    });
    if (!passed) return { passed, output };
    const faults = traces.filter(isWritten).flatMap((trace) => findFaults(folder, trace));
    return { passed: !faults.length, output: faults.join('\n') };
  } finally {
    rmSync(folder, { recursive: true });
  }
}
