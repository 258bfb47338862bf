/*
 * Fills a clothes rail from a small set of garment functions and a list of cloth colours. The
 * layout is worked out first: wide pictures push the rail left to make room for a mirror, narrow
 * ones centre it and leave the mirror out. The number of garments then follows from the rail's
 * length, and each garment swings from its hook with phase. Neither host nor random is read, so
 * take, phase and the picture's dimensions determine the result.
 */
import type { Brush } from '../Brush';
import { swing } from '../Brush';
import { clear, darker, lighter } from '../colour';
import { plant } from '../props';
import type { DrawScene } from '../scene';

const cloths = ['#ff8fab', '#6d6875', '#8ecae6', '#ffd166', '#b5838d', '#83c5a4', '#f28a4b'] as const;

/**
 * Garments share one contract: the neckline is at the local origin and the cloth hangs into
 * positive y, between 30 and about 42 units long. A new cut has to follow it to sit properly on
 * the hanger.
 */
const cuts = [
  // Dress
  (brush: Brush, colour: string) => {
    brush.path(
      'M-5 0L-2 2Q0 4 2 2L5 0L6 12L13 40Q0 44 -13 40L-6 12Z',
      brush.blend([-12, 0], [12, 0], [lighter(colour, 0.25), colour, darker(colour, 0.2)]),
    );
    brush.line('M-6 13H6', 1.6, darker(colour, 0.25));
    // Folds start at half their final x, so they spread towards the hem: the first runs from -3 at
    // the waist to -6 at the bottom.
    for (const fold of [-6, -1, 5]) brush.line(`M${fold * 0.5} 15L${fold} 40`, 0.6, clear(darker(colour, 0.5), 0.3));
  },
  // Shirt
  (brush: Brush, colour: string) => {
    brush.path(
      'M-4 0L0 3L4 0L11 4L14 17L9 19L8 12V30H-8V12L-9 19L-14 17L-11 4Z',
      brush.blend([-12, 0], [12, 0], [lighter(colour, 0.25), darker(colour, 0.12)]),
    );
    for (const stripe of [11, 17, 23]) brush.slab(-8, stripe, 16, 2, clear('#ffffff', 0.6));
  },
  // Coat
  (brush: Brush, colour: string) => {
    brush.path(
      'M-5 0L0 5L5 0L12 4L14 24L9 25V42H-9V25L-14 24L-12 4Z',
      brush.blend([-12, 0], [12, 0], [lighter(colour, 0.18), darker(colour, 0.2)]),
    );
    brush.path('M-5 0L0 12L5 0L8 2L0 18L-8 2Z', lighter(colour, 0.4));
    for (const button of [22, 28, 34]) brush.disc(1.6, button, 0.9, '#ffe0a0');
  },
] as const;

/** A clothes rail and a mirror with lights. */
export const wardrobe: DrawScene = ({ brush, wide, middle, phase, take }) => {
  const wall = ['#ffd3dd', '#d3dcf2', '#ffe3c9'][take % 3]!;
  brush.slab(0, 0, wide, 100, brush.blend([0, 0], [wide, 100], [lighter(wall, 0.5), wall, darker(wall, 0.12)]));
  for (let stripe = 0; stripe < wide; stripe += 10) brush.slab(stripe, 0, 4, 84, clear('#ffffff', 0.22));
  brush.slab(0, 84, wide, 18, brush.down(84, 100, '#d9a98c', '#a8766b'));
  brush.oval(middle, 94, 40, 5, clear('#fffaf0', 0.75));

  // Caps the half width at 58 and keeps a margin of 6 in narrower pictures; a width of 100 gives
  // 44.
  const half = Math.min(58, wide / 2 - 6);
  const mirror = wide > 100 ? middle + 62 : middle;
  if (wide > 100) {
    brush.slab(mirror - 15, 17, 30, 66, '#fffaf0', 15);
    brush.slab(
      mirror - 12,
      20,
      24,
      60,
      brush.blend([mirror - 12, 20], [mirror + 12, 80], ['#d7ecf5', '#ffffff', '#b9d3e6']),
      12,
    );
    for (let lamp = 0; lamp < 9; lamp++) {
      // Angles from pi to two pi trace the upper half circle, as y grows downward. Lamp 4 is at
      // the very top, at y = 32 - 13.6 = 18.4. The radius lies between the glass at 12 and the
      // frame at 15, so the lamps sit on the frame.
      const turn = Math.PI + (lamp / 8) * Math.PI;
      const [x, y] = [mirror + Math.cos(turn) * 13.6, 32 + Math.sin(turn) * 13.6];
      brush.glow(x, y, 6, '#ffd98a', 0.6 + 0.2 * swing(phase, 2, lamp / 9));
      brush.disc(x, y, 1.3, '#fffbe0');
    }
  }
  const rail = wide > 100 ? middle - 20 : middle;
  // With half at 58 the rail spans middle - 74 to middle + 34, which stays clear of the frame that
  // starts at middle + 47.
  const reach = wide > 100 ? half - 4 : half;
  brush.line(
    `M${rail - reach} 96V20Q${rail - reach} 16 ${rail - reach + 4} 16H${rail + reach - 4}Q${rail + reach} 16 ${rail + reach} 20V96`,
    1.9,
    '#c9965a',
  );
  brush.line(`M${rail - reach - 6} 97H${rail - reach + 6}M${rail + reach - 6} 97H${rail + reach + 6}`, 2, '#a8743f');
  // Rounding down gives each garment at least 17 units, or 19 in narrow pictures, after a margin
  // of 5 at both ends. A reach of 54 leaves 98 units, so five garments hang there.
  const count = Math.floor((reach * 2 - 10) / (wide > 100 ? 17 : 19));
  for (let index = 0; index < count; index++) {
    // Adding 0.5 puts a garment in the centre of its slot. With five in 98 units, the hooks are
    // 19.6 apart.
    const x = rail - reach + 5 + ((index + 0.5) / count) * (reach * 2 - 10);
    // The origin is on the rail itself, so hanger and garment swing together around the hook.
    brush.at({ x, y: 16, turn: swing(phase, 1, index / 4) * 0.04 }, () => {
      brush.line('M0 0V3.6M-7 8Q0 2.6 7 8', 0.9, '#8a5a3c');
      brush.at({ y: 6, size: 1.06 }, () =>
        cuts[(index + take) % cuts.length]!(brush, cloths[(index * 2 + take) % cloths.length]!),
      );
    });
  }
  for (const [dx, colour] of [
    [-0.5, '#e0577a'],
    [0.05, '#6d6875'],
    [0.55, '#ffd166'],
  ] as const) {
    // The pair's position is a fraction of the reach, so shoes spread out or close up with the
    // rail.
    const x = rail + dx * reach;
    for (const side of [-4, 4]) {
      brush.path(
        `M${x + side - 3.4} 92C${x + side - 3} 87 ${x + side + 1} 88 ${x + side + 2} 90L${x + side + 5} 92.6V94H${x + side - 3.4}Z`,
        brush.down(87, 94, lighter(colour, 0.2), darker(colour, 0.15)),
      );
      brush.slab(x + side - 3.4, 93.4, 8.6, 1.2, '#fffaf0', 0.6);
    }
  }
  if (wide > 100) plant(brush, 11, 95, 34, '#7fae8c', '#fffaf0');
};
