/*
 * Paints emoticons, badges and heaps of gems through a brush that the caller hands in, and gives
 * nothing back. Later calls paint over earlier ones, so the order of the lines is the stacking
 * order: a body has to come before the features on it. Palettes are read by position, and the
 * roles of the positions differ between the drawings. Badges and gems also choose their form by a
 * threshold, from tables sorted downwards.
 */
import type { Brush } from './Brush';
import { pebble } from './Brush';
import { clear, darker, lighter } from './colour';
import type { Colours } from './colour';

const INK = '#2b1d3a';

const ball = (brush: Brush, colour: string) => {
  // Has to be painted before the features of a face, as it would cover them.
  const outline = pebble(50, 50, 42, 41, 0.62);
  brush.path(outline, brush.blend([18, 14], [78, 90], [lighter(colour, 0.35), colour, darker(colour, 0.18)]));
  brush.oval(33, 23, 13, 6, clear('#ffffff', 0.55), -0.5);
};

const cheeks = (brush: Brush, colour: string) => [22, 78].forEach((x) => brush.oval(x, 60, 8, 5, clear(colour, 0.5)));

/**
 * The curve's control point at 95 pulls the lower edge down to only 89.5, so a gradient that ends
 * at 90 spans the whole tear. For x = 31 the sides run from 24 and 38 down to 21 and 41.
 */
const tear = (brush: Brush, x: number, colour: string) => {
  brush.path(
    `M${x - 7} 46H${x + 7}L${x + 10} 84Q${x} 95 ${x - 10} 84Z`,
    brush.down(46, 90, lighter(colour, 0.55), colour),
  );
  brush.line(`M${x - 2} 52L${x - 3} 80`, 2.4, clear('#ffffff', 0.7));
};

/** What subscribers write with, on a clear ground of 100 × 100. By keyword. */
const emoticons: Record<string, (brush: Brush, colours: Colours) => void> = {
  smile(brush, [main, , accent]) {
    ball(brush, main);
    cheeks(brush, accent);
    brush.line('M24 46Q32 34 40 46M60 46Q68 34 76 46', 5.4, INK);
    brush.path('M30 56Q50 62 70 56Q68 80 50 80Q32 80 30 56Z', '#7c2440');
    brush.path('M33 58Q50 63 67 58L66 64Q50 68 34 64Z', '#ffffff');
    brush.oval(50, 76, 10, 5, accent);
  },
  heart(brush, [main, light]) {
    const outline = 'M50 91C18 68 6 50 8 33C10 14 36 6 50 27C64 6 90 14 92 33C94 50 82 68 50 91Z';
    brush.path(outline, brush.blend([20, 12], [76, 88], [lighter(main, 0.4), main, darker(main, 0.25)]));
    brush.oval(27, 28, 10, 6, clear(light, 0.75), -0.7);
    for (const x of [38, 62]) {
      brush.oval(x, 45, 4.2, 5.6, INK);
      brush.disc(x - 1.4, 42.6, 1.7, '#ffffff');
    }
    brush.line('M43 55Q50 63 57 55', 3.6, INK);
  },
  clap(brush, [main, accent]) {
    // The darker hand goes first, so that the other one overlaps it.
    for (const [x, turn, skin] of [
      [62, 0.3, darker(main, 0.14)],
      [40, -0.12, main],
    ] as const) {
      brush.at({ x, y: 60, turn, size: 0.82 }, () => {
        const edge = darker(skin, 0.35);
        // Every finger is 38 long and ends between 0 and 10, below the palm's upper edge at -8, so
        // the palm, painted later, hides the ends. The darker slab reaches 1.2 further on both
        // sides and shows as a rim.
        for (const [finger, top] of [
          [-13, -30],
          [-4.4, -37],
          [4.4, -36],
          [13, -28],
        ] as const) {
          brush.slab(finger - 5.2, top - 1, 10.4, 38, edge, 5.2);
          brush.slab(finger - 4, top, 8, 38, lighter(skin, 0.25), 4);
        }
        brush.at({ x: 17, y: 6, turn: 0.6 }, () => {
          brush.slab(-6, -21, 12, 28, edge, 6);
          brush.slab(-4.6, -20, 9.2, 28, lighter(skin, 0.25), 4.6);
        });
        // Both palm slabs start at -8, so the rim shows at the sides and below, but not where the
        // fingers join.
        brush.slab(-18.6, -8, 37.2, 36, edge, 13);
        brush.slab(-17.2, -8, 34.4, 34.4, brush.down(-8, 26, lighter(skin, 0.25), skin), 12);
        brush.slab(-15, 23, 30, 11, accent, 4);
      });
    }
    brush.line('M50 3V13M28 6L33 15M73 6L68 15M11 20L19 26M90 20L82 26', 4.6, accent);
  },
  wow(brush, [main, ink]) {
    ball(brush, main);
    for (const x of [33, 67]) {
      brush.disc(x, 42, 11.5, '#ffffff');
      brush.disc(x, 42, 7, ink);
      brush.disc(x - 2.6, 39, 2.6, '#ffffff');
    }
    brush.line('M24 24Q32 17 40 23M60 23Q68 17 76 24', 4, ink);
    brush.oval(50, 71, 10, 13, '#7c2440');
    brush.oval(50, 78, 7, 5, '#ff6f8a');
  },
  cry(brush, [main, deep]) {
    ball(brush, main);
    brush.line('M23 40Q32 47 41 42M59 42Q68 47 77 40', 5.2, INK);
    tear(brush, 31, deep);
    tear(brush, 69, deep);
    brush.path('M38 74Q50 58 62 74Q50 70 38 74Z', '#7c2440');
  },
  noodle(brush, [light, main, leaf]) {
    brush.line('M64 4L46 46M76 8L56 46', 4.6, '#b4693c');
    // 24, 48 and 72 leave no remainder by 24 and get the lighter tone, so the strands alternate.
    // Their lower ends at 56 vanish behind the bowl, which begins at 50 and must be painted later.
    for (const [x, top] of [
      [24, 36],
      [36, 30],
      [48, 34],
      [60, 30],
      [72, 36],
    ] as const)
      brush.line(
        `M${x} 56Q${x - 8} ${top + 8} ${x + 4} ${top}Q${x + 14} ${top + 8} ${x + 8} 56`,
        5,
        x % 24 ? light : lighter(light, 0.35),
      );
    brush.disc(29, 42, 9, '#fffaf0');
    brush.disc(30, 42, 4.8, '#ffab2e');
    brush.path('M62 36L82 30L84 50L66 52Z', leaf);
    brush.path(
      'M6 50H94C94 72 80 86 66 88V94H34V88C20 86 6 72 6 50Z',
      brush.down(50, 92, lighter(main, 0.15), darker(main, 0.25)),
    );
    brush.slab(4, 47, 92, 8, lighter(main, 0.35), 4);
    for (const x of [36, 64]) brush.oval(x, 67, 3.6, 4.8, '#ffffff');
    brush.line('M44 74Q50 79 56 74', 3.2, '#ffffff');
  },
  fire(brush, [main, deep, light]) {
    brush.path(
      'M50 96C22 96 10 78 14 58C17 44 28 40 27 22C38 26 42 34 42 42C50 34 52 18 46 4C68 12 74 32 72 44C78 42 80 36 80 30C90 44 92 60 86 74C80 90 66 96 50 96Z',
      brush.down(8, 96, main, deep),
    );
    brush.path(
      'M50 94C32 94 24 82 28 68C31 58 40 56 44 44C52 50 54 56 54 62C60 60 62 54 62 50C72 60 76 72 70 82C66 90 60 94 50 94Z',
      brush.down(44, 94, light, lighter(main, 0.1)),
    );
    for (const x of [41, 60]) {
      brush.oval(x, 73, 3.8, 5, INK);
      brush.disc(x - 1.2, 71, 1.5, '#ffffff');
    }
    brush.line('M46 82Q50.5 87 55 82', 3.2, INK);
  },
  sleepy(brush, [main, deep, light]) {
    ball(brush, main);
    brush.line('M24 52Q32 60 40 52M60 52Q68 60 76 52', 4.8, deep);
    brush.oval(50, 71, 6, 5, deep);
    cheeks(brush, '#ff8fab');
    brush.path(
      'M12 36C18 8 60 2 88 20C96 26 98 36 94 44C88 36 80 32 74 34C54 26 32 26 12 36Z',
      brush.blend([12, 0], [94, 0], [lighter(deep, 0.25), deep]),
    );
    brush.line('M12 36Q42 22 76 35', 7, light);
    brush.disc(93, 48, 6.6, light);
  },
};

/**
 * A keyword without a drawing leaves the ground empty and throws nothing.
 */
export const drawEmoticon = (brush: Brush, keyword: string, colours: Colours) => emoticons[keyword]?.(brush, colours);

/**
 * Ten corners, 36 degrees apart and starting straight up, lie in turn at the full size and at half
 * of it: star(50, 51, 26) begins at 50 25 and goes on to about 57.6 40.5.
 */
const star = (x: number, y: number, size: number) =>
  `M${Array.from({ length: 10 }, (_, index) => {
    const [turn, far] = [(index * Math.PI) / 5, index % 2 ? size * 0.5 : size];
    return `${x + Math.sin(turn) * far} ${y - Math.cos(turn) * far}`;
  }).join('L')}Z`;

/** A subscriber's badge: the longer the stay, the richer the form. */
export function drawBadge(brush: Brush, month: number, [main, light, deep]: Colours) {
  const metal = brush.blend([14, 8], [84, 94], [lighter(main, 0.5), main, darker(main, 0.25)]);
  // Comes before the outline, which covers its middle.
  if (month >= 12) brush.path('M8 44L22 20L34 38L50 8L66 38L78 20L92 44L84 70H16Z', brush.down(8, 70, light, main));
  // The first row whose month is reached wins, so the rows must run from high to low: month 7
  // passes 24 and 12 and takes 6. The row for 0 catches the rest, provided that the month is not
  // negative.
  const outlines: [number, string][] = [
    [24, 'M50 24C64 34 78 35 88 33C90 66 74 86 50 96C26 86 10 66 12 33C22 35 36 34 50 24Z'],
    [12, 'M50 26L84 46L76 84L50 96L24 84L16 46Z'],
    [6, 'M50 4C64 15 78 17 90 15C93 56 78 82 50 96C22 82 7 56 10 15C22 17 36 15 50 4Z'],
    [3, 'M50 4L90 27V73L50 96L10 73V27Z'],
    [0, pebble(50, 50, 44, 44, 0.56)],
  ];
  const outline = outlines.find(([least]) => month >= least)![1];
  brush.path(outline, metal);
  brush.line(outline, 5, deep);
  brush.within(outline, () => brush.path('M0 0H56L20 100H0Z', clear('#ffffff', 0.22)));
  // From month 12 on the outlines begin at 24 or 26 instead of near the top, so the star sits
  // lower and is smaller.
  const middle = month >= 12 ? 61 : 51;
  // The dark star is 2 larger and 2 lower than the light one. Their upper tips meet, at 25 or from
  // month 12 at 40, and the dark edge shows further down.
  brush.path(star(50, middle, month >= 12 ? 21 : 26), deep);
  brush.path(star(50, middle - 2, month >= 12 ? 19 : 24), light);
}

function crystal(brush: Brush, x: number, y: number, size: number, [deep, main, light]: Colours) {
  brush.at({ x, y, size }, () => {
    // The whole outline in the main colour. The five facets painted next leave one triangle of it
    // free, the middle one that points down to 0 18.
    brush.shape([-16, -10, -8, -20, 8, -20, 16, -10, 0, 18], main);
    brush.shape([-16, -10, -8, -20, -6, -10], lighter(light, 0.4));
    brush.shape([-8, -20, 8, -20, 6, -10, -6, -10], lighter(light, 0.65));
    brush.shape([8, -20, 16, -10, 6, -10], light);
    brush.shape([-16, -10, -6, -10, 0, 18], light);
    brush.shape([6, -10, 16, -10, 0, 18], deep);
    brush.line('M-12 -15L-9 -18', 1.6, '#ffffff');
  });
}

/** The more gems, the bigger the heap. */
export function drawGems(brush: Brush, amount: number, colours: Colours) {
  brush.oval(50, 90, 34, 5, clear(colours[0], 0.25));
  // Sorted downwards like the badge outlines: 1200 gems pass 5000 and take the four crystals of
  // 1000. The lowest crystal stands last in its row, so that it overlaps those behind it.
  const heaps: [number, readonly (readonly [number, number, number])[]][] = [
    [
      5000,
      [
        [24, 34, 0.85],
        [76, 34, 0.85],
        [50, 26, 1.25],
        [15, 66, 0.9],
        [85, 66, 0.9],
        [35, 66, 1.15],
        [66, 66, 1.15],
        [50, 74, 1],
      ],
    ],
    [
      1000,
      [
        [50, 30, 1.2],
        [22, 58, 1],
        [78, 58, 1],
        [50, 68, 1.25],
      ],
    ],
    [
      500,
      [
        [50, 32, 1.15],
        [28, 66, 1.15],
        [72, 66, 1.15],
      ],
    ],
    [
      250,
      [
        [34, 44, 1.2],
        [64, 60, 1.5],
      ],
    ],
    [0, [[50, 52, 2]]],
  ];
  for (const [x, y, size] of heaps.find(([least]) => amount >= least)![1]) crystal(brush, x, y, size, colours);
  for (const [x, y, size] of [
    [86, 16, 8],
    [12, 20, 5.5],
  ] as const)
    brush.path(
      `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`,
      '#fff3c4',
    );
}
