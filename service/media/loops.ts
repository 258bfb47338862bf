import { categorySeeds } from '@service/world/seed/categories';
import { filmSeeds, toFilmName } from '@service/world/seed/pictures';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { FilmStrip } from './FilmStrip';
import { readLoopFile } from './loopFile';
import type { LoopFile } from './loopFile';
import { renditions } from './renditions';

/** The videos there are: one of each scene, which many channels share, and those that show a streamer too. */
export const loops: string[] = [...categorySeeds.map(({ scene }) => scene), ...filmSeeds.map(toFilmName)];

const inAllSizes = ['stream-ann', 'stream-bob', 'video-102'];

/** The sizes in which a video is kept. Most have two, or they would take too much room. */
export const renditionsOf = (loop: string) =>
  renditions.filter(({ height }) => height === 720 || height === 360 || inAllSizes.includes(loop));

const files = new Map<string, Promise<unknown>>();

/** Each file is read once, when somebody first watches it. */
function once<Content>(name: string, take: (file: Buffer) => Content): Promise<Content> {
  const reading = files.get(name) ?? readFile(path.join(__dirname, 'videos', name)).then(take);
  files.set(name, reading);
  return reading as Promise<Content>;
}

export const openLoop = (loop: string, height: number): Promise<LoopFile> =>
  once(`${loop}-${height}.mp4`, readLoopFile);

export const openFilmStrip = (loop: string): Promise<FilmStrip> =>
  once(`${loop}-stills.jpg`, (file) => new FilmStrip(file));
