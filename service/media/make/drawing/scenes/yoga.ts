/*
 * Sets an exercising figure on a mat before a low sun, two ridges and a wooden floor. The same
 * remainder of take picks the sky, the mat and the pose, so there are three fixed combinations.
 * Poses are plain coordinate tables handed to drawFigure, and a stock teacher takes the host's
 * place when there is none. Mat and shadow have to be painted before the figure, which rises and
 * sinks slightly with phase.
 */
import { swing } from '../Brush';
import type { Character } from '../characters';
import { clear, darker, lighter, mix } from '../colour';
import { drawFigure } from '../figure';
import type { Pose } from '../figure';
import { plant, ridge } from '../props';
import type { DrawScene } from '../scene';

/**
 * Coordinates are relative to the figure's origin, with y growing downward and two points for each
 * limb. In the first pose the arms end at (-1, -47) and (1, -47), almost touching overhead. The
 * scene refers to the third pose by index, so the order matters.
 */
const poses: readonly Pose[] = [
  // Tree
  {
    neck: [0, -24],
    arms: [
      [
        [-13, -34],
        [-1, -47],
      ],
      [
        [13, -34],
        [1, -47],
      ],
    ],
    legs: [
      [
        [0, 14],
        [0, 28],
      ],
      [
        [15, 8],
        [2, 13],
      ],
    ],
  },
  // Warrior
  {
    neck: [0, -22],
    arms: [
      [
        [-13, -19],
        [-28, -19],
      ],
      [
        [13, -19],
        [28, -19],
      ],
    ],
    legs: [
      [
        [-15, 8],
        [-17, 26],
      ],
      [
        [13, 12],
        [27, 26],
      ],
    ],
  },
  // Lotus
  {
    neck: [0, -24],
    arms: [
      [
        [-13, -8],
        [-15, 4],
      ],
      [
        [13, -8],
        [15, 4],
      ],
    ],
    legs: [
      [
        [-20, 7],
        [5, 9],
      ],
      [
        [20, 7],
        [-5, 9],
      ],
    ],
  },
];

const teacher: Character = {
  face: 'person',
  colours: ['#ffd6ba', '#6d597a', '#e56b6f'],
  hair: ['bun', '#5a2a3c'],
  skin: '#d99b72',
};

/** Morning exercise on a terrace. */
export const yoga: DrawScene = (stage) => {
  const { brush, wide, middle, phase, take, host } = stage;
  const sky = [
    ['#f7a58b', '#ffd3a8', '#fff0d2'],
    ['#8fb8e0', '#f3c9d0', '#fff0d8'],
    ['#8a6fb0', '#f09a94', '#ffe0b0'],
  ][take % 3]!;
  brush.slab(0, 0, wide, 100, brush.down(0, 74, ...sky));
  brush.glow(middle, 42, 74, '#fffbe8', 0.8);
  brush.disc(middle, 42, 27, clear('#fff6dc', 0.9));
  brush.disc(middle, 42, 33, clear('#fff6dc', 0.3));
  ridge(stage, 58, 6, mix(sky[0]!, '#6d597a', 0.35), 90);
  ridge(stage, 66, 5, mix(sky[0]!, '#6d597a', 0.6), 70);
  const floor = 76;
  brush.slab(0, floor, wide, 26, brush.down(floor, 100, '#d79a72', '#9a5f52'));
  // Boards fan out from the horizon by doubling their distance from the middle: board 3 runs from
  // 36 at the top to 72 at the bottom.
  for (let plank = -8; plank <= 8; plank++)
    brush.line(`M${middle + plank * 12} ${floor}L${middle + plank * 24} 101`, 0.4, clear('#70403f', 0.5));
  for (const side of [-1, 1]) {
    // Keeps the plants 7 units inside a narrow picture and no more than 68 from the middle in a
    // wide one.
    const x = middle + side * Math.min(wide / 2 - 7, 68);
    plant(brush, x, 92, wide > 100 ? 46 : 30, '#5f9a78', '#fff0dd');
  }
  const mat = ['#6d597a', '#3f8f8a', '#d65a6f'][take % 3]!;
  brush.shape(
    [middle - 36, 86, middle + 36, 86, middle + 46, 97, middle - 46, 97],
    brush.blend([middle - 46, 0], [middle + 46, 0], [lighter(mat, 0.16), darker(mat, 0.12)]),
  );
  // The mat widens downward, so the lower stripe is longer. Its half width is about 38.2 at y =
  // 88.4 and 44.2 at y = 95, which keeps both stripes within it.
  brush.line(`M${middle - 38} 88.4H${middle + 38}M${middle - 43} 95H${middle + 43}`, 0.5, clear('#ffffff', 0.5));
  brush.oval(middle, 90, 22, 2.4, clear('#3a1d3a', 0.3));
  const pose = poses[take % poses.length]!;
  const breath = swing(phase, 1) * 0.5;
  // True for the seated third pose, whose lowest points are only 9 below the origin, against 28
  // and 26 for the others.
  const lying = take % poses.length === 2;
  // The origin is lowered for the seated pose so that it also meets the mat. Without breath, the
  // lowest points are 77 + 9 × 1.25 = 88.25 when seated and 61 + 28 × 1.02 = 89.56 for the first
  // pose, both close to the shadow at y = 90.
  brush.at({ x: middle, y: (lying ? 77 : 61) + breath, size: lying ? 1.25 : 1.02 }, () =>
    drawFigure(brush, host ?? teacher, pose, phase),
  );
};
