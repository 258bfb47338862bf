/*
 * Paints a concert platform: curtain folds and level bars at the back, light beams over them, then
 * the floor, a performer or microphone, the keyboard, candles and floating notes. One palette of
 * three colours supplies nearly the whole scene, darkened for the curtain and floor and lightened
 * for the lights. The keyboard and candle helpers take the scene's own input object and read brush
 * and phase from it. The keyboard has to be drawn after the host, since it covers the lower part
 * of the figure.
 */
import { swing } from '../Brush';
import { drawCharacter } from '../characters';
import { clear, darker, lighter, mix } from '../colour';
import { bulbs } from '../props';
import type { DrawScene, Stage } from '../scene';

const lights = [
  ['#ff4d8d', '#7b5cff', '#ffd166'],
  ['#26c6da', '#7b5cff', '#ff7bac'],
  ['#ff8a3d', '#d6336c', '#ffe08a'],
  ['#4f7cff', '#2ed3b7', '#ffd166'],
] as const;

function keyboard({ brush, phase }: Stage, x: number, y: number, width: number) {
  brush.slab(x - width / 2, y + 16, width, 12, '#150d22');
  brush.slab(x - width / 2 - 3, y - 2, width + 6, 20, brush.down(y, y + 18, '#3a2c4d', '#150d22'), 2);
  // The count is rounded first and the key size derived from it, so the keys fill the width
  // exactly. A width of 82 gives 24 keys of about 3.42, and 62 gives 18 of about 3.44.
  const keys = Math.round(width / 3.4);
  const size = width / keys;
  for (let key = 0; key < keys; key++) {
    // A key counts as pressed only near the top of its swing; it then drops by 0.6 and lights up.
    const pressed = swing(phase, 4, key * 0.37) > 0.93;
    brush.slab(
      x - width / 2 + key * size + 0.15,
      y + (pressed ? 0.6 : 0),
      size - 0.3,
      11,
      pressed ? '#ffe6a8' : brush.down(y, y + 11, '#fffaf2', '#d8cfdc'),
      [0, 0, 0.6, 0.6],
    );
  }
  // Dark keys come after the pale ones because they lie on top. Starting at 0.7 with a width of
  // 0.6 centres them on the joint between two keys. Joints 2 and 6 of every seven stay empty, as
  // on a piano starting at C, and the last key is left out so nothing hangs over the right end.
  for (let key = 0; key < keys - 1; key++)
    if (![2, 6].includes(key % 7))
      brush.slab(x - width / 2 + (key + 0.7) * size, y, size * 0.6, 6.4, '#1d1428', [0, 0, 0.5, 0.5]);
}

function candle({ brush, phase }: Stage, x: number, y: number, tall: number) {
  // The x position serves as the offset, so candles at different places flicker differently. Only
  // the flame's tip uses it; the base stays on the wax.
  const flicker = swing(phase, 5, x) * 0.25;
  brush.glow(x, y - tall - 2, 15, '#ffb04a', 0.6 + flicker * 0.3);
  brush.slab(x - 1.5, y - tall, 3, tall, brush.blend([x - 2, 0], [x + 2, 0], ['#fff2d9', '#d9b994']), 0.6);
  brush.path(
    `M${x} ${y - tall - 5 - flicker}C${x + 1.6} ${y - tall - 2} ${x + 1.2} ${y - tall} ${x} ${y - tall}C${x - 1.2} ${y - tall} ${x - 1.6} ${y - tall - 2} ${x} ${y - tall - 5 - flicker}Z`,
    '#ffe28a',
  );
}

/** A small stage with moving lights, a keyboard and candles. */
export const stage: DrawScene = (place) => {
  const { brush, wide, middle, phase, random, take, host } = place;
  const [hot, deep, warm] = lights[take % lights.length]!;
  brush.slab(0, 0, wide, 100, brush.down(0, 100, darker(deep, 0.82), darker(deep, 0.6), darker(hot, 0.55)));

  for (let fold = 0; fold < wide; fold += 7) brush.slab(fold, 0, 3.4, 78, clear(darker(deep, 0.9), 0.32));
  const bars = Math.round(wide / 5);
  for (let bar = 0; bar < bars; bar++) {
    // A bar is at least 12 high, since the absolute value never goes below zero. The sine of its
    // index gives it a lasting height of its own, and bar % 4 varies the rate from 2 to 5.
    const height = 12 + 22 * Math.abs(Math.sin(bar * 1.7) * 0.5 + 0.5 * swing(phase, 2 + (bar % 4), bar * 0.21));
    brush.slab(
      bar * 5 + 0.8,
      78 - height,
      3.2,
      height,
      brush.down(78 - height, 78, clear(lighter(hot, 0.3), 0.75), clear(deep, 0.25)),
      1,
    );
  }
  brush.mixing('screen', () => {
    for (let beam = 0; beam < 5; beam++) {
      const x = wide * (0.1 + beam * 0.2);
      const colour = [hot, warm, deep, warm, hot][beam]!;
      // The factor 2 - beam tilts the outer lights in opposite directions by up to 0.4 and leaves
      // the middle one upright, apart from the slow sway.
      brush.at({ x, y: -4, turn: (2 - beam) * 0.2 + swing(phase, 1, beam * 0.21) * 0.16 }, () =>
        brush.shape([-1.4, 0, 1.4, 0, 17, 100, -17, 100], brush.down(0, 96, clear(colour, 0.75), clear(colour, 0))),
      );
      brush.glow(x, 1, 11, lighter(colour, 0.5), 0.9);
    }
  });
  brush.slab(0, 78, wide, 24, brush.down(78, 100, mix(darker(deep, 0.5), hot, 0.25), darker(deep, 0.85)));
  brush.mixing('screen', () => brush.at({ x: middle, y: 88 }, () => brush.glow(0, 0, 46, warm, 0.5)));
  bulbs(place, -4, wide + 4, 6, 6, [warm, '#ffffff', hot]);

  const width = wide > 100 ? 82 : 62;
  if (host) brush.at({ x: middle, y: 49, size: 0.98 }, () => drawCharacter(brush, host, phase));
  else {
    brush.glow(middle, 44, 30, warm, 0.5);
    brush.slab(middle - 0.8, 34, 1.6, 40, '#9a93ad');
    brush.at({ x: middle, y: 29 }, () => {
      brush.slab(-6, -14, 12, 23, brush.blend([-6, 0], [6, 0], ['#f3eef8', '#a79fbd', '#5d5476']), 6);
      for (let row = -10; row < 1; row += 2.6) brush.line(`M-5.4 ${row}H5.4`, 0.7, '#4b4266');
      brush.slab(-7, 1, 14, 2.6, warm, 1);
      brush.line('M-9 -4C-10 14 10 14 9 -4', 1.2, '#cfc7de');
    });
  }
  keyboard(place, middle, 78, width);
  for (const [side, tall] of [
    [-1, 11],
    [-1, 7],
    [1, 9],
    [1, 13],
  ] as const) {
    candle(place, middle + side * (width / 2 - (tall % 4) * 4 - 2), 76, tall);
  }
  for (let note = 0; note < 7; note++) {
    // Doubling phase sends a note up twice per cycle, and the whole factor means that phase 0 and
    // 1 match.
    const climb = (random() + phase * 2) % 1;
    const side = note % 2 ? 1 : -1;
    const x = middle + side * (26 + random() * 20) + swing(phase, 2, random()) * 2;
    // Opacity is zero at both ends of the climb, which hides the jump from top back to bottom. At
    // climb 0.5 the note is at y = 45 and fully opaque.
    const colour = clear([warm, '#ffffff', lighter(hot, 0.4)][note % 3]!, Math.sin(climb * Math.PI));
    brush.at({ x, y: 72 - climb * 54, size: random.between(0.7, 1.2) }, () => {
      brush.oval(-1.6, 3, 1.9, 1.4, colour, -0.4);
      brush.line('M0 2.6V-4L4 -2.6', 0.8, colour);
    });
  }
};
