/*
 * Paints a game screen against a wall, with a controller and cartridges in front. The number take
 * picks both the palette and the game, and as both lists hold four entries, a game comes with the
 * same palette each time. Games draw in their own space from 0,0 to 72,52; the scene moves that
 * space behind the glass, clips it and lays scan lines over it. Painting runs from back to front,
 * so the order of calls decides what covers what.
 */
import { swing } from '../Brush';
import { clear, darker, lighter, mix } from '../colour';
import type { DrawScene, Stage } from '../scene';

const palettes = [
  ['#1b1b3a', '#7bd389', '#f8c630', '#ff5d73'],
  ['#10243e', '#5ad1e6', '#ffd166', '#ff7bac'],
  ['#2d1433', '#ff9f1c', '#9be564', '#c77dff'],
  ['#0f2e2a', '#f4f1bb', '#ed6a5a', '#5ca4a9'],
] as const;

/**
 * Each '#' becomes a square and other marks stay empty. The extra 0.05 makes neighbours overlap,
 * so no seam shows between them.
 */
const sprite = ({ brush }: Stage, x: number, y: number, dot: number, rows: readonly string[], colour: string) =>
  rows.forEach((row, line) =>
    [...row].forEach(
      (mark, column) => mark === '#' && brush.slab(x + column * dot, y + line * dot, dot + 0.05, dot + 0.05, colour),
    ),
  );

const moth = ['#.......#', '##.#.#.##', '###.#.###', '.#######.', '..#####..', '.##.#.##.', '.#.....#.'];
const ship = ['...#...', '..###..', '.#####.', '#######', '##.#.##'];
const hero = ['.####.', '######', '.#..#.', '.####.', '######', '.#..#.'];
const cat = ['#..#.....', '####....#', '#.#######', '#########', '.#######.', '.#.#.#.#.'];
const fish = ['.###..#', '#.####.', '######.', '.###..#'];

/** What runs on the screen of 72 × 52. */
const games: ((stage: Stage, colours: readonly string[]) => void)[] = [
  (stage, [, first, second, third]) => {
    const { phase } = stage;
    for (let row = 0; row < 3; row++)
      for (let column = 0; column < 5 - row; column++) {
        // Rows hold 5, 4 and 3 sprites, 11 apart. The shift of 5.5 per row is half that spacing,
        // which keeps the shorter rows centred under the first.
        sprite(
          stage,
          9 + column * 11 + row * 5.5,
          5 + row * 9 + Math.round(swing(phase, 2, column / 5) * 2),
          0.9,
          moth,
          [first!, second!, third!][row]!,
        );
      }
    // The ship is 7 × 0.95 = 6.65 wide, so shots from x + 3 leave near its middle. They are a
    // third of a flight apart and fly four times a loop.
    const x = 32 + Math.round(swing(phase) * 16);
    sprite(stage, x, 44, 0.95, ship, '#ffffff');
    for (let shot = 0; shot < 3; shot++)
      stage.brush.slab(x + 3, 42 - ((shot / 3 + phase * 4) % 1) * 40, 0.8, 2.4, second!);
  },
  (stage, [ground, first, second, third]) => {
    const { brush, phase } = stage;
    brush.slab(0, 0, 72, 52, mix(ground!, '#6fb7ff', 0.55));
    const run = phase * 48;
    for (let x = 0; x < 4; x++)
      brush.slab(((((x * 24 - run * 0.5) % 96) + 96) % 96) - 18, 14 + (x % 2) * 5, 11, 3, '#ffffff');
    for (let x = 0; x < 10; x++) {
      // In JavaScript % keeps the sign, so 120 is added and the remainder taken again to land
      // between 0 and 120. Tile 0 at phase 0.5 gives -24, then 96, then 72, just past the right
      // edge. The final -24 lets tiles slide out on the left before they wrap.
      const at = ((((x * 12 - run) % 120) + 120) % 120) - 24;
      brush.slab(at, 44, 11.4, 8, darker(first!, 0.2));
      brush.slab(at, 44, 11.4, 2, lighter(first!, 0.3));
      if (x % 4 === 1) brush.slab(at + 2, 26, 6, 6, second!);
      if (x % 4 === 3) brush.slab(at + 2, 35, 7, 9, darker(third!, 0.1));
    }
    // The hero is 6 × 1.6 = 9.6 high, so from 34.4 its feet rest on 44, the top of the tiles.
    // Math.abs keeps the jump from going below that.
    const jump = Math.abs(swing(phase, 2)) * 12;
    sprite(stage, 26, 34.4 - jump, 1.6, hero, third!);
  },
  (stage, [, first, second, third]) => {
    const { brush, phase } = stage;
    for (const [x, y, width] of [
      [2, 16, 30],
      [42, 16, 28],
      [14, 33, 42],
      [2, 48, 68],
    ] as const) {
      brush.slab(x, y, width, 3, first!);
      brush.slab(x, y, width, 1, lighter(first!, 0.4));
    }
    for (const x of [28, 52])
      for (let rung = 0; rung < 6; rung++) brush.slab(x, 17 + rung * 2.8 + (x > 40 ? 16 : 0), 5, 1, second!);
    for (const [x, y] of [
      [8, 10],
      [58, 10],
      [20, 27],
    ] as const)
      sprite(stage, x, y + Math.round(swing(phase, 3, x)), 0.9, fish, second!);
    sprite(stage, 6 + Math.round(phase * 52), 38.4, 1.6, cat, third!);
  },
  (stage, [, first, second, third]) => {
    const { brush, phase } = stage;
    for (let column = 0; column < 11; column++)
      for (let row = 0; row < 7; row++) {
        // The limit grows with the row, so the pile is thin at the top and full at the bottom.
        // Column 2 in row 0 gives 14 % 5 = 4, over its limit of 0, and stays empty; in row 6 the
        // limit is at least 4, which no remainder of 5 exceeds.
        if ((column * 7 + row * 3) % 5 > row - 2 + (column % 3)) continue;
        const colour = [first!, second!, third!, '#ffffff'][(column + row * 2) % 4]!;
        brush.disc(9 + column * 5.4, 15 + row * 5.4, 2.5, colour);
        brush.disc(8.3 + column * 5.4, 14.2 + row * 5.4, 0.7, clear('#ffffff', 0.8));
      }
    // 30.6 and 36 are the centres of columns 4 and 5, so the falling pair lines up with the pile.
    const y = 2 + ((phase * 2) % 1) * 16;
    brush.disc(30.6, y, 2.5, third!);
    brush.disc(36, y, 2.5, second!);
  },
];

/** An old screen, a console and its cartridges. */
export const arcade: DrawScene = (stage) => {
  const { brush, wide, middle, phase, take, host, random } = stage;
  const colours = palettes[take % palettes.length]!;
  const [dark, first, second, third] = colours;
  const wall = mix(dark, third, 0.22);
  brush.slab(0, 0, wide, 100, brush.blend([0, 0], [wide, 100], [lighter(wall, 0.1), darker(wall, 0.3)]));
  for (let dot = 0; dot < 70; dot++)
    brush.at({ x: random() * wide, y: random() * 80, turn: random() * 2 }, () =>
      brush.slab(-1.2, -1.2, 2.4, 2.4, clear(random.one([first, second, third]), 0.32), 0.3),
    );
  brush.slab(0, 84, wide, 18, brush.down(84, 100, '#a4683f', '#5e3530'));
  brush.slab(0, 84, wide, 1, '#c98a58');

  const x = host ? middle + 14 : middle;
  // Without a host, a picture narrower than 92, the width of the casing, shrinks the screen: at 69
  // the size is 0.75.
  const size = host ? 1 : Math.min(1, wide / 92);
  brush.at({ x, y: 46, size }, () => {
    brush.glow(0, 0, 66, first, 0.45);
    brush.slab(-46, -37, 92, 76, brush.down(-37, 40, '#6b5c68', '#2a2030'), 7);
    brush.slab(-43.6, -34.6, 87.2, 65, '#18121f', 6);
    const glass = new Path2D('M-38 -28Q0 -33 38 -28Q41 -2 38 25Q0 30 -38 25Q-41 -2 -38 -28Z');
    brush.within(glass, () => {
      // Laid first because not every game paints a background of its own.
      brush.slab(-42, -34, 84, 66, dark);
      brush.at({ x: -36, y: -27, size: 1 }, () => games[take % games.length]!(stage, colours));
      for (let line = -34; line < 34; line += 1.5) brush.slab(-42, line, 84, 0.5, clear('#000000', 0.2));
      // The band starts above the glass and ends below it, so its jump back is out of sight.
      brush.slab(-42, -36 + ((phase * 2) % 1) * 72, 84, 5, clear('#ffffff', 0.06));
      brush.path('M-38 -30L-8 -32L-26 28L-40 28Z', clear('#ffffff', 0.07));
    });
    brush.disc(34, 34.6, 1.8, second);
    brush.disc(28, 34.6, 1.8, '#8d8092');
    for (let slit = 0; slit < 7; slit++) brush.slab(-38 + slit * 3, 32.6, 1.4, 4, '#18121f', 0.6);
  });

  brush.at({ x: x + (host ? 14 : 0), y: 93, size: 0.95 }, () => {
    brush.line('M-12 -3C-22 -14 -30 0 -44 -6', 1.1, '#1d1430');
    brush.slab(-15, -6, 30, 12, clear('#1d1430', 0.35), 5);
    brush.slab(-15, -7.6, 30, 12, brush.down(-8, 5, '#f3ecf2', '#b9adc0'), 5);
    brush.slab(-11, -2.8, 7, 2.2, '#2b1d3a', 0.4);
    brush.slab(-8.6, -5.2, 2.2, 7, '#2b1d3a', 0.4);
    brush.disc(6, -0.4, 2, third);
    brush.disc(10.6, -2.6, 2, first);
  });
  for (const [dx, colour, turn] of [
    [48, first, 0.12],
    [-46, second, -0.2],
  ] as const) {
    if (host && dx < 0) continue;
    brush.at({ x: x + dx * size, y: 91, turn }, () => {
      brush.slab(-7, -9, 14, 13, '#5a4d62', 1);
      brush.slab(-5.4, -7, 10.8, 8, colour, 0.6);
      brush.disc(0, -3, 2.2, clear('#ffffff', 0.8));
    });
  }
};
