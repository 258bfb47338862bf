import type { Scene } from '@service/world/seed/categories';
import { filmSeeds, pictureSeeds, toFilmName } from '@service/world/seed/pictures';
import type { PictureSeed } from '@service/world/seed/pictures';
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { copyFileSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { filmStripMoments } from '../FilmStrip';
import { loops, renditionsOf } from '../loops';
import { FRAME_RATE, LOOP_SECONDS, SEGMENT_SECONDS, TIMESCALE } from '../renditions';
import { SAMPLE_RATE, compose } from './music';
import { openStudio } from './studio';
import type { Studio } from './studio';
import { tunes } from './tunes';

/** Makes the looping videos: `npx tsx service/media/make/videos.ts [name …]`. Needs Chromium and ffmpeg. */
const FRAMES = LOOP_SECONDS * FRAME_RATE;
const videos = path.join(__dirname, '../videos');
const ffmpeg = ['-hide_banner', '-loglevel', 'error', '-y'];

/** How much a video is compressed. Those of streams and videos are many, and would take too much room otherwise. */
const shared = { picture: '35', stills: '12', sound: ['-b:a', '56k'] };
const own = { picture: '37', stills: '24', sound: ['-b:a', '32k', '-af', 'pan=mono|c0=0.5*c0+0.5*c1'] };
const compressionOf = ({ kind }: SceneSeed) => (kind === 'category' ? shared : own);

type SceneSeed = Extract<PictureSeed, { scene: Scene }>;

/** A video shows what its card shows, or its category's cover. */
const seedOf = (name: string): SceneSeed =>
  filmSeeds.find((seed) => toFilmName(seed) === name) ??
  pictureSeeds.find((seed): seed is SceneSeed => seed.kind === 'category' && seed.scene === name)!;

/**
 * Encodes the middle one of a tune's three rounds: its first frame already carries the end of the round before, so the
 * encoded sound has no seam either.
 */
function encodeSound(seed: SceneSeed, folder: string): string {
  const samples = compose(tunes[seed.scene]);
  const encoded = execFileSync(
    'ffmpeg',
    [
      ...ffmpeg,
      '-f',
      's16le',
      '-ar',
      `${SAMPLE_RATE}`,
      '-ac',
      '2',
      '-i',
      'pipe:0',
      ...['-c:a', 'aac', ...compressionOf(seed).sound],
      '-f',
      'adts',
      'pipe:1',
    ],
    { input: Buffer.concat([samples, samples, samples]), maxBuffer: 1 << 26 },
  );
  const frames: Buffer[] = [];
  for (let start = 0; start < encoded.length;) {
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

async function makeVideo(name: string, studio: Studio) {
  const seed = seedOf(name);
  const folder = mkdtempSync(path.join(tmpdir(), 'film-'));
  const sound = encodeSound(seed, folder);
  const fileName = (height: number) => `${name}-${height}.mp4`;
  const sizes = renditionsOf(name);
  const outputs = sizes.flatMap(({ width, height, level }) => [
    ...['-map', '0:v', '-map', '1:a', '-c:a', 'copy', '-vf', `scale=${width}:${height}:flags=area,format=yuv420p`],
    ...[
      '-c:v',
      'libx264',
      '-profile:v',
      'main',
      '-level',
      level,
      '-refs',
      '3',
      '-preset',
      'veryslow',
      '-tune',
      'animation',
      '-crf',
      compressionOf(seed).picture,
    ],
    // Every segment starts with a key frame, and no frame is shown before it is decoded: start times stay plain.
    ...[
      '-bf',
      '0',
      '-g',
      `${FRAME_RATE * SEGMENT_SECONDS}`,
      '-sc_threshold',
      '0',
      '-video_track_timescale',
      `${TIMESCALE}`,
    ],
    ...['-movflags', 'frag_keyframe+empty_moov+default_base_moof', path.join(folder, fileName(height))],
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
  if (code !== 0) throw new Error(`ffmpeg could not encode "${name}"`);
  for (const { height } of sizes)
    copyFileSync(path.join(folder, fileName(height)), path.join(videos, fileName(height)));
  rmSync(folder, { recursive: true });
}

/** Draws a video's stills into one file, coded in two slices: so ffmpeg ends every line of blocks on its own. */
async function makeStills(name: string, studio: Studio) {
  const seed = seedOf(name);
  const pictures: Buffer[] = [];
  for (const moment of filmStripMoments) {
    pictures.push(await studio.draw({ seed, width: 640, height: 360, phase: moment / LOOP_SECONDS }, 'image/png'));
  }
  const coding = [
    ...['-c:v', 'mjpeg', '-q:v', compressionOf(seed).stills, '-huffman', 'default'],
    ...['-threads', '2', '-thread_type', 'slice'],
  ];
  execFileSync(
    'ffmpeg',
    [
      ...[...ffmpeg, '-f', 'image2pipe', '-i', 'pipe:0', '-vf', `tile=1x${pictures.length},format=yuvj420p`],
      ...[...coding, '-frames:v', '1', '-update', '1', path.join(videos, `${name}-stills.jpg`)],
    ],
    { input: Buffer.concat(pictures) },
  );
}

async function main(wanted: string[]) {
  const studio = await openStudio();
  try {
    for (const name of loops) {
      if (wanted.length && !wanted.includes(name)) continue;
      await makeStills(name, studio);
      await makeVideo(name, studio);
    }
  } finally {
    await studio.close();
  }
}

void main(process.argv.slice(2));
