import type { Scene } from '@service/world/seed/categories';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { FilmStrip } from './FilmStrip';
import { readLoopFile } from './loopFile';
import type { LoopFile } from './loopFile';

/** The videos there are, each named after the scene it shows. All live streams and recordings share them. */
export const loops = ['highway', 'kitchen', 'stage', 'lanterns', 'forest', 'islands'] as const satisfies Scene[];

export type Loop = (typeof loops)[number];

const files = new Map<string, Promise<unknown>>();

/** Each file is read once, when somebody first watches it. */
function once<Content>(name: string, take: (file: Buffer) => Content): Promise<Content> {
  const reading = files.get(name) ?? readFile(path.join(__dirname, 'videos', name)).then(take);
  files.set(name, reading);
  return reading as Promise<Content>;
}

export const openLoop = (loop: Loop, height: number): Promise<LoopFile> => once(`${loop}-${height}.mp4`, readLoopFile);

export const openFilmStrip = (loop: Loop): Promise<FilmStrip> =>
  once(`${loop}-stills.jpg`, (file) => new FilmStrip(file));
