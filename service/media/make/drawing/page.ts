/*
 * Turns an order for one seeded picture into an encoded image. render paints at double size,
 * shrinks the result and encodes it; draw sets up units in which the picture is 100 high and picks
 * a painter by the kind of seed. Scenes get a stage whose random numbers start from the seed's
 * kind and name, so each moment of a loop begins with the same sequence.
 */
import { pictureSeeds } from '@service/world/seed/pictures';
import type { PictureSeed } from '@service/world/seed/pictures';
import { Brush } from './Brush';
import { drawCameraCorner } from './cameraCorner';
import { cast } from './cast';
import { drawNobody, drawPortrait } from './portrait';
import { randomFrom, seedOf } from './random';
import type { Stage } from './scene';
import { scenes, withCameraCorner } from './scenes';
import { drawBadge, drawEmoticon, drawGems } from './stickers';

type Picture = { width: number; height: number; phase?: number };
type SceneSeed = Extract<PictureSeed, { title: string }>;

/** One of the world's pictures, at a moment of its loop. */
export type Order = Picture & { seed: PictureSeed };

/** Pictures of one scene are counted through, so that neighbours differ. */
const takeOf = ({ scene, kind, name }: SceneSeed) =>
  pictureSeeds
    .filter((seed) => 'scene' in seed && seed.scene === scene)
    .findIndex((seed) => seed.kind === kind && seed.name === name);

export function draw(brush: Brush, { seed, width, height, phase = 0 }: Order) {
  // A picture of 1280 by 720 has a scale of 7.2, so painters see it as 100 high and about 178
  // wide.
  const scale = height / 100;
  brush.pen.scale(scale, scale);
  const { name, colours } = seed;
  switch (seed.kind) {
    case 'profile':
      return name === 'default-profile-img' ? drawNobody(brush, colours) : drawPortrait(brush, seed);
    case 'emoticon':
      return drawEmoticon(brush, name, colours);
    case 'badge':
      return drawBadge(brush, Number(name), colours);
    case 'gem':
      return drawGems(brush, Number(name), colours);
    default:
      return drawScene(brush, seed, width / scale, phase);
  }
}

function drawScene(brush: Brush, seed: SceneSeed, wide: number, phase: number) {
  const { scene, name, colours } = seed;
  const take = takeOf(seed);
  // Only seeds with a face have a host. The look is spread last and adds hair, skin and worn
  // things.
  const host = 'face' in seed ? { face: seed.face, colours, ...cast[seed.channelId] } : undefined;
  const stage: Stage = {
    brush,
    wide,
    middle: wide / 2,
    phase,
    random: randomFrom(seedOf(seed.kind + name)),
    colours,
    take,
    name,
    host,
  };
  const corner = host && withCameraCorner.has(scene);
  // Every other picture is mirrored. Where a corner is taken, every third is seen from nearer instead.
  const [x, y] = corner ? [wide * 0.2, 64] : [wide / 2, 50];
  // Takes 2, 5, 8 and so on are enlarged by 1.16 around a point in the lower left.
  const size = corner && take % 3 === 2 ? 1.16 : 1;
  // Mirroring needs a host and no corner; even takes are turned, beginning with 0.
  const flip = host !== undefined && !corner && take % 2 === 0;
  // The inner shift undoes the outer one, so x, y stays in place while the rest is mirrored or
  // enlarged around it.
  brush.at({ x, y, size, flip }, () => brush.at({ x: -x, y: -y }, () => scenes[scene](stage)));
  // Painted outside that frame, so it keeps its size and side.
  if (corner) drawCameraCorner(stage, host);
}

/** Pictures are drawn larger and then reduced: clipped edges come out smooth. */
const OVERSIZE = 2;

/** Answers with the encoded file as Base64. */
export async function render(order: Order, type: string, quality: number): Promise<string> {
  const { width, height } = order;
  const large = new OffscreenCanvas(width * OVERSIZE, height * OVERSIZE);
  const pen = large.getContext('2d') as unknown as CanvasRenderingContext2D;
  // draw derives its scale from the height, so doubling both sides changes the sharpness but not
  // the layout.
  draw(new Brush(pen), { ...order, width: width * OVERSIZE, height: height * OVERSIZE });
  const canvas = new OffscreenCanvas(width, height);
  const reduced = canvas.getContext('2d')!;
  reduced.imageSmoothingQuality = 'high';
  reduced.drawImage(large, 0, 0, width, height);
  const bytes = new Uint8Array(await (await canvas.convertToBlob({ type, quality })).arrayBuffer());
  let text = '';
  // Spreading passes one argument per byte, and engines limit their number, hence the slices:
  // 100,000 bytes take four rounds.
  for (let start = 0; start < bytes.length; start += 32_768) {
    text += String.fromCharCode(...bytes.subarray(start, start + 32_768));
  }
  return btoa(text);
}
