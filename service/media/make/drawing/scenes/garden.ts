/*
 * Paints a balcony with flowers against hills and sky, from the clouds forward to the pots and two
 * butterflies. `pot` builds a whole plant from a single number, and the local `arch` hangs leaves
 * down both sides. With a `host`, the pots near the middle are left out to make room for the
 * character and a watering can. `phase` moves clouds, leaves, stems, water drops and wings, while
 * `random` varies sizes and places.
 */
import type { Brush } from '../Brush';
import { swing } from '../Brush';
import { drawCharacter } from '../characters';
import { clear, darker, lighter } from '../colour';
import { cloud, ridge } from '../props';
import type { DrawScene } from '../scene';

/**
 * The leafy arch wraps its index at a fixed 5, while `pot` uses the length, so the two part ways
 * if a colour is added.
 */
const blossoms = ['#ff8fa3', '#ffd166', '#ffffff', '#c77dff', '#ff9f68'] as const;

/**
 * `kind` picks the clay, the colour and the flower form with separate remainders of 4, 5 and 3, so
 * combinations repeat after 60. It must be a whole number from 0 up. `sway` moves just the blooms,
 * as the feet of the stems stay in the soil.
 */
function pot(brush: Brush, x: number, y: number, size: number, kind: number, sway: number) {
  const clay = ['#d97b54', '#5f8fa8', '#f1e3cf', '#b8656b'][kind % 4]!;
  brush.at({ x, y, size }, () => {
    const colour = blossoms[kind % blossoms.length]!;
    for (let stem = 0; stem < 7; stem++) {
      const part = (stem - 3) / 3;
      // Makes a dome of blooms: the middle stem reaches -36, its neighbours -30 and the outermost
      // -24. `part` runs from -1 to 1 and spreads them sideways.
      const [tx, ty] = [part * 10 + sway, -24 - (3 - Math.abs(stem - 3)) * 3 - (stem % 2) * 3];
      brush.line(`M${part * 3} -10Q${part * 5} -18 ${tx} ${ty}`, 0.9, '#3f8f53');
      brush.path(
        `M${part * 5} -16q${part < 0 ? -6 : 6} -3 ${part < 0 ? -8 : 8} -7q-6 0 ${part < 0 ? 8 : -8} 7Z`,
        '#55a866',
      );
      // One form in three is a spike of five overlapping buds that narrow downwards; the others
      // are round with six petals.
      if (kind % 3 === 2) {
        for (let bud = 0; bud < 5; bud++)
          brush.oval(tx, ty + bud * 2.1, 2 - bud * 0.1, 1.4, bud % 2 ? colour : darker(colour, 0.12));
      } else {
        for (let petal = 0; petal < 6; petal++)
          brush.disc(
            tx + Math.cos(petal * 1.047) * 2.6,
            ty + Math.sin(petal * 1.047) * 2.6,
            2.1,
            petal % 2 ? colour : darker(colour, 0.08),
          );
        // Remainder 1 is the yellow blossom, on which the usual yellow centre would hardly be
        // seen, so it gets a brown one.
        brush.disc(tx, ty, 1.6, kind % 5 === 1 ? '#8f4a2f' : '#ffc53d');
      }
    }
    // The pot comes after the plant and hides where the stems begin.
    brush.path('M-8 -11H8L6 0H-6Z', brush.blend([-8, 0], [8, 0], [lighter(clay, 0.22), darker(clay, 0.25)]));
    brush.slab(-9, -13, 18, 3.4, lighter(clay, 0.12), 1);
  });
}

/** A sunny balcony full of pots. */
export const garden: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take, host } = stage;
  const sky = take % 2 ? ['#ffc9a3', '#ffe6c4', '#fff7df'] : ['#8fd3e8', '#d3f0ea', '#fff8df'];
  brush.slab(0, 0, wide, 100, brush.down(0, 74, ...sky));
  brush.glow(middle - 34, 18, 52, '#fffbe0', 0.95);
  // Clouds travel from -20 to 20 beyond the right edge, so the jump back to the start happens
  // outside the picture.
  for (let index = 0; index < 5; index++)
    cloud(
      brush,
      ((random() + phase) % 1) * (wide + 40) - 20,
      random.between(8, 34),
      random.between(6, 11),
      clear('#ffffff', 0.85),
    );
  ridge(stage, 62, 6, '#a9d8a8', 80);
  ridge(stage, 70, 4, '#86c48c', 60);
  brush.slab(0, 46, wide, 1.8, '#fffaf0');
  for (let bar = 3; bar < wide; bar += 7) brush.slab(bar, 46, 1, 36, '#fffaf0');
  // The floor starts at 80 and covers the ends of the railing bars, which reach down to 82.
  brush.slab(0, 80, wide, 22, brush.down(80, 100, '#e2b98d', '#a97557'));
  for (let board = 0; board < wide; board += 16) brush.slab(board, 80, 0.6, 22, clear('#7a4b3a', 0.4));

  // `side` is -1 or 1 and mirrors the branch. It climbs from the outer edge at about y 42 to about
  // y 6, moving inwards by 30% of the width; at a width of 100 that is from 48 to 18 off the
  // middle.
  const arch = (side: number) => {
    for (let leaf = 0; leaf < 34; leaf++) {
      const part = leaf / 33;
      const [x, y] = [
        middle + side * (wide / 2 - 2 - part * wide * 0.3),
        part * 10 + (1 - part) ** 2 * 46 - 4 + random.between(-4, 4),
      ];
      brush.at({ x, y: y + swing(phase, 1, part) * 0.5, turn: random() * 6 }, () =>
        brush.path('M0 0C-5 -2 -6 -8 0 -11C6 -8 5 -2 0 0Z', random.one(['#4f9d5f', '#63b26b', '#3f8652'])),
      );
      if (leaf % 4 === 0) brush.disc(x, y, 2.2, blossoms[((leaf / 4 + take) % 5) | 0]!);
    }
  };
  arch(-1);
  arch(1);

  if (host) brush.at({ x: middle, y: 54, size: 1 }, () => drawCharacter(brush, host, phase));
  // About one pot per 25 units. A width of 100 puts four at 12.5, 37.5, 62.5 and 87.5; with a host
  // the middle two fall within 18 of the centre and are skipped.
  const count = Math.round(wide / 25);
  for (let index = 0; index < count; index++) {
    const x = ((index + 0.5) / count) * wide;
    const near = Math.abs(x - middle) < 18;
    if (host && near) continue;
    pot(brush, x, 96 - (index % 2) * 5, random.between(0.95, 1.2), index + take, swing(phase, 1, index / 5) * 0.8);
  }
  brush.at({ x: middle + (host ? 3 : 0), y: 97 }, () => {
    if (!host) return;
    brush.path('M-10 -14H8L6 0H-8Z', brush.blend([-10, 0], [8, 0], ['#8fd3e8', '#3d7f9c']));
    brush.line('M8 -5L19 -15', 2.6, '#5aa5c0');
    brush.oval(20, -16, 3.6, 1.7, '#8fd3e8', 0.8);
    brush.line('M-9 -13C-18 -15 -18 -3 -8.6 -3', 1.6, '#3d7f9c');
    for (let drop = 0; drop < 6; drop++) {
      // The six drops are a sixth of the way apart. Squaring `fall` for the height makes them
      // speed up as they drop, while they move sideways evenly.
      const fall = (drop / 6 + phase * 6) % 1;
      brush.disc(21 + fall * 5 + (drop % 3), -15 + fall * fall * 15, 0.6, clear('#bfe9f7', 0.95));
    }
  });
  for (const [offset, colour] of [
    [0.1, '#ff9f1c'],
    [0.55, '#7b6be0'],
  ] as const) {
    const [x, y] = [middle + 30 * swing(phase, 1, offset), 30 + 8 * swing(phase, 2, offset)];
    // Never less than 0.35, so a wing narrows but does not collapse to a line. It scales widths
    // alone, which looks like folding.
    const flap = 0.35 + Math.abs(swing(phase, 12, offset)) * 0.65;
    for (const side of [-1, 1])
      brush.path(
        `M${x} ${y}c${side * 4 * flap} -5 ${side * 7 * flap} -2 ${side * 5 * flap} 1c${side * 2 * flap} 3 ${-side * 3 * flap} 4 ${-side * 5 * flap} -1Z`,
        side > 0 ? colour : lighter(colour, 0.25),
      );
  }
};
