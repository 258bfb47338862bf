/*
 * Paints a lit dance floor with three dancers, a lead in the middle and one on either side. steps
 * builds the poses from the current beat, and the same beat makes the figures bob, so limbs and
 * bodies move together. The lead is the host, or crew[0] when there is none; crew[1] and crew[2]
 * take the sides. Painting goes from the background through beams and floor to the figures, with
 * the lead over the other two and confetti last.
 */
import { ring, swing } from '../Brush';
import type { Character } from '../characters';
import { clear, darker, lighter } from '../colour';
import { drawFigure } from '../figure';
import type { Pose } from '../figure';
import type { DrawScene } from '../scene';

/**
 * Each limb is two points, its joint and its end. beat shifts only some of them: planted feet stay
 * at 27, while the one lifted foot, in the second pose, moves with it.
 */
const steps = (beat: number): readonly Pose[] => [
  {
    neck: [2 + beat, -23],
    lean: 0.12 * beat,
    arms: [
      [
        [-15, -30],
        [-13, -45 - beat],
      ],
      [
        [15, -12],
        [24, -22 + beat * 3],
      ],
    ],
    legs: [
      [
        [-9, 13],
        [-15, 27],
      ],
      [
        [13, 9],
        [17, 27],
      ],
    ],
  },
  {
    neck: [-2, -23],
    lean: -0.12 * beat,
    arms: [
      [
        [-15, -17],
        [-25, -28 - beat * 2],
      ],
      [
        [14, -28],
        [19, -42],
      ],
    ],
    legs: [
      [
        [-12, 12],
        [-9, 27],
      ],
      [
        [13, 5],
        [24, 15 + beat],
      ],
    ],
  },
  {
    neck: [0, -22 + beat],
    lean: 0.1,
    arms: [
      [
        [-12, -9],
        [-2, -4],
      ],
      [
        [15, -27],
        [7, -41],
      ],
    ],
    legs: [
      [
        [-14, 11],
        [-19, 27],
      ],
      [
        [11, 12],
        [10, 27],
      ],
    ],
  },
];

const crew: readonly Character[] = [
  { face: 'person', colours: ['#5a189a', '#ff9e00', '#3a2358'], hair: ['tail', '#2c1a2b'], skin: '#f0c197' },
  { face: 'person', colours: ['#5a189a', '#2ec4b6', '#ffd6e8'], hair: ['curls', '#3b1c2a'], skin: '#a9693f' },
  {
    face: 'person',
    colours: ['#5a189a', '#ff6d9c', '#241a4a'],
    hair: ['crop', '#e2b04a'],
    skin: '#f6cfae',
    wears: ['headband'],
  },
];

const moods = [
  ['#3a0f70', '#ff4fa3', '#ff9e00'],
  ['#0f2a6b', '#22c7e0', '#ffd23f'],
  ['#5a1446', '#ff7a3d', '#ffe08a'],
] as const;

/** A dance floor with its crew. */
export const dance: DrawScene = ({ brush, wide, middle, phase, random, take, host }) => {
  const [deep, hot, warm] = moods[take % moods.length]!;
  brush.slab(0, 0, wide, 100, brush.down(0, 80, darker(deep, 0.4), deep, hot));
  brush.glow(middle, 52, 62, hot, 0.6);
  for (let wave = 0; wave < 4; wave++) {
    // Rings grow from 14 to 60, where 1 - size / 60 reaches 0, so a ring has faded out before it
    // starts again small.
    const size = 14 + ((wave / 4 + phase) % 1) * 46;
    brush.line(ring(middle, 46, size), 1.1, clear(warm, 0.65 * (1 - size / 60)));
  }
  brush.mixing('screen', () => {
    for (let beam = 0; beam < 6; beam++) {
      const colour = [hot, warm, '#8f7bff'][beam % 3]!;
      brush.at(
        { x: wide * (0.05 + beam * 0.18), y: -3, turn: (2.5 - beam) * 0.17 + swing(phase, 2, beam / 6) * 0.16 },
        () => brush.shape([-1, 0, 1, 0, 12, 96, -12, 96], brush.down(0, 90, clear(colour, 0.65), clear(colour, 0))),
      );
    }
  });

  const floor = 74;
  const rows = 5;
  // The power of 1.5 makes rows deeper towards the viewer: the first spans 74 to about 76.5, the
  // last about 94 to 102, past the lower edge.
  const depth = (row: number) => floor + 28 * (row / rows) ** 1.5;
  const columns = 7;
  // Column width grows from 0.16 of the picture at the back to 0.26 at the front. Seven columns
  // cover it even at the back, as 7 × 0.16 = 1.12.
  const x = (column: number, row: number) => middle + (column - columns / 2) * (wide * (0.16 + 0.1 * (row / rows)));
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      // The pattern moves 16 steps a loop, a multiple of 4, so it ends as it began. Column 1, row
      // 1 at phase 0.25 gives 3 + 5 + 4 = 12, remainder 0, an unlit tile.
      const lit = (column * 3 + row * 5 + Math.floor(phase * 16)) % 4;
      const colour = [darker(deep, 0.2), hot, warm, '#8f7bff'][lit]!;
      brush.shape(
        [
          x(column, row) + 0.4,
          depth(row) + 0.3,
          x(column + 1, row) - 0.4,
          depth(row) + 0.3,
          x(column + 1, row + 1) - 0.5,
          depth(row + 1) - 0.3,
          x(column, row + 1) + 0.5,
          depth(row + 1) - 0.3,
        ],
        lit ? brush.down(depth(row), depth(row + 1), clear(lighter(colour, 0.2), 0.9), clear(colour, 0.7)) : colour,
      );
    }
  }

  const beat = swing(phase, 8);
  const poses = steps(beat);
  const apart = wide > 100 ? 36 : 21;
  for (const side of [-1, 1]) {
    const who = crew[side < 0 ? 1 : 2]!;
    brush.oval(middle + side * apart, 85, 12, 1.8, clear('#12041a', 0.5));
    // Adding 1 and 2 to take, against the lead's plain take, gives the three dancers different
    // poses: with take 1 the lead has pose 1, the left 2 and the right 0.
    brush.at({ x: middle + side * apart, y: 62 + Math.abs(beat), size: wide > 100 ? 0.82 : 0.66, flip: side > 0 }, () =>
      drawFigure(brush, who, poses[(take + (side < 0 ? 1 : 2)) % 3]!, phase),
    );
  }
  brush.oval(middle, 94, 18, 2.4, clear('#12041a', 0.55));
  brush.at({ x: middle, y: 63 + Math.abs(beat) * 1.4, size: 1.12 }, () =>
    drawFigure(brush, host ?? crew[0]!, poses[take % 3]!, phase),
  );
  for (let piece = 0; piece < 36; piece++) {
    // Pieces fall from -2 to 102, both outside the picture, so the jump back to the top isn't
    // seen.
    const fall = (random() + phase) % 1;
    brush.at({ x: random() * wide, y: fall * 104 - 2, turn: phase * 12 + piece }, () =>
      brush.slab(-0.7, -0.4, 1.4, 0.8, random.one([warm, hot, '#ffffff', '#8f7bff'])),
    );
  }
};
