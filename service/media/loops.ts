import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { readLoopFile } from './loopFile';
import type { LoopFile } from './loopFile';

/** The videos there are. All live streams and recordings share them. */
export const loops = ['highway'] as const;

export type Loop = (typeof loops)[number];

const opened = new Map<string, Promise<LoopFile>>();

/** Each file is read once, when somebody first watches it. */
export function openLoop(loop: Loop, height: number): Promise<LoopFile> {
  const file = path.join(__dirname, 'videos', `${loop}-${height}.mp4`);
  const reading = opened.get(file) ?? readFile(file).then(readLoopFile);
  opened.set(file, reading);
  return reading;
}
