import type { Scene } from '@service/world/seed/categories';
import { pictureSeeds } from '@service/world/seed/pictures';
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { FRAME_RATE, LOOP_SECONDS, SEGMENT_SECONDS, TIMESCALE, renditions } from '../renditions';
import { SAMPLE_RATE, compose } from './music';
import type { Tune } from './music';
import { openStudio } from './studio';
import type { Studio } from './studio';

/**
 * Makes the looping videos: `npx tsx service/media/make/videos.ts [name …]`. Needs Chromium and ffmpeg.
 */
type Film = { tune: Tune; /** Of the encoder: higher is smaller. */ coarseness: number };

const films: Partial<Record<Scene, Film>> = {
  highway: {
    coarseness: 30,
    tune: { chords: [[0, 3, 7, 10], [-4, 0, 3, 7], [-2, 2, 5, 9], [-5, -2, 2, 7]], melody: '0-2-4-2-1-3-5-3-0-2-4-2-1-3-5-6-', drums: true, brightness: 0.7 },
  },
  kitchen: { coarseness: 30, tune: { chords: [[0, 4, 7, 11], [-3, 0, 4, 7], [2, 5, 9, 12], [-5, -1, 2, 5]], melody: '0--2-4--3--1-2--0--2-4--5--3-1--', drums: false, brightness: 0.3 } },
  stage: { coarseness: 30, tune: { chords: [[-3, 0, 4, 7], [-7, -3, 0, 4], [0, 4, 7, 11], [-5, -1, 2, 5]], melody: '0123456-5432101-0123456-5-4-3-2-', drums: false, brightness: 0.5 } },
  lanterns: { coarseness: 30, tune: { chords: [[-3, 2, 4, 7], [-5, 0, 4, 9], [-7, -3, 2, 5], [-5, 0, 2, 7]], melody: '0---3---2---4---1---3---5---4---', drums: false, brightness: 0.2 } },
  forest: { coarseness: 30, tune: { chords: [[0, 7, 12, 16], [-3, 4, 12, 16], [-7, 0, 9, 12], [-5, 2, 7, 11]], melody: '0-1-2-3-0-1-2-3-0-1-2-3-0-1-3-2-', drums: false, brightness: 0.35 } },
  dance: { coarseness: 30, tune: { chords: [[0, 3, 7, 10], [0, 3, 7, 10], [-4, 0, 3, 7], [-2, 2, 5, 10]], melody: '0-0-3-2-0-0-4-2-0-0-3-2-5-4-3-1-', drums: true, brightness: 0.8 } },
  islands: { coarseness: 30, tune: { chords: [[0, 4, 7, 14], [5, 9, 12, 16], [-3, 0, 4, 7], [-5, 2, 7, 11]], melody: '0-2-4-5-4-2-1---0-2-4-6-5---3---', drums: false, brightness: 0.4 } },
  space: { coarseness: 30, tune: { chords: [[-5, 2, 7, 9], [-5, 2, 7, 9], [-8, -1, 4, 7], [-7, 0, 5, 9]], melody: '4-------3-------5-------2-------', drums: false, brightness: 0.15 } },
  neon: { coarseness: 30, tune: { chords: [[0, 3, 7, 10], [-4, 0, 3, 7], [-2, 2, 5, 9], [-5, -2, 2, 7]], melody: '0-2-4-2-1-3-5-3-0-2-4-2-1-3-5-6-', drums: true, brightness: 0.7 } },
};

const FRAMES = LOOP_SECONDS * FRAME_RATE;
const videos = path.join(__dirname, '../videos');
const ffmpeg = ['-hide_banner', '-loglevel', 'error', '-y'];

/**
 * The middle one of three rounds: its first frame already carries the end of the round before, so the encoded sound
 * has no seam either.
 */
function encodeSound(tune: Tune, folder: string): string {
  const samples = compose(tune);
  const encoded = execFileSync(
    'ffmpeg',
    [...ffmpeg, '-f', 's16le', '-ar', `${SAMPLE_RATE}`, '-ac', '2', '-i', 'pipe:0', '-c:a', 'aac', '-b:a', '56k', '-f', 'adts', 'pipe:1'],
    { input: Buffer.concat([samples, samples, samples]), maxBuffer: 1 << 26 },
  );
  const frames: Buffer[] = [];
  for (let start = 0; start < encoded.length; ) {
    const size = (encoded.readUInt32BE(start + 3) >> 13) & 0x1fff;
    frames.push(encoded.subarray(start, start + size));
    start += size;
  }
  const count = (LOOP_SECONDS * SAMPLE_RATE) / 1024;
  const file = path.join(folder, 'sound.m4a');
  execFileSync('ffmpeg', [...ffmpeg, '-f', 'aac', '-i', 'pipe:0', '-c', 'copy', file], {
    input: Buffer.concat(frames.slice(count, count * 2)),
  });
  return file;
}

async function make(name: string, { tune, coarseness }: Film, studio: Studio) {
  const seed = pictureSeeds.find((picture) => picture.kind === 'category' && picture.scene === name)!;
  const folder = mkdtempSync(path.join(tmpdir(), 'film-'));
  const sound = encodeSound(tune, folder);
  const outputs = renditions.flatMap(({ width, height, level }) => [
    ...['-map', '0:v', '-map', '1:a', '-c:a', 'copy', '-vf', `scale=${width}:${height}:flags=area,format=yuv420p`],
    ...['-c:v', 'libx264', '-profile:v', 'main', '-level', level, '-refs', '3', '-preset', 'veryslow', '-tune', 'animation', '-crf', `${coarseness}`],
    // Every segment starts with a key frame, and no frame is shown before it is decoded: start times stay plain.
    ...['-bf', '0', '-g', `${FRAME_RATE * SEGMENT_SECONDS}`, '-sc_threshold', '0', '-video_track_timescale', `${TIMESCALE}`],
    ...['-movflags', 'frag_keyframe+empty_moov+default_base_moof', path.join(videos, `${name}-${height}.mp4`)],
  ]);
  const encoder = spawn(
    'ffmpeg',
    [...ffmpeg, '-f', 'image2pipe', '-framerate', `${FRAME_RATE}`, '-i', 'pipe:0', '-i', sound, ...outputs],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  const finished = once(encoder, 'close');
  for (let frame = 0; frame < FRAMES; frame++) {
    const picture = await studio.draw({ seed, width: 1920, height: 1080, phase: frame / FRAMES }, 'image/jpeg', 0.97);
    if (!encoder.stdin.write(picture)) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  const [code] = await finished;
  rmSync(folder, { recursive: true });
  if (code !== 0) throw new Error(`ffmpeg could not encode "${name}"`);
  const sizes = renditions.map(({ height }) => `${height}: ${Math.round(statSync(path.join(videos, `${name}-${height}.mp4`)).size / 1024)} kB`);
  process.stdout.write(`${name}  ${sizes.join('  ')}\n`);
}

async function main(wanted: string[]) {
  const studio = await openStudio();
  try {
    for (const [name, film] of Object.entries(films)) {
      if (!wanted.length || wanted.includes(name)) await make(name, film, studio);
    }
  } finally {
    await studio.close();
  }
}

void main(process.argv.slice(2));
