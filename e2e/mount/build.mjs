import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buildTestWeb, getTestEnvironment } from '../../scripts/build.mjs';
import { capture } from '../../scripts/process.mjs';

/**
 * Builds the application, unless it is up to date or `WEB_BUILD` names another build, and the scenes, once for all
 * browser tests. The scenes of each run have a folder of their own, which goes when it ends.
 */
export default async function build() {
  process.env.WEB_BUILD ??= await buildTestWeb();
  const folder = mkdtempSync(path.join(tmpdir(), 'scenes-'));
  const { passed, output } = await capture('expo', ['export', '-p', 'web', '--output-dir', folder], {
    env: {
      ...getTestEnvironment(),
      APP_TYPE: 'development',
      EXPO_OVERRIDE_METRO_CONFIG: path.resolve('e2e/mount/metro.config.mjs'),
    },
  });
  if (!passed) throw new Error(`${output}\nThe scenes could not be built.`);
  process.env.SCENES = folder;
  return () => rmSync(folder, { recursive: true });
}
