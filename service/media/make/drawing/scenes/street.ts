/*
 * Builds a street in simple perspective, with facades and road narrowing towards the middle at y =
 * 66. Sky and skyline come first, then the buildings with lit windows, the road, hanging bulbs,
 * stalls, reflections, walkers and finally the host. Depth comes from draw order and size
 * together: things further down the picture are larger and painted later. Two local coordinate
 * systems, one for a stall and one for a walker, put the feet at y = 0, so callers only choose a
 * ground position and a size.
 */
import { swing } from '../Brush';
import { drawCharacter } from '../characters';
import { clear, darker, lighter, mix } from '../colour';
import { bulbs, skyline } from '../props';
import type { DrawScene, Stage } from '../scene';

/**
 * The third entry is the bright one, and the scene finds it by its position, so reordering or
 * extending this list means changing that test as well.
 */
const evenings = [
  { sky: ['#1b1a3f', '#4b3368', '#c25f5f'], awnings: ['#e2574c', '#f2b544', '#3f8f8a'] },
  { sky: ['#122540', '#2f4f76', '#e89a6a'], awnings: ['#f28a4b', '#5f6caf', '#d9475f'] },
  { sky: ['#5a8fc0', '#b9d7e6', '#ffe6c7'], awnings: ['#d9475f', '#4f9a8f', '#f2b544'] },
];

function stall(
  { brush, phase }: Stage,
  x: number,
  foot: number,
  size: number,
  awning: string,
  goods: readonly string[],
) {
  brush.at({ x, y: foot, size }, () => {
    brush.slab(-15, -27, 30, 27, '#3b2436');
    brush.glow(0, -17, 26, '#ffc56b', 0.85);
    brush.slab(-14, -25, 28, 13, clear('#ffd98a', 0.55));
    for (let row = 0; row < 2; row++) {
      for (let piece = 0; piece < 8; piece++) {
        // Adding row shifts the colours by one, so the same goods are not stacked directly above
        // each other. The counter painted next hides the lower edge of the front row.
        brush.disc(-12 + piece * 3.4, -11.5 - row * 3.2, 1.8, goods[(piece + row) % goods.length]!);
        brush.disc(-12.6 + piece * 3.4, -12.1 - row * 3.2, 0.6, clear('#ffffff', 0.6));
      }
    }
    brush.slab(-16, -10, 32, 10, brush.down(-10, 0, '#a66a45', '#5d3836'), 0.8);
    brush.slab(-16, -10, 32, 1.4, '#d69a68');
    for (let stripe = 0; stripe < 8; stripe++) {
      // Eight stripes of 4.5 span -18 to 18 at the bottom. Scaling the top by 0.9 narrows it to
      // -16.2 to 16.2, so the awning flares outward.
      const left = -18 + stripe * 4.5;
      brush.path(
        `M${left * 0.9} -33H${(left + 4.5) * 0.9}L${left + 4.5} -24q-2.25 3 -4.5 0Z`,
        stripe % 2 ? '#fff3e0' : awning,
      );
    }
    for (const side of [-12, 12]) {
      // The sway depends on the stall's x, so the two lanterns of one stall move together while
      // other stalls have their own offset.
      const sway = swing(phase, 2, x / 50) * 0.5;
      brush.glow(side + sway, -19, 9, '#ff8a4b', 0.7);
      brush.oval(side + sway, -19, 2.5, 2.9, brush.down(-22, -16, '#ff6b4a', '#ffb04a'));
    }
  });
}

/** A market street after dark. */
export const street: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take, host } = stage;
  const { sky, awnings } = evenings[take % evenings.length]!;
  const day = take % evenings.length === 2;
  brush.slab(0, 0, wide, 100, brush.down(0, 62, ...sky));
  skyline(stage, -4, wide, 62, 34, mix(sky[0]!, sky[2]!, 0.3), day ? '#ffffff' : '#ffd98a');
  for (const side of [-1, 1]) {
    // The near edge lies at least 46 from the middle and otherwise 4 beyond the picture's edge, so
    // that no gap shows at the side.
    const [near, far] = [middle + side * Math.max(wide / 2 + 4, 46), middle + side * 20];
    brush.shape(
      [near, -6, far, 30, far, 66, near, 100],
      brush.blend([near, 0], [far, 0], [darker(sky[0]!, 0.4), mix(sky[0]!, sky[1]!, 0.6)]),
    );
    for (let floor = 0; floor < 3; floor++)
      for (let window = 0; window < 4; window++) {
        // Fraction of the way from the near edge to the far one: 0.14, 0.36, 0.58 and 0.80.
        const part = 0.14 + window * 0.22;
        const x = near + (far - near) * part;
        // Follows the facade's perspective. Its top runs from -6 to 30 and its height shrinks from
        // 106 to 36 as part goes from 0 to 1. At part 0.36 the top is 6.96 and the height 80.8, so
        // a ground level of 0.12 lands at about 16.7.
        const y = (level: number) => -6 + 36 * part + level * (106 - 70 * part);
        // Roughly a quarter of the windows stay dark if random is even between 0 and 1. A dark
        // window skips the second random value, so changing this limit also shifts the reflections
        // further down.
        if (random() < 0.75)
          brush.shape(
            [
              x,
              y(0.12 + floor * 0.18),
              x - side * 6 * (1.2 - part),
              y(0.12 + floor * 0.18),
              x - side * 6 * (1.2 - part),
              y(0.22 + floor * 0.18),
              x,
              y(0.22 + floor * 0.18),
            ],
            clear('#ffd98a', random.between(0.4, 0.95)),
          );
      }
  }
  brush.shape(
    [middle - 20, 66, middle + 20, 66, middle + wide * 0.8, 101, middle - wide * 0.8, 101],
    brush.down(66, 100, mix(sky[2]!, sky[0]!, 0.5), darker(sky[0]!, 0.35)),
  );
  brush.slab(0, 92, wide, 10, clear(darker(sky[0]!, 0.35), 0.7));

  for (const [row, y] of [16, 26].entries())
    bulbs(stage, middle - 50 + row * 16, middle + 50 - row * 16, y, 5, ['#ffd166', '#ff8a5c', '#fff3c4']);
  const goods = [
    ['#ff7b54', '#ffd166', '#7cb35a'],
    ['#e0457b', '#f6c453', '#ffffff'],
    ['#c98a63', '#f2a541', '#8f4a3a'],
  ] as const;
  // Listed from far to near, because the stalls are painted in this order and the front ones must
  // cover those behind. Narrow pictures use a tighter, less regular layout.
  const spots =
    wide > 100
      ? ([
          [-30, 70, 0.55],
          [30, 70, 0.55],
          [-58, 84, 1.05],
          [58, 84, 1.05],
        ] as const)
      : ([
          [-13, 68, 0.42],
          [16, 70, 0.5],
          [-25, 88, 0.95],
          [28, 92, 1.05],
        ] as const);
  spots.forEach(([dx, foot, size], index) =>
    stall(stage, middle + dx, foot, size, awnings[(index + take) % 3]!, goods[index % 3]!),
  );

  for (let shine = 0; shine < 26; shine++) {
    // An exponent below 1 pushes values up, so more reflections fall near the viewer: 0.5 becomes
    // about 0.57 and gives y = 89 instead of 87.
    const y = 74 + random() ** 0.8 * 26;
    brush.slab(
      random() * wide,
      y,
      random.between(4, 14),
      0.7,
      clear(random.one(['#ffb04a', '#ff7b54', '#ffe0a0']), random.between(0.12, 0.4)),
      0.3,
    );
  }
  const walker = (x: number, y: number, size: number, coat: string, offset: number) =>
    brush.at({ x, y, size }, () => {
      // Both feet move by the same stride in opposite directions, so the legs open and close
      // around the body.
      const stride = swing(phase, 6, offset) * 1.4;
      brush.line(`M-0.8 -6L${-1 - stride} 0M0.8 -6L${1 + stride} 0`, 1.7, '#2a1f3d');
      brush.path('M-2.6 -14H2.6L3 -5H-3Z', coat);
      brush.disc(0, -16.4, 2.2, '#e8b48f');
      brush.path('M-2.3 -16.4C-2.3 -19.6 2.3 -19.6 2.3 -16.4Z', '#2a1f3d');
    });
  // The three walkers go from far to near, with larger sizes at larger y. This one alone also
  // drifts sideways.
  walker(middle - 6 + swing(phase) * 2, 75, 0.7, '#e0457b', 0);
  walker(middle + 8, 79, 0.9, '#4f9da6', 0.4);
  walker(middle - 14, 84, 1.1, '#f2b544', 0.7);

  if (host)
    brush.at({ x: middle + 2, y: 62, size: 1.04 }, () => {
      drawCharacter(brush, host, phase);
      // Placed inside the host's transform, so the stick and its three pieces keep their place
      // beside the figure if it is moved or resized.
      brush.at({ x: 33, y: 22, turn: 0.35 }, () => {
        brush.line('M0 0V30', 1.6, '#c98a58');
        for (const [y, colour] of [
          [1, '#b4532f'],
          [8, '#d97b3a'],
          [15, '#b4532f'],
        ] as const)
          brush.slab(-4, y, 8, 6, brush.down(y, y + 6, lighter(colour, 0.25), colour), 2.6);
      });
    });
};
