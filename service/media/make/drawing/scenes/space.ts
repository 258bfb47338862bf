/*
 * Layers a night sky behind dark hills, then sets a telescope and an optional host in front.
 * Random values scatter the glowing band and the sparkling stars, while phase makes the stars
 * twinkle and moves the comet. The parity of take chooses between a ringed planet and a comet, and
 * take % 3 chooses the sky, so six combinations exist. The ridges must follow the sky, because
 * they cover its lower edge and form the ground for the telescope.
 */
import { ring, swing } from '../Brush';
import { drawCharacter } from '../characters';
import { clear, darker, lighter, mix } from '../colour';
import { ridge, stars } from '../props';
import type { DrawScene } from '../scene';

const skies = [
  ['#060a24', '#1a2f6b', '#5a4a9e', '#5bc0be'],
  ['#0a0620', '#3a1a5e', '#9a3f86', '#ff9a8b'],
  ['#04121f', '#0f3d56', '#2f8f8a', '#ffe3a0'],
] as const;

/** A hill, a telescope and the whole sky. */
export const space: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take, host } = stage;
  const [deep, blue, haze, glow] = skies[take % skies.length]!;
  brush.slab(0, 0, wide, 100, brush.down(0, 88, deep, blue, mix(haze, glow, 0.35)));
  brush.mixing('screen', () => {
    for (let puff = 0; puff < 26; puff++) {
      // Moves the puffs along a diagonal, from y = 62 at the left edge to y = 6 at the right,
      // before a scatter of up to 8 either way. Halfway, at part 0.5, the centre lies at y = 34.
      const part = puff / 25;
      brush.glow(
        wide * part + random.between(-8, 8),
        62 - part * 56 + random.between(-8, 8),
        random.between(10, 26),
        random.one([haze, glow, haze]),
        0.3,
      );
    }
  });
  // The count grows with the width to keep the density steady: 100 units give 170 stars.
  stars(stage, Math.round(wide * 1.7), 84);
  for (let star = 0; star < 9; star++) {
    const [x, y, size] = [random() * wide, random() * 60, random.between(1, 2.4)];
    const light = 0.6 + 0.4 * swing(phase, 2, random());
    brush.glow(x, y, size * 3, '#ffffff', 0.35 * light);
    brush.path(
      `M${x} ${y - size * 1.6}L${x + size * 0.22} ${y - size * 0.22}L${x + size * 1.6} ${y}L${x + size * 0.22} ${y + size * 0.22}L${x} ${y + size * 1.6}L${x - size * 0.22} ${y + size * 0.22}L${x - size * 1.6} ${y}L${x - size * 0.22} ${y - size * 0.22}Z`,
      clear('#ffffff', light),
    );
  }

  const planet = take % 2 === 0;
  const [px, py] = [middle + (wide > 100 ? 34 : 12), 27];
  if (planet) {
    brush.glow(px, py, 34, glow, 0.5);
    brush.at({ x: px, y: py, turn: -0.35 }, () => {
      // Strokes one arc of both rings. The angles follow the canvas convention, where 0 to pi is
      // the lower half because y grows downward.
      const half = (from: number, to: number) => {
        brush.pen.lineWidth = 3;
        for (const [size, colour] of [
          [25, '#ffe0b0'],
          [21, '#e0a47c'],
        ] as const) {
          // A fresh path is needed for each ring, otherwise the second stroke would also repaint
          // the first ring in the second colour.
          brush.pen.beginPath();
          brush.pen.ellipse(0, 0, size, size * 0.24, 0, from, to);
          brush.pen.strokeStyle = clear(colour, 0.9);
          brush.pen.stroke();
        }
      };
      // The upper half is stroked before the globe and the lower half after it, so the ring seems
      // to pass behind and then in front. Both calls must stay on their own side of the disc.
      half(Math.PI, Math.PI * 2);
      brush.disc(0, 0, 13, brush.blend([-10, -10], [12, 12], ['#ffe2a8', '#f09a6a', '#8f3f6b']));
      brush.within(ring(0, 0, 13), () =>
        [-7, -2, 4, 8].forEach((y, index) =>
          brush.slab(-14, y, 28, 1.6 + (index % 2), clear(index % 2 ? '#ffffff' : '#b4573f', 0.25)),
        ),
      );
      half(0, Math.PI);
    });
  } else {
    const travel = swing(phase) * 3;
    // The comet's head is at the local origin and its tail extends from there, so moving this
    // point carries the whole comet.
    brush.at({ x: px + travel, y: py + travel * 0.5, turn: Math.PI + 0.9 }, () => {
      brush.path(
        'M0 -1.4C-18 -7 -38 -12 -62 -14C-38 -6 -18 0 0 1.6Z',
        brush.blend([0, 0], [-60, -13], [clear('#ffffff', 0.9), clear(glow, 0.5), clear(glow, 0)]),
      );
      brush.glow(0, 0, 13, '#ffffff', 0.95);
      brush.disc(0, 0, 2.3, '#ffffff');
    });
  }

  ridge(stage, 84, 4, darker(blue, 0.45), 110);
  const ground = darker(deep, 0.35);
  ridge(stage, 91, 3, ground, 70);
  // A host stands at middle - 38, so the telescope moves right to make room.
  const x = host ? middle + 8 : middle - 6;
  brush.at({ x, y: 92, size: 1.25 }, () => {
    brush.line('M0 -16L-9 2M0 -16L9 2M0 -16V2', 1.6, '#0d0a1f');
    brush.line('M0 -16L9 2', 0.5, clear(glow, 0.7));
    // Nested in the tripod's transform, so the barrel is enlarged by the same 1.25 and only its
    // tilt is separate. Its pivot is just above the point where the legs meet at y = -16.
    brush.at({ y: -18, turn: -0.72 }, () => {
      brush.slab(-15, -3.4, 26, 6.8, brush.down(-4, 4, lighter(glow, 0.5), '#3d3567'), 1);
      brush.slab(9, -4.4, 11, 8.8, brush.down(-5, 5, '#ffffff', '#5a5090'), 1);
      brush.slab(-20, -2, 6, 4, '#231c44', 0.8);
      brush.slab(-4, -3.4, 1.6, 6.8, '#e0457b');
    });
  });
  if (host) brush.at({ x: middle - 38, y: 68, size: 0.98 }, () => drawCharacter(brush, host, phase));
};
