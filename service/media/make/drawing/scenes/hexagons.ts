/*
 * Paints an island of raised hexagonal tiles in a dark sea with a castle at its centre. Rows are
 * drawn from back to front, so nearer tiles cover the earth sides of those behind. `corner`
 * supplies the geometry for tops and sides alike, which keeps their edges together. Each tile
 * picks its land with `random`, and that choice sets colour, height and decoration. `phase` stirs
 * the water and lifts the castle and its flag slightly.
 */
import { swing } from '../Brush';
import { clear, darker, lighter, mix } from '../colour';
import { pine } from '../props';
import type { DrawScene } from '../scene';

/**
 * `Land` is taken from these keys, so a new kind starts here. It appears on the board only once it
 * is also in the random list, where repeated names make a kind more frequent.
 */
const lands = {
  meadow: '#7fc46a',
  wood: '#4c9a5f',
  sand: '#ecc775',
  rock: '#9aa3b8',
  sea: '#3fa7c9',
  field: '#f0b04a',
} as const;
type Land = keyof typeof lands;

/** A strategy board of six-sided tiles. */
export const hexagons: DrawScene = ({ brush, wide, middle, phase, random, take }) => {
  const deep = ['#1d3557', '#3b2a5e', '#174a4f'][take % 3]!;
  brush.slab(0, 0, wide, 100, brush.down(0, 100, lighter(deep, 0.22), deep, darker(deep, 0.4)));
  brush.glow(middle, 30, 90, '#ffe3a8', 0.25);
  for (let wave = 0; wave < 34; wave++) {
    const [x, y] = [random() * wide, random() * 100];
    brush.line(`M${x + swing(phase, 1, wave / 9)} ${y}q2 -1.2 4 0t4 0`, 0.4, clear('#ffffff', 0.14));
  }

  const size = 11.5;
  const flat = 0.6;
  // Corners begin at 30 degrees and go round by 60, so 0, 1 and 2 are lower right, bottom and
  // lower left. `flat` squeezes the height to 0.6 for the slanted view: at radius 11.5 corner 0
  // lies at about (10, 3.5).
  const corner = (index: number, radius: number) =>
    [
      Math.cos((index * Math.PI) / 3 + Math.PI / 6) * radius,
      Math.sin((index * Math.PI) / 3 + Math.PI / 6) * radius * flat,
    ] as const;
  const hexagon = (radius: number) => [0, 1, 2, 3, 4, 5].flatMap((point) => corner(point, radius));
  const rows = 7;
  for (let row = 0; row < rows; row++) {
    // Rounding makes the rows of a narrow picture 3, 4, 5, 6, 5, 4 and 3 tiles long. Neighbouring
    // rows differ by one, so centring them shifts each by half a tile and they interlock.
    const count = Math.round((wide > 100 ? 8 : 4) + 2 - Math.abs(row - 3) * 0.9);
    for (let index = 0; index < count; index++) {
      const x = middle + (index - (count - 1) / 2) * size * 1.76;
      const shore = index === 0 || index === count - 1 || row === 0 || row === rows - 1;
      // Sea occurs just on the rim, since the list for the other tiles lacks it. The first
      // `random()` is drawn for shore tiles alone, so changing what counts as shore alters all
      // later draws.
      const land: Land =
        shore && random() < 0.45 ? 'sea' : random.one(['meadow', 'wood', 'meadow', 'sand', 'rock', 'field', 'wood']);
      const colour = lands[land];
      const tall = land === 'rock' ? 7 : land === 'sea' ? 2 : 4.5;
      // Taking off `tall` lifts the top, and the side below grows by the same amount, so all tiles
      // stand on one level. In the first row rock tops out at 16 and sea at 21, and both end at
      // the same foot.
      const y = 23 + row * size * 0.92 - tall + (land === 'sea' ? swing(phase, 1, x / 60) * 0.5 : 0);
      brush.at({ x, y }, () => {
        const edge = [0, 1, 2].map((point) => corner(point, size));
        // The foot runs in reverse so that the outline goes right to left along the top and back
        // along the bottom. In the same order the shape would cross itself. `toReversed` returns a
        // copy and leaves `edge` as it was.
        const foot = edge.toReversed().flatMap(([ex, ey]) => [ex, ey + tall + 4]);
        const earth = [mix(colour, '#6d4228', 0.5), mix(colour, '#3a2140', 0.75)];
        brush.shape([...edge.flat(), ...foot], brush.blend([-9, 0], [9, 0], earth));
        // The lighter full-size top stays visible as a rim around the smaller one painted over it.
        brush.shape(hexagon(size), lighter(colour, 0.24));
        brush.shape(hexagon(size * 0.9), colour);
        if (land === 'wood')
          for (const [px, py] of [
            [-4, -1],
            [3, -2.4],
            [0, 2.4],
            [5, 2],
          ] as const)
            pine(brush, px, py, 8.5, '#2d7a54');
        if (land === 'rock') {
          brush.shape([-7, 2, -1, -9, 4, 2], '#7b859e');
          brush.shape([-1, -9, 4, 2, 0.6, 2], '#5c6480');
          brush.shape([-2.6, -6, -1, -9, 0.8, -5.2, -0.8, -6], '#ffffff');
          brush.shape([0, 3, 5, -4, 8, 3], '#8a94ab');
        }
        if (land === 'field')
          for (const line of [-3, -1, 1, 3]) brush.line(`M-6 ${line}Q0 ${line - 0.8} 6 ${line}`, 0.6, '#c9832b');
        if (land === 'sand' && random() < 0.5) {
          brush.slab(-3.4, -5, 6.8, 5.6, '#fff0d6');
          brush.shape([-4.6, -4.6, 0, -9.4, 4.6, -4.6], random.one(['#e63946', '#3f6fb5', '#8f4fb0']));
          brush.slab(-1, -2.4, 2, 3, '#70483a');
        }
        if (land === 'sea') brush.line('M-5 0q1.6 -1 3.2 0t3.2 0', 0.5, clear('#ffffff', 0.7));
      });
    }
  }

  // The castle comes after all tiles, so no nearer row can cover it.
  const keep = 46 + swing(phase, 2) * 0.5;
  brush.at({ x: middle, y: keep }, () => {
    brush.glow(0, -8, 26, '#ffe08a', 0.5);
    brush.slab(-9, -11, 18, 13, brush.blend([-9, 0], [9, 0], ['#fff3dc', '#c9a98f']), 0.6);
    for (const x of [-9.5, 6.5]) {
      brush.slab(x, -17, 5, 19, brush.blend([x, 0], [x + 5, 0], ['#fff8ea', '#bf9c86']));
      brush.shape([x - 1, -17, x + 2.5, -24, x + 6, -17], '#d8433f');
    }
    brush.slab(-3, -20, 6, 12, brush.blend([-3, 0], [3, 0], ['#fff8ea', '#cfae95']));
    brush.shape([-4.4, -20, 0, -29, 4.4, -20], '#d8433f');
    // Just the tip moves; both ends at the pole stay fixed.
    brush.path(`M0 -34L${7 + swing(phase, 4) * 0.6} -32L0 -30Z`, '#ffd166');
    brush.line('M0 -29V-34', 0.5, '#4a2c3a');
    brush.slab(-2.4, -4.4, 4.8, 6.4, '#5c3a40', [2.4, 2.4, 0, 0]);
  });
};
