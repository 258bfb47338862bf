/*
 * Paints square profile pictures: a shaded ground, a halo, one of several faint patterns and the
 * character on top. The name seeds the random choices, so a name keeps its picture as long as the
 * order of the random calls and the list of patterns stay the same.
 */
import { ring } from './Brush';
import type { Brush } from './Brush';
import { cast } from './cast';
import { drawCharacter } from './characters';
import type { Face } from './characters';
import type { Colours } from './colour';
import { clear, darker, lighter, lightness, mix } from './colour';
import { randomFrom, seedOf } from './random';

/** A square profile picture on a ground of 100 × 100. */
export function drawPortrait(brush: Brush, { name, face, colours }: { name: string; face: Face; colours: Colours }) {
  const random = randomFrom(seedOf(name));
  const [ground, main, accent] = colours;
  const dark = lightness(ground) < 0.4;
  brush.slab(
    0,
    0,
    100,
    100,
    brush.blend(
      [0, 0],
      [100, 100],
      dark ? [lighter(ground, 0.18), ground] : [lighter(ground, 0.2), darker(ground, 0.08)],
    ),
  );

  // The halo must show against the ground, so an accent within 0.12 of its lightness gives way to
  // the main colour.
  const spot = Math.abs(lightness(accent) - lightness(ground)) > 0.12 ? accent : main;
  // Softened towards the ground on dark pictures and towards white on light ones.
  const halo = dark ? mix(spot, ground, 0.35) : mix(spot, '#ffffff', 0.45);
  brush.disc(50 + random.between(-5, 5), 48, 39, halo);
  grounds[random.whole(0, grounds.length - 1)]!(
    brush,
    clear(dark ? '#ffffff' : darker(ground, 0.5), dark ? 0.16 : 0.14),
  );

  // No phase is passed, so the character rests at 0 with open eyes.
  brush.at({ x: 50, y: 54, size: 1.28 }, () => drawCharacter(brush, { face, colours, ...cast[name] }));
}

/** Stands for everybody who has chosen no picture. */
export function drawNobody(brush: Brush, [ground, figure, light]: Colours) {
  brush.slab(0, 0, 100, 100, brush.down(0, 100, light, ground));
  brush.disc(50, 40, 18, figure);
  // Runs to y 102, past the lower edge, so that no gap shows below the shoulders.
  brush.path('M14 102C14 76 30 66 50 66C70 66 86 76 86 102Z', figure);
}

const grounds: ((brush: Brush, colour: string) => void)[] = [
  (brush, colour) => {
    // Odd rows move by 6.5, half the column distance of 13, which staggers the dots.
    for (let row = 0; row < 8; row++)
      for (let column = 0; column < 8; column++)
        brush.disc(6 + column * 13 + (row % 2) * 6.5, 6 + row * 12, 1.3, colour);
  },
  (brush, colour) => {
    for (let ray = 0; ray < 12; ray++) {
      const turn = (ray / 12) * Math.PI * 2;
      // The rays reach 90 from the middle, beyond the corners at about 71. One fills 0.24 of the
      // 0.52 radians between two starts.
      brush.shape(
        [
          50,
          50,
          50 + 90 * Math.cos(turn),
          50 + 90 * Math.sin(turn),
          50 + 90 * Math.cos(turn + 0.24),
          50 + 90 * Math.sin(turn + 0.24),
        ],
        colour,
      );
    }
  },
  (brush, colour) => {
    for (let wave = 0; wave < 6; wave++) {
      const y = 8 + wave * 18;
      // T mirrors the last control point, so crests and troughs take turns.
      brush.line(`M-5 ${y}Q10 ${y - 9} 25 ${y}T55 ${y}T85 ${y}T115 ${y}`, 2.4, colour);
    }
  },
  (brush, colour) => {
    for (let index = 0; index < 4; index++) brush.line(ring(50, 48, 44 + index * 9), 2, colour);
  },
];
