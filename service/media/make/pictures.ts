/*
 * Draws the wanted seeds one after another in a single browser page and keeps the results in
 * memory until the last is done. A drawing that fails therefore ends the run before any folder is
 * touched.
 */
import { pictureSeeds } from '@service/world/seed/pictures';
import type { PictureSeed } from '@service/world/seed/pictures';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { openStudio } from './studio';

/**
 * Draws the pictures that the world's records point to: `npx tsx service/media/make/pictures.ts [kind …]`.
 * Needs Chromium.
 */
const sizes: Record<PictureSeed['kind'], [width: number, height: number]> = {
  category: [360, 480],
  profile: [200, 200],
  stream: [480, 270],
  video: [480, 270],
  banner: [960, 300],
  emoticon: [128, 128],
  badge: [72, 72],
  gem: [128, 128],
};

async function main(kinds: string[]) {
  // Without arguments every kind is drawn.
  const wanted = pictureSeeds.filter(({ kind }) => !kinds.length || kinds.includes(kind));
  const folderOf = (kind: string) => path.join(__dirname, '../pictures', kind);
  const studio = await openStudio();
  const drawn: [PictureSeed, Buffer][] = [];
  try {
    for (const seed of wanted) {
      const [width, height] = sizes[seed.kind];
      drawn.push([seed, await studio.draw({ seed, width, height }, 'image/webp', 0.8)]);
    }
  } finally {
    await studio.close();
  }
  // The old pictures go only once the new ones are there.
  for (const kind of new Set(wanted.map((seed) => seed.kind))) {
    // The folder goes as a whole, so pictures whose seed no longer exists vanish too, while kinds
    // that were not asked for stay as they are.
    rmSync(folderOf(kind), { recursive: true, force: true });
    mkdirSync(folderOf(kind), { recursive: true });
  }
  for (const [{ kind, name }, picture] of drawn) writeFileSync(path.join(folderOf(kind), `${name}.webp`), picture);
}

void main(process.argv.slice(2));
