/*
 * Paints a table seen from above: striped cloth, small side bowls, leaves, one large dish,
 * chopsticks and steam, in that order so that each layer overlaps the last. The dish painters draw
 * around local 0, 0 at a radius of about 30, and the scene moves and scales them into place
 * through brush.at. They share small helpers for bowls, eggs, herbs and leaves. The main dish is
 * chosen by the stage's name, or else by take. Random values are used up in drawing order, so an
 * added draw shifts the values that later parts receive.
 */
import type { Brush } from '../Brush';
import { pebble, swing } from '../Brush';
import { clear, darker, lighter } from '../colour';
import type { Random } from '../random';
import type { DrawScene, Stage } from '../scene';

/**
 * Angles are in radians, start at 0 and leave out the full turn, so first and last do not
 * coincide: a count of 4 gives 0, a quarter, a half and three quarters of a turn. A count of 0
 * draws nothing.
 */
const around = (count: number, draw: (turn: number, index: number) => void) => {
  for (let index = 0; index < count; index++) draw((index / count) * Math.PI * 2, index);
};

/**
 * Draws around local 0, 0, so callers move the brush first. The inner wall and filling scale with
 * size: at 30 they have radii of 26.7 and 26.1, and the small offset of the filling leaves the
 * wall showing more on one side. A gradient passed as filling has to be built in these same local
 * coordinates.
 */
const bowl = (brush: Brush, colour: string, filling: string | CanvasGradient, size = 30) => {
  brush.disc(1.4, 2.4, size + 0.8, clear('#1c0d1f', 0.28));
  brush.disc(
    0,
    0,
    size,
    brush.blend([-size, -size], [size, size], [lighter(colour, 0.4), colour, darker(colour, 0.25)]),
  );
  brush.disc(0, 0, size * 0.89, darker(colour, 0.3));
  brush.disc(0.4, 0.6, size * 0.87, filling);
};

/**
 * The shadow, white, yolk and shine are stacked in this order, and the turn rotates the shadow's
 * offset along with the egg.
 */
const egg = (brush: Brush, x: number, y: number, turn: number) =>
  brush.at({ x, y, turn }, () => {
    brush.path(pebble(0.4, 0.7, 6.4, 5, 0.6), clear('#4a1c10', 0.35));
    brush.path(pebble(0, 0, 6.2, 4.8, 0.6), '#fffaf0');
    brush.disc(0.6, 0, 3.1, brush.blend([-2, -2], [3, 3], ['#ffc03d', '#f07c1c']));
    brush.oval(-0.3, -1, 1, 0.6, clear('#ffffff', 0.6));
  });

const herbs = (brush: Brush, random: Random, count: number, reach: number, colours: readonly string[]) => {
  for (let index = 0; index < count; index++) {
    // The square root spreads the flecks evenly over the disc; a plain random radius would crowd
    // the centre. A draw of 0.25 lands at half of reach. The factor 7 is a little over a full turn
    // of 6.28, so no direction is left out.
    const [turn, far] = [random() * 7, Math.sqrt(random()) * reach];
    brush.at({ x: Math.cos(turn) * far, y: Math.sin(turn) * far, turn: random() * 3 }, () =>
      brush.slab(-0.9, -0.45, 1.8, 0.9, random.one(colours), 0.45),
    );
  }
};

/**
 * The stem's foot is the pivot at x, y, and with turn 0 the tip points up to -14 before scaling.
 * This lets callers fan several leaves from one point by changing the turn alone.
 */
const leaf = (brush: Brush, x: number, y: number, turn: number, size: number, colour: string) =>
  brush.at({ x, y, turn, size }, () => {
    brush.path('M0 0C-4 -3 -4 -10 0 -14C4 -10 4 -3 0 0Z', colour);
    brush.path('M0 0C4 -3 4 -10 0 -14Z', darker(colour, 0.16));
    brush.line('M0 0L0 -12', 0.35, lighter(colour, 0.35));
  });

/**
 * A painter may leave out trailing parameters it has no use for and still fit this type, so the
 * scene can pass all three to whichever dish it picks.
 */
type Dish = (brush: Brush, random: Random, phase: number) => void;

/**
 * satisfies checks each painter yet keeps its own signature and the exact keys, which is why curry
 * can be called below without a phase and the menu can accept just these names. The order of the
 * keys matters too, because take indexes into it.
 */
const dishes = {
  ramen(brush, random, phase) {
    bowl(brush, '#c9403f', brush.blend([-20, -20], [20, 20], ['#f2b25c', '#d9822f']));
    for (let strand = 0; strand < 26; strand++) {
      const y = -13 + random() * 26;
      // The random third argument gives each noodle its own point in the swing, so they do not all
      // sway together.
      const bend = random.between(-7, 7) + swing(phase, 1, random()) * 0.5;
      // Half the chord of a circle of radius 20 at height y, which keeps noodles shorter near the
      // rim. At y = 12 it is 16, and the ends are drawn at 0.8 of that, 12.8 from the centre. The
      // bend is added at one control point and subtracted at the other, giving an S shape.
      const half = Math.sqrt(Math.max(0, 400 - y * y));
      brush.line(
        `M${-half * 0.8} ${y}C${-half * 0.3} ${y + bend} ${half * 0.3} ${y - bend} ${half * 0.8} ${y + random.between(-2, 2)}`,
        1.15,
        random.one(['#ffe7a8', '#ffdc8c', '#f7cd72']),
      );
    }
    for (const [x, y, turn] of [
      [-13, -11, 0.3],
      [-5, -16, -0.1],
    ] as const) {
      brush.at({ x, y, turn }, () => {
        brush.disc(0.4, 0.9, 7.2, clear('#4a1c10', 0.35));
        brush.disc(0, 0, 7, '#e2a184');
        brush.line('M-4 -3C-1 -5 4 -3 4 1C4 4 0 5 -2 3', 1.7, '#b86449');
        brush.disc(0, 0, 1.6, '#f6cdb6');
      });
    }
    egg(brush, 12, -9, 0.5);
    egg(brush, 14.5, 2, -0.4);
    brush.at({ x: -15, y: 8, turn: -0.5 }, () =>
      brush.slab(-6, -5, 12, 13, brush.blend([-6, 0], [6, 0], ['#1f4a3b', '#12302b']), 0.8),
    );
    brush.at({ x: 4, y: 15 }, () => {
      brush.disc(0, 0, 4.4, '#fffdf7');
      // Small discs centred at 4.2 with radius 0.9 reach 5.1, past the 4.4 of the main disc, and
      // so give the slice its scalloped edge.
      around(10, (turn) => brush.disc(Math.cos(turn) * 4.2, Math.sin(turn) * 4.2, 0.9, '#fffdf7'));
      brush.line('M-2 0A2 2 0 1 1 0 2A1.2 1.2 0 1 1 0.4 -0.2', 1, '#ff7d9c');
    });
    herbs(brush, random, 34, 15, ['#5aa845', '#82c860', '#3f8a3c']);
  },
  curry(brush, random) {
    bowl(brush, '#3d6f8f', brush.blend([-20, -20], [20, 20], ['#b9cf6a', '#7ea043']));
    brush.line('M-16 -4C-6 -12 6 4 16 -4M-12 10C-2 4 6 14 14 8', 1.6, clear('#f6f5d2', 0.75));
    for (const [x, y] of [
      [-10, -6],
      [3, -12],
      [11, 4],
      [-4, 7],
      [-14, 4],
      [5, 1],
    ] as const) {
      // The shadow is set down and to the right by hand because these slices are placed by
      // coordinates, not by moving the brush.
      brush.disc(x + 0.4, y + 0.8, 4.2, clear('#2d3d16', 0.3));
      brush.disc(x, y, 4, '#e9f0c4');
      brush.disc(x, y, 3.2, '#9fc06a');
      brush.path(pebble(x, y, 1.5, 2.4), '#e3efb8');
    }
    for (const [x, y, turn] of [
      [-3, -3, 0.4],
      [9, -7, 1.9],
      [-9, 12, 2.6],
    ] as const) {
      brush.at({ x, y, turn }, () => brush.path('M-5 0C-4 -1.6 3 -1.6 6 0C3 1.6 -4 1.6 -5 0Z', '#dd3b36'));
    }
    for (const [x, y, turn] of [
      [2, 8, 0.2],
      [4, 8, 1.2],
      [-13, -9, -1],
      [15, -4, 2],
    ] as const)
      leaf(brush, x, y, turn, 0.62, '#3f8f46');
    herbs(brush, random, 14, 18, ['#dd3b36', '#e8f2c0']);
  },
  dumplings(brush) {
    brush.disc(1.4, 2.4, 31, clear('#1c0d1f', 0.28));
    brush.disc(0, 0, 30, '#b77a3d');
    brush.disc(0, 0, 28, '#e0ad68');
    brush.disc(0, 0, 26.4, '#a0672f');
    brush.disc(0.3, 0.5, 26, '#f0d6a2');
    // Each slat is a chord of a circle of radius about 25.7, the root of 660. At 24 the half
    // length is the root of 84, about 9.2. Slats must stay inside that radius, since a larger
    // value would put NaN into the path.
    for (let slat = -24; slat <= 24; slat += 4)
      brush.line(`M${-Math.sqrt(660 - slat * slat)} ${slat}H${Math.sqrt(660 - slat * slat)}`, 0.5, '#d2a765');
    const dumpling = (x: number, y: number, turn: number) =>
      brush.at({ x, y, turn }, () => {
        brush.disc(0.6, 1.2, 7.2, clear('#5a3513', 0.35));
        brush.disc(0, 0, 7, brush.blend([-5, -6], [6, 6], ['#fffdf6', '#f0dfc2']));
        // Each pleat begins at radius 5.8 and curls inwards to 1.2 while its angle grows by 0.8,
        // so the eleven together form a swirl. The centre disc then covers their inner ends.
        around(11, (fold) =>
          brush.line(
            `M${Math.cos(fold) * 5.8} ${Math.sin(fold) * 5.8}Q${Math.cos(fold + 0.5) * 3.6} ${Math.sin(fold + 0.5) * 3.6} ${Math.cos(fold + 0.8) * 1.2} ${Math.sin(fold + 0.8) * 1.2}`,
            0.6,
            '#d9bf98',
          ),
        );
        brush.disc(0, 0, 1.2, '#cfae80');
      });
    dumpling(0, 0, 0);
    // Six places on a circle of 16 are also 16 apart, so dumplings of radius 7 leave a gap of 2
    // between them. The index doubles as a turn in radians, so the pleats do not line up.
    around(6, (turn, index) => dumpling(Math.cos(turn) * 16, Math.sin(turn) * 16, index));
  },
  bread(brush, random) {
    // The shadow gets its own brush.at because its offset belongs to the table. Inside the loaf's
    // frame the offset would be rotated with the bread.
    brush.at({ x: 1.4, y: 2.6, turn: -0.25 }, () => brush.path(pebble(0, 0, 33, 22), clear('#1c0d1f', 0.3)));
    brush.at({ turn: -0.25 }, () => {
      brush.path(pebble(0, 0, 32, 21, 0.62), brush.blend([-20, -20], [20, 20], ['#d99450', '#a85a28', '#7c3a1c']));
      brush.path(pebble(-3, -3, 25, 14, 0.6), clear('#f0b873', 0.5));
      for (const x of [-17, -6, 5, 16]) {
        brush.path(`M${x - 4} -14C${x + 3} -6 ${x + 4} 6 ${x - 1} 15C${x + 1} 4 ${x - 1} -6 ${x - 4} -14Z`, '#f7dba7');
        // Repeats the first curve of the filled cut above, so the dark crust line follows one edge
        // of the opening.
        brush.line(`M${x - 4} -14C${x + 3} -6 ${x + 4} 6 ${x - 1} 15`, 0.8, '#7c3a1c');
      }
      herbs(brush, random, 90, 20, [clear('#fff6e0', 0.8), clear('#ffffff', 0.5)]);
    });
  },
  market(brush) {
    brush.disc(1.4, 2.4, 31, clear('#1c0d1f', 0.28));
    brush.disc(0, 0, 30, '#8a5a35');
    // The count has to stay even for the two colours to alternate all the way round: disc 39 is
    // odd and meets disc 0, which is even.
    around(40, (turn, index) =>
      brush.disc(Math.cos(turn) * 28.6, Math.sin(turn) * 28.6, 2.1, index % 2 ? '#c58d54' : '#a8713f'),
    );
    brush.disc(0, 0, 26, '#6d4228');
    for (const [x, y] of [
      [-12, -10],
      [-17, 1],
      [-7, -1],
    ] as const) {
      // The brush is not moved for this disc, so the gradient's corners must carry x and y as
      // well. With fixed corners each fruit would show a different part of one large gradient.
      brush.disc(x, y, 7.4, brush.blend([x - 5, y - 5], [x + 6, y + 6], ['#ff7b54', '#c92f2f']));
      around(5, (turn) => brush.at({ x, y, turn }, () => brush.path('M0 0L-0.9 -3.6L0.9 -3.6Z', '#3f8a3c')));
    }
    for (const [x, y, turn] of [
      [4, 15, 0.8],
      [10, 10, 1.1],
      [16, 5, 1.4],
    ] as const) {
      // The carrot is drawn upright around its own middle and then turned, so the leaves at -11
      // stay on its broad end.
      brush.at({ x, y, turn }, () => {
        brush.path(
          'M-2.6 -12C-3 -13 3 -13 2.6 -12L0.6 12L-0.6 12Z',
          brush.blend([-3, 0], [3, 0], ['#ff9b3d', '#e2661a']),
        );
        for (const sway of [-0.5, 0, 0.5]) leaf(brush, 0, -11, sway, 0.6, '#4d9a45');
      });
    }
    for (const [x, y] of [
      [8, -15],
      [15, -9],
      [4, -9],
    ] as const) {
      brush.disc(x, y, 6.6, brush.blend([x - 4, y - 5], [x + 5, y + 5], ['#ffe37a', '#eab02c']));
      brush.disc(x + 2, y - 2, 0.9, '#b98a1f');
    }
    for (const turn of [2.5, 2.9, 3.4]) leaf(brush, -6, 10, turn, 1.15, '#5fae55');
    around(7, (turn) => brush.disc(-10 + Math.cos(turn) * 3, 13 + Math.sin(turn) * 3, 2.4, '#7d4fa8'));
  },
  salad(brush, random) {
    bowl(brush, '#d8b48a', '#e9dcb8');
    for (let strand = 0; strand < 70; strand++) {
      // No square root here, unlike in the herbs: a plain random radius piles the strands up
      // towards the middle of the bowl.
      const [turn, far] = [random() * 7, random() * 13];
      brush.at({ x: Math.cos(turn) * far, y: Math.sin(turn) * far, turn: random() * 3.2 }, () =>
        brush.line(`M-8 0Q0 ${random.between(-4, 4)} 8 0`, 1, random.one(['#dff0b4', '#c2e08c', '#f4f6d4', '#ffb45c'])),
      );
    }
    for (const [x, y] of [
      [-11, -7],
      [8, -12],
      [13, 6],
      [-5, 13],
    ] as const) {
      brush.disc(x, y, 4.6, brush.blend([x - 3, y - 3], [x + 4, y + 4], ['#ff6b5c', '#cf2c33']));
      brush.disc(x, y, 3.1, '#ff9c86');
      around(4, (turn) => brush.oval(x + Math.cos(turn) * 1.6, y + Math.sin(turn) * 1.6, 0.7, 0.5, '#ffe3a6'));
    }
    // A colour listed twice is twice as likely if the pick is even, here two brown flecks for one
    // red.
    herbs(brush, random, 16, 18, ['#dd3b36', '#c08a4d', '#c08a4d']);
    leaf(brush, -2, 2, 0.5, 0.7, '#3f8f46');
  },
  cakes(brush, random) {
    brush.disc(1.4, 2.4, 31, clear('#1c0d1f', 0.3));
    brush.disc(0, 0, 30, brush.blend([-20, -20], [20, 20], ['#5b5566', '#2a2433']));
    brush.disc(0, 0, 27.6, '#38313f');
    const cake = (x: number, y: number) => {
      brush.disc(x, y, 6.5, '#1d1824');
      brush.disc(x, y, 5.9, brush.blend([x - 4, y - 4], [x + 4, y + 4], ['#e8a24c', '#b46a26']));
      brush.disc(x, y, 4.8, '#fffaf0');
      // herbs scatters around local 0, 0, so the brush has to move to the cake first, although the
      // discs above use x and y directly.
      brush.at({ x, y }, () => herbs(brush, random, 6, 3, ['#5aa845', '#f2c53d', '#82c860']));
    };
    cake(0, 0);
    // Neighbours on this ring are 14.4 apart, as far as they are from the centre cake, so moulds
    // of radius 6.5 stay 1.4 clear of each other.
    around(6, (turn) => cake(Math.cos(turn) * 14.4, Math.sin(turn) * 14.4));
    around(9, (turn) => brush.disc(Math.cos(turn + 0.2) * 24, Math.sin(turn + 0.2) * 24, 1.5, '#4d4557'));
  },
  omelette(brush, random) {
    // The handle goes first, so the pan of radius 30 covers its inner end, which starts at 24.
    brush.slab(24, -3.4, 40, 6.8, brush.down(-3, 4, '#6b4a3a', '#3b2430'), 3);
    brush.disc(1.4, 2.4, 31, clear('#1c0d1f', 0.3));
    brush.disc(0, 0, 30, brush.blend([-20, -20], [20, 20], ['#6a6478', '#2b2536']));
    brush.disc(0, 0, 26.6, '#3a3344');
    brush.path(
      'M-19 -4C-22 -16 -8 -20 -2 -17C8 -24 20 -14 18 -5C25 4 16 17 6 15C-2 22 -18 18 -17 8C-23 5 -21 0 -19 -4Z',
      '#e9b877',
    );
    brush.path(
      'M-18 -4C-20 -15 -8 -18 -2 -15.6C8 -22 18.4 -13 16.6 -4.6C23 4 15 15 6 13.6C-2 20 -16 16.6 -15.6 7.4C-21 5 -20 0 -18 -4Z',
      '#fffdf6',
    );
    brush.disc(-1, -1, 9.4, brush.blend([-8, -8], [8, 8], ['#ffcf45', '#f58a1f']));
    brush.oval(-4, -5, 2.8, 1.6, clear('#ffffff', 0.75), -0.6);
    // The dark colour stands twice in the list to favour pepper over green.
    herbs(brush, random, 26, 17, ['#2b2536', '#5aa845', '#2b2536']);
  },
  mortar(brush, random) {
    bowl(brush, '#8f8a96', '#5d5766', 29);
    brush.disc(0, 0, 21, '#4a4454');
    for (let index = 0; index < 26; index++) {
      const [turn, far] = [random() * 7, Math.sqrt(random()) * 15];
      brush.at({ x: Math.cos(turn) * far, y: Math.sin(turn) * far, turn: random() * 6 }, () => {
        const colour = random.one(['#e0352f', '#ff5b3a', '#58a942', '#e0352f']);
        brush.path('M-6 0C-5 -2.4 3 -2.4 7 0.6C3 2.6 -5 2.2 -6 0Z', colour);
        brush.line('M-6 0L-8.4 -0.6', 0.9, '#3f7d34');
        brush.line('M-3 -0.9Q0 -1.4 3 -0.6', 0.5, lighter(colour, 0.5));
      });
    }
    brush.at({ x: 13, y: -13, turn: 0.7 }, () => {
      // The shaft reaches down to 8 and the head, drawn after it, spans 0 to 11, so the joint is
      // hidden.
      brush.slab(-4.4, -26, 8.8, 34, brush.blend([-5, 0], [5, 0], ['#c4bfca', '#8a8494']), 4.4);
      brush.slab(-5.6, 0, 11.2, 11, brush.blend([-6, 0], [6, 0], ['#a9a3b1', '#6f6979']), 5);
    });
  },
} satisfies Record<string, Dish>;

/** Which dish a picture is about, by its name; others go through the menu in turn. */
const menu: Record<string, keyof typeof dishes> = {
  cooking: 'ramen',
  ann: 'ramen',
  mali: 'ramen',
  '101': 'dumplings',
  '102': 'bread',
  '103': 'market',
  '106': 'salad',
  '107': 'cakes',
  '201': 'omelette',
  '207': 'mortar',
  '1': 'dumplings',
};

const cloths = [
  ['#2f5d62', '#387077'],
  ['#e9c18a', '#e0b277'],
  ['#7b3140', '#8a3b4b'],
  ['#33415f', '#3d4d70'],
  ['#e7d3bd', '#ddc5aa'],
  ['#b85c43', '#c4694f'],
] as const;

/** A table from above. */
export const kitchen: DrawScene = (stage: Stage) => {
  const { brush, wide, middle, phase, random, take, name, host } = stage;
  const [cloth, stripe] = cloths[take % cloths.length]!;
  brush.slab(0, 0, wide, 100, cloth);
  // Each stripe is 7 wide, repeats after 14 and leans 20 to the right on its way down. Starting at
  // -100 and running to wide + 100 leaves no bare corner.
  for (let x = -100; x < wide + 100; x += 14) brush.shape([x, 0, x + 7, 0, x + 27, 100, x + 20, 100], stripe);
  brush.mixing('screen', () => brush.glow(wide * 0.2, -10, 110, '#ffe2b0', 0.35));

  // With a host the whole setting moves 14 to the right; the cloth and the light stay where they
  // are.
  const x = host ? middle + 14 : middle;
  // dx and dy are measured from the centre of the main dish and are not scaled by size, so a bowl
  // can be resized without moving it.
  const side = (dx: number, dy: number, size: number, draw: () => void, turn = 0) =>
    brush.at({ x: x + dx, y: 50 + dy, size, turn }, draw);
  side(-52, -26, 0.42, () => {
    bowl(brush, '#f0eee6', '#7a2f1f');
    herbs(brush, random, 24, 18, ['#ffd27a', '#e0352f', '#ffd27a']);
  });
  side(50, 24, 0.46, () => {
    bowl(brush, '#f0eee6', '#f7f3df');
    herbs(brush, random, 60, 20, ['#5aa845', '#82c860', '#3f8a3c']);
  });
  side(55, -28, 0.5, () => {
    bowl(brush, '#e8b04a', '#fffbe8');
    for (let slice = 0; slice < 3; slice++) {
      // The slices step by 9 and 5, with centres at -8, -4, then 1, 1, then 10, 6, each
      // overlapping the one before.
      brush.disc(-8 + slice * 9, -4 + slice * 5, 9, '#f4c92f');
      brush.disc(-8 + slice * 9, -4 + slice * 5, 7.6, '#fff0a0');
      around(6, (turn) =>
        brush.line(`M${-8 + slice * 9} ${-4 + slice * 5}l${Math.cos(turn) * 7} ${Math.sin(turn) * 7}`, 0.8, '#f4c92f'),
      );
    }
  });
  for (const [dx, dy, turn] of [
    [-44, 30, 0.4],
    [-50, 26, -0.6],
    [38, -44, 2.4],
    [-30, -46, 1.5],
    [34, 44, 0.8],
  ] as const)
    leaf(brush, x + dx, 50 + dy, turn, 0.8, '#4f9a4b');
  // The extra plates appear on wide stages alone. They take values from random before the main
  // dish, so its random details differ from those on a narrower stage.
  if (wide > 200) {
    side(-96, 4, 0.98, () => dishes.ramen(brush, random, phase));
    side(104, 0, 1, () => dishes.curry(brush, random));
    side(-142, -22, 0.5, () => dishes.cakes(brush, random));
  }
  // A name found in the menu wins; any other falls back to the key at take % 9, so take 4 gives
  // market. The 9 has to match the number of dishes: with a tenth the last would not come up by
  // turn, and with fewer the lookup could yield undefined.
  side(
    0,
    0,
    1.24,
    () => dishes[menu[name] ?? (Object.keys(dishes) as (keyof typeof dishes)[])[take % 9]!](brush, random, phase),
    swing(phase) * 0.1,
  );
  // Drawn after the dish so the sticks lie over its rim. Both share one brush.at and therefore
  // swing as a pair, each with its shadow beneath it.
  brush.at({ x: x + 41, y: 52, turn: 0.16 + 0.07 * swing(phase, 2) }, () => {
    for (const dx of [0, 3.4]) {
      brush.slab(dx + 0.6, -42, 1.7, 84, clear('#1c0d1f', 0.25), 0.8);
      brush.slab(dx, -43, 1.7, 84, brush.down(-43, 40, '#7a3526', '#c97c4a'), 0.8);
    }
  });

  for (let puff = 0; puff < 5; puff++) {
    // Puffs start a fifth of the climb apart, and the whole factor 2 lets the motion close at
    // phase 1. Opacity follows half a sine wave, so it is 0 at both ends and the jump back down is
    // not seen. Puff 0 at phase 0.25 is halfway: y 33, radius 17, opacity 0.34.
    const climb = (puff / 5 + phase * 2) % 1;
    const drift = swing(phase, 1, puff * 0.3) * 4;
    brush.glow(
      x - 14 + puff * 7 + drift,
      56 - climb * 46,
      10 + climb * 14,
      '#ffffff',
      0.34 * Math.sin(climb * Math.PI),
    );
  }
};
