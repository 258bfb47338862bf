/*
 * Paints a scene from back to front: sky, clouds, two hazy islands, a bridge, the front island
 * with its lighthouse and house, a waterfall and a bank of cloud. Later shapes cover earlier ones,
 * so the order of calls is the depth order. The island and tree helpers draw in local coordinates
 * set up by brush.at, while the bridge, water and clouds use stage coordinates. take picks the
 * colours and phase drives the movement. Places come from random on each call, so they hold still
 * between frames only if random repeats its sequence.
 */
import { swing } from '../Brush';
import { clear, darker, lighter, mix } from '../colour';
import { cloud } from '../props';
import type { DrawScene } from '../scene';

const skies = [
  ['#4aa8ea', '#9bd7f5', '#fff0cf'],
  ['#3a3f8f', '#e0729a', '#ffd39a'],
  ['#2a8fb8', '#8fe0cf', '#fdf6c9'],
] as const;

/** Small worlds that float above the clouds. */
export const islands: DrawScene = ({ brush, wide, middle, phase, random, take }) => {
  // Needs a whole take of 0 or more; take 4 gives 4 % 3 = 1, the second row.
  const sky = skies[take % skies.length]!;
  brush.slab(0, 0, wide, 100, brush.down(0, 90, ...sky));
  brush.glow(middle + 22, 26, 55, '#fff7d6', 0.75);
  brush.disc(middle + 22, 26, 7, '#fffbe8');
  for (let index = 0; index < 9; index++) {
    const width = wide + 40;
    // The spread is 40 wider than the stage and starts at -20, so a cloud wraps out of sight.
    // Clouds 0, 3 and 6 drift one full width per unit of phase; the others get a factor of 0 and
    // stay put.
    const x = ((random() + phase * (index % 3 === 0 ? 1 : 0)) % 1) * width - 20;
    cloud(brush, x, random.between(8, 70), random.between(5, 13), clear('#ffffff', random.between(0.3, 0.7)));
  }

  const grass = take % 2 ? '#7cb35a' : '#5fae6b';
  // Local 0, 0 is the middle of the island's top edge. far is the share of the sky's middle colour
  // mixed into rock and grass, 0 for the front island, and x / 40 puts the islands' bobbing out of
  // step.
  const island = (x: number, y: number, size: number, far: number, top: () => void) =>
    brush.at({ x, y: y + swing(phase, 1, x / 40) * 1.1, size }, () => {
      const haze = (colour: string) => mix(colour, sky[1], far);
      brush.path(
        'M-30 0C-24 6 -20 8 -16 17C-12 19 -10 28 -4 36C0 31 2 24 8 21C12 12 22 10 30 0Z',
        brush.blend([-24, 0], [26, 10], [haze('#a8754f'), haze('#6b4152')]),
      );
      brush.path('M-4 36C0 31 2 24 8 21C12 12 22 10 30 0H4C4 12 -2 20 -4 36Z', haze('#5c3a52'));
      for (const [px, py] of [
        [-14, 8],
        [-6, 16],
        [6, 10],
        [13, 5],
        [-4, 26],
      ] as const)
        brush.slab(px, py, 5, 1.2, clear(haze('#c99768'), 0.7), 0.6);
      // Must run before the grass is painted, so that the turf hides the feet of whatever stands
      // here.
      top();
      brush.path(
        'M-31 0C-31 -4 -20 -6 0 -6C20 -6 31 -4 31 0C28 3 26 1 23 3C20 6 17 1 13 4C9 7 6 2 1 4C-4 7 -7 2 -12 4C-16 6 -19 1 -23 3C-27 4 -29 2 -31 0Z',
        haze(grass),
      );
      brush.path('M-31 0C-31 -4 -20 -6 0 -6C20 -6 31 -4 31 0C20 -3 -20 -3 -31 0Z', haze(lighter(grass, 0.3)));
    });

  const tree = (x: number, size: number, colour: string) =>
    brush.at({ x, y: -4, size }, () => {
      // The trunk ends 1 below the tree's origin at -4, so at size 1 its foot is at -3, behind the
      // turf.
      brush.slab(-0.8, -7, 1.6, 8, '#7a4b3a');
      brush.disc(0, -11, 5, colour);
      brush.disc(-3.4, -8.6, 3.6, colour);
      brush.disc(3.4, -8.6, 3.6, darker(colour, 0.15));
      brush.disc(-1.4, -12.6, 2.2, lighter(colour, 0.25));
    });
  const blossom = take % 2 ? '#ff9fb5' : '#3f9b63';

  // Tree colours do not pass through haze, so the crown is mixed here by the same 0.45 that the
  // island gets as far.
  island(middle - wide * 0.36, 34, 0.36, 0.45, () => tree(0, 1.1, mix(blossom, sky[1], 0.45)));
  island(middle + wide * 0.36, 50, 0.46, 0.3, () => [-8, 7].forEach((x) => tree(x, 0.9, mix('#3f9b63', sky[1], 0.3))));
  brush.line(`M${middle + 20} 57Q${middle + wide * 0.22} 61 ${middle + wide * 0.36 - 13} 50`, 0.5, '#7a4b3a');

  island(middle - 2, 60, 0.98, 0, () => {
    tree(-21, 1, blossom);
    tree(-13, 0.75, '#3f9b63');
    tree(22, 0.85, blossom);
    brush.path('M1 -5L3 -33H11L13 -5Z', brush.blend([1, 0], [13, 0], ['#fffaf0', '#d9c5c9']));
    // The bands widen with the tower: at y -28 one starts at x 2.3 and is 9.4 wide, at y -10 it
    // starts at 1.4 and is 11.2 wide.
    for (const y of [-28, -19, -10])
      brush.path(
        `M${2.3 - (y + 28) * 0.05} ${y}h${9.4 + (y + 28) * 0.1}l0.3 4h${-10 - (y + 28) * 0.1}Z`,
        clear('#e8574e', 0.9),
      );
    brush.slab(2.4, -38, 9.2, 5.4, '#ffe28a', 0.6);
    brush.shape([1, -38, 7, -43.6, 13, -38], '#c9413f');
    brush.slab(1.4, -33.4, 11.2, 1.2, '#70304a');
    brush.mixing('screen', () => {
      const turn = swing(phase) * 0.25;
      brush.at({ x: 7, y: -35.4, turn }, () =>
        brush.shape(
          [0, 0, -60, -9, -60, 7],
          brush.blend([0, 0], [-60, 0], [clear('#fff0a8', 0.8), clear('#fff0a8', 0)]),
        ),
      );
    });
    brush.slab(-10, -12, 9, 8, '#f6e2c0');
    brush.shape([-11.6, -11.6, -5.5, -17, 0.6, -11.6], '#4b73a8');
    brush.slab(-6.6, -9, 2.4, 5, '#70483a', [1.2, 1.2, 0, 0]);
    brush.slab(-9, -9.4, 1.6, 2, '#ffd66b');
  });
  brush.path(
    `M${middle + 15} 60C${middle + 17} 70 ${middle + 15} 84 ${middle + 17} 102H${middle + 22}C${middle + 21} 84 ${middle + 22} 70 ${middle + 20} 60Z`,
    brush.down(60, 100, '#e3f7ff', clear('#bfe9ff', 0.75), clear('#ffffff', 0)),
  );
  // Five drops share a fall of 34, so they stay 6.8 apart. With phase 0.1, drop 0 is at 62 + 0.4 *
  // 34 = 75.6. The whole factor 4 lets the fall close its loop at phase 1.
  for (let drop = 0; drop < 5; drop++) {
    const y = 62 + ((drop / 5 + phase * 4) % 1) * 34;
    brush.slab(middle + 17 + (drop % 3), y, 0.7, 5, clear('#ffffff', 0.8), 0.3);
  }
  // Dividing by 8 makes nine clouds reach from -10 to wide + 10, before their sway.
  for (let index = 0; index < 9; index++) {
    cloud(
      brush,
      (index / 8) * (wide + 20) - 10 + swing(phase, 1, index / 9) * 2,
      99 + (index % 2) * 3,
      random.between(13, 20),
      clear('#ffffff', 0.85),
    );
  }
};
