/*
 * Paints a village of blocks with a house, trees and one more block hovering beside them. The
 * local helper block lays ground, walls, roof and trees, and their places are counted from floor
 * in steps based on unit, so changing either number moves them together. Layers go from the sky to
 * the foreground. Clouds and moss draw on one random sequence, so an extra call to random changes
 * what comes after it.
 */
import { swing } from '../Brush';
import { clear, darker, lighter, mix } from '../colour';
import { cloud, ridge } from '../props';
import type { DrawScene } from '../scene';

const days = [
  { sky: ['#79c4ef', '#cdeaf5', '#fff4d6'], grass: '#7db957', roof: '#c9563c' },
  { sky: ['#f29f7c', '#ffd2a1', '#fff0cf'], grass: '#9ab552', roof: '#4f7d8c' },
  { sky: ['#8bb8e8', '#e2d6f0', '#ffe6ea'], grass: '#69ab6d', roof: '#8a5aa3' },
];

/** A village that grows block by block. */
export const cottage: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take } = stage;
  const { sky, grass, roof } = days[take % days.length]!;
  brush.slab(0, 0, wide, 100, brush.down(0, 72, ...sky));
  brush.glow(middle + 36, 18, 40, '#fffbe0', 0.9);
  // A cloud crosses once a loop, from -20 to wide + 20, so it ends the loop where it began.
  for (let index = 0; index < 6; index++)
    cloud(
      brush,
      ((random() + phase) % 1) * (wide + 40) - 20,
      random.between(6, 30),
      random.between(6, 12),
      clear('#ffffff', 0.8),
    );
  ridge(stage, 58, 7, mix(grass, sky[1]!, 0.55), 110);
  ridge(stage, 68, 5, mix(grass, sky[1]!, 0.25), 80);

  const block = (x: number, y: number, size: number, colour: string, moss = false) => {
    brush.slab(x, y, size, size, colour);
    brush.slab(x, y, size, size * 0.14, lighter(colour, 0.25));
    brush.slab(x + size * 0.86, y, size * 0.14, size, darker(colour, 0.2));
    brush.slab(x + size * 0.2, y + size * 0.4, size * 0.26, size * 0.16, darker(colour, 0.12));
    // Each t command mirrors the curve before it, so the lower edge of the moss hangs, rises and
    // hangs again.
    if (moss)
      brush.path(
        `M${x} ${y}h${size}v${size * 0.3}q${-size * 0.14} ${size * 0.3} ${-size * 0.28} 0t${-size * 0.3} 0t${-size * 0.28} 0Z`,
        '#6fae4b',
      );
  };
  const unit = 6;
  const floor = 82;
  // Starting one block left of the picture and going four rows down to 106 leaves no bare edge.
  // The extra 0.1 closes the seams between blocks.
  for (let x = -unit; x < wide + unit; x += unit) {
    for (let depth = 0; depth < 4; depth++)
      block(
        x,
        floor + depth * unit,
        unit + 0.1,
        depth ? mix('#9a6b47', '#6b4a55', depth * 0.3) : '#a97b50',
        depth === 0,
      );
  }

  const tree = (x: number, tall: number, colour: string) => {
    for (let row = 0; row < tall; row++) block(x, floor - (row + 1) * unit * 0.7, unit * 0.7, '#8a5a3c');
    const top = floor - tall * unit * 0.7;
    // The crown is a checker pattern in which even sums get the lighter shade. -1 % 2 is -1 in
    // JavaScript, which still counts as true, so the pattern also holds for negative offsets.
    for (const [dx, dy] of [
      [-1, 0],
      [0, 0],
      [1, 0],
      [-1, -1],
      [0, -1],
      [1, -1],
      [0, -2],
    ] as const)
      block(
        x + dx * unit * 0.9 - 0.6,
        top + dy * unit * 0.9 - 4,
        unit * 0.92,
        (dx + dy) % 2 ? colour : lighter(colour, 0.12),
      );
  };
  tree(Math.max(4, middle - 62), 4, '#5da653');
  tree(Math.min(wide - 12, middle + 56), 3, '#f2a4b5');
  if (wide > 100) tree(middle + 74, 5, '#4c9a5f');

  // Seven columns of 6 end at middle + 18, which leaves room for the hovering block at middle +
  // 26.4.
  const left = middle - 24;
  for (let column = 0; column < 7; column++) {
    for (let row = 0; row < 5; row++) {
      const stone = (column + row) % 3 === 0;
      block(left + column * unit, floor - (row + 1) * unit, unit, stone ? '#d9c8b4' : '#eedcc0', random() < 0.12);
    }
  }
  for (const [column, row] of [
    [1, 3],
    [5, 3],
  ] as const) {
    // The window is 7.2 wide over a block of 6, so -0.6 centres it.
    const [x, y] = [left + column * unit - 0.6, floor - row * unit - 1];
    brush.slab(x - 0.8, y - 0.8, unit + 2.8, unit + 2.8, '#7a4b3a', 0.6);
    brush.slab(x, y, unit + 1.2, unit + 1.2, brush.down(y, y + 7, '#ffe9a0', '#ffbd5c'));
    brush.slab(x + 3.2, y, 0.8, 7.2, '#7a4b3a');
    brush.slab(x, y + 3.2, 7.2, 0.8, '#7a4b3a');
    brush.slab(x - 1.6, y + 8, 10.4, 2.2, '#a9683f', 0.4);
    for (let flower = 0; flower < 5; flower++)
      brush.disc(x + flower * 2, y + 7.6, 1.3, ['#ff6b8a', '#ffd166', '#ffffff'][flower % 3]!);
  }
  brush.slab(left + 3 * unit - 1, floor - 13, unit + 2, 13, '#8a4f36', [4, 4, 0, 0]);
  brush.disc(left + 3 * unit + 5.2, floor - 6, 0.7, '#ffd166');
  for (let row = 0; row < 5; row++) {
    // Rows hold 9, 7, 5, 3 and 1 blocks, each starting one block further right. The first
    // overhangs the seven wall columns by one on either side, and the last sits over the middle
    // one.
    const count = 9 - row * 2;
    for (let column = 0; column < count; column++)
      block(
        left - unit + (column + row) * unit,
        floor - (6 + row) * unit,
        unit,
        (row + column) % 2 ? roof : lighter(roof, 0.1),
        random() < 0.2,
      );
  }
  const chimney = left + 5.4 * unit;
  brush.slab(chimney, floor - 11 * unit, unit, 2.6 * unit, '#b98b6e');
  for (let puff = 0; puff < 5; puff++) {
    // The five puffs are a fifth of a climb apart and rise twice a loop. 1 - climb fades each to
    // nothing before it starts again at the chimney.
    const climb = (puff / 5 + phase * 2) % 1;
    brush.disc(
      chimney + 3 + climb * 9 + swing(phase, 1, puff) * 0.6,
      floor - 11 * unit - climb * 20,
      1.6 + climb * 3.4,
      clear('#ffffff', 0.7 * (1 - climb)),
    );
  }

  // The next block, about to be put down.
  const hover = swing(phase, 2) * 1.2;
  const [x, y] = [left + 8.4 * unit, floor - 5 * unit + hover];
  // The outline stands on the floor and leaves out hover, so it marks a fixed place while the
  // block above it moves.
  brush.line(`M${x} ${floor}h${unit}v${-unit}h${-unit}Z`, 0.5, clear('#ffffff', 0.9));
  brush.glow(x + 3, y + 3, 12, '#fff6c0', 0.8);
  block(x, y, unit, roof);
  brush.path(`M${x + 7} ${y + 5}l0 8l2 -1.8l1.6 3.4l1.4 -0.8l-1.6 -3.2l2.6 -0.2Z`, '#ffffff');
  for (const [dx, colour] of [
    [-8.6, '#d9c8b4'],
    [-0.6, '#a97b50'],
    [7.4, roof],
    [15.4, '#6fae4b'],
    [23.4, '#ffd166'],
  ] as const) {
    brush.slab(middle + dx - 8, 90, 7.4, 7.4, clear('#1d1430', 0.6), 1);
    block(middle + dx - 6.2, 91.8, 3.8, colour);
  }
};
