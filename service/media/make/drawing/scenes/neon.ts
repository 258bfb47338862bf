/*
 * Paints a rainy city street in depth: sky, glowing sun, two skylines, towers that narrow towards
 * the middle, a road, a courier and rain on top. Four mood colours are mixed throughout, so
 * distant layers blend into the haze and near ones go dark. Tower faces and their light strips
 * share the x helper, which keeps both on the same perspective. Phase drives the road, the
 * flicker, the courier's sway and the rain.
 */
import { swing } from '../Brush';
import { clear, darker, lighter, mix } from '../colour';
import { skyline } from '../props';
import type { DrawScene } from '../scene';

const moods = [
  ['#0d0221', '#3a0f5e', '#ff2a6d', '#05d9e8'],
  ['#02121f', '#0b3b5c', '#19e3b1', '#ffcf4a'],
  ['#14021f', '#4c1160', '#b14cff', '#ff8a3d'],
] as const;

/** A courier who rides between the towers. */
export const neon: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take } = stage;
  const [deep, haze, hot, cold] = moods[take % moods.length]!;
  brush.slab(0, 0, wide, 100, brush.down(0, 78, deep, haze, mix(hot, haze, 0.35)));
  brush.glow(middle, 62, 60, hot, 0.65);
  brush.disc(middle + 10, 32, 13, brush.down(18, 46, lighter(hot, 0.55), hot));
  skyline(stage, -4, wide, 76, 46, mix(haze, hot, 0.18), lighter(hot, 0.5));
  skyline(stage, -8, wide, 78, 34, mix(deep, haze, 0.55), cold);

  // Towers at both sides lead to the vanishing point.
  const signs = [hot, cold, '#ffe45e', '#c38bff'];
  // -1 is the left side and 1 the right; the same numbers are mirrored through the x helper.
  for (const side of [-1, 1]) {
    // near and far are shares of the half width, and top is the height of the near edge. The outer
    // tower comes second because it stands closer.
    for (const [near, far, top] of [
      [0.78, 0.52, -4],
      [1.15, 0.84, -20],
    ] as const) {
      // The floor of 52 keeps the towers from closing in on the road when the stage is narrower
      // than 104.
      const x = (part: number) => middle + side * part * Math.max(wide / 2, 52);
      brush.shape(
        [x(far), 30 + top * 0.5, x(near), top, x(near), 110, x(far), 84],
        brush.blend([x(far), 0], [x(near), 0], [darker(haze, 0.35), darker(deep, 0.3)]),
      );
      for (let row = 0; row < 11; row++) {
        const part = row / 11;
        const colour = signs[random.whole(0, 3)]!;
        // Both ends are pulled in by at least a tenth of the face, so strips do not touch its
        // edges.
        const [from, to] = [
          far + (near - far) * random.between(0.1, 0.3),
          near - (near - far) * random.between(0.1, 0.4),
        ];
        // share is 0 at the tower's far edge and 1 at the near one. The rows fan out between them:
        // the last, with part 10/11, lies about 45 below the first at the far edge and 76 below it
        // at the near edge.
        const y = (place: number) => {
          const share = (place - far) / (near - far);
          return 34 + top * 0.5 * (1 - share) + top * share + part * (50 + 34 * share);
        };
        // The cycle count and offset are drawn from random just for lit strips, so changing 0.6
        // also changes the values that later rows get.
        if (random() < 0.6)
          brush.line(
            `M${x(from)} ${y(from)}L${x(to)} ${y(to)}`,
            0.6,
            clear(colour, 0.4 + 0.25 * swing(phase, random.whole(1, 4), random())),
          );
      }
    }
    // Signs sit 44 from the middle at most; a width of 100 puts them at 38.
    const sign = middle + side * Math.min(44, wide * 0.38);
    const colour = side > 0 ? cold : hot;
    brush.glow(sign, 36, 18, colour, 0.55);
    brush.slab(sign - 4, 24, 8, 24, darker(deep, 0.2), 1.4);
    const marks =
      side > 0
        ? ['M-2 -8L2 -5L-2 -2Z', 'M-2 1H2V5H-2Z', 'M-2.4 9Q0 6 2.4 9']
        : ['M0 -9L2.4 -5L-2.4 -5Z', 'M-2 0A2 2 0 1 0 2 0A2 2 0 1 0 -2 0', 'M-2.4 7L2.4 9.4'];
    brush.at({ x: sign, y: 36 }, () =>
      marks.forEach((mark, index) => brush.line(mark, 0.8, lighter(colour, 0.35 + 0.3 * swing(phase, 2, index / 3)))),
    );
  }

  brush.shape(
    [middle - 10, 77, middle + 10, 77, middle + wide, 101, middle - wide, 101],
    brush.down(77, 100, mix(haze, hot, 0.3), deep),
  );
  for (let stripe = 0; stripe < 9; stripe++) {
    // The power of 2.4 imitates perspective: stripes creep near the horizon at 77 and rush at the
    // bottom. Halfway through its cycle a stripe has a depth of about 0.19 and is just at y 81.7.
    // Its size and opacity grow with the same depth.
    const depth = ((stripe / 9 + phase * 3) % 1) ** 2.4;
    const y = 77 + 25 * depth;
    brush.slab(middle - 0.4 - depth * 2, y, 0.8 + depth * 4, 0.5 + depth * 3.6, clear(cold, 0.4 + depth * 0.5), 0.3);
    brush.slab(middle - (12 + depth * 110), y, 24 + depth * 220, 0.3 + depth * 0.5, clear(hot, 0.28));
  }

  const lean = swing(phase) * 0.1;
  // Lean and sideways shift use the same swing, so the courier tilts in step with the move.
  brush.at({ x: middle + swing(phase) * 7 + 3, y: 90, turn: lean, size: 1.15 }, () => {
    brush.glow(0, 2, 26, cold, 0.6);
    brush.path('M-4 -1L4 -1L9 3L0 6L-9 3Z', brush.down(-2, 6, lighter(hot, 0.2), darker(hot, 0.45)));
    brush.slab(-9, 2, 18, 1.3, lighter(cold, 0.5), 0.6);
    brush.path(
      'M-4.4 -2C-5.4 -10 -4 -17 0 -17C4 -17 5.4 -10 4.4 -2Z',
      brush.blend([-5, 0], [5, 0], ['#3a2a66', '#171033']),
    );
    brush.slab(-4, -15.4, 8, 9, brush.down(-15, -6, '#ffd23f', '#f08a24'), 1.2);
    brush.slab(-2.4, -12.6, 4.8, 1.1, '#7a3a10', 0.5);
    brush.disc(0, -20, 4.2, '#20163f');
    brush.slab(-3.4, -21, 6.8, 2, cold, 1);
    brush.line('M-4 -10L-9 -2M4 -10L9 -2', 2.2, '#2b1f52');
  });

  for (let drop = 0; drop < 46; drop++) {
    const x = random() * (wide + 20);
    // Each drop falls a whole number of times per unit of phase, so the rain loops. It wraps
    // between y -8 and 104, outside the picture.
    const y = ((random() + phase * random.whole(6, 9)) % 1) * 112 - 8;
    brush.line(`M${x} ${y}l-0.9 ${random.between(3, 7)}`, 0.16, clear('#d8f3ff', 0.4));
  }
};
