import { rmSync } from 'node:fs';
import { getTestEnvironment } from './build.mjs';
import { capture } from './process.mjs';

/** Where the phones' bundles lie, and beside them the maps that name the files they are made of. */
export const nativeFolder = 'dist/native';

export function buildNative() {
  rmSync(nativeFolder, { recursive: true, force: true });
  const args = ['export', '-p', 'android', '-p', 'ios', '--source-maps', '--output-dir', nativeFolder];
  return capture('expo', args, { env: getTestEnvironment() });
}
