/*
 * Paints a lakeside camp in depth order: sky, peaks, distant trees, water, near bank, tent, and
 * the fire with its sparks. One entry of `hours` sets the mood, and its sky colours are mixed into
 * mountains, far trees and lake so that they share the same light. A `host` shifts tent and fire
 * to the right together, and `phase` moves ripples, flames and sparks.
 */
import { swing } from '../Brush';
import { drawCharacter } from '../characters';
import { clear, darker, lighter, mix } from '../colour';
import { peaks, pine, ridge, stars } from '../props';
import type { DrawScene } from '../scene';

/**
 * Colours run from the top of the sky to the horizon. `dark` cannot be told from them, so it is
 * set by hand; it switches the stars on and picks the darker greens.
 */
const hours = [
  { sky: ['#0e1b3d', '#23426f', '#6a7fa8', '#f2b48a'], dark: true },
  { sky: ['#5fb3d9', '#b9e3e6', '#ffe9c2'], dark: false },
  { sky: ['#3b2a63', '#b0547f', '#ff9f68', '#ffd98f'], dark: true },
  { sky: ['#0a1a2f', '#123f52', '#2f7d78', '#b8d8a0'], dark: true },
];

/** A camp between pines at a lake. */
export const forest: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take, host } = stage;
  const { sky, dark } = hours[take % hours.length]!;
  // The horizon colour. Mixing it into distant things makes them look hazy.
  const low = sky.at(-1)!;
  brush.slab(0, 0, wide, 100, brush.down(0, 62, ...sky));
  if (dark) stars(stage, 60, 34);
  brush.glow(middle + 30, dark ? 20 : 24, 34, '#fff4d0', 0.6);
  brush.disc(middle + 30, dark ? 20 : 24, 6, '#fffbe6');
  peaks(stage, 62, 36, mix(sky[1]!, low, 0.35), clear('#ffffff', dark ? 0.5 : 0.9));
  ridge(stage, 55, 4, mix(sky[0]!, low, 0.3));
  // The row starts before the left edge and ends beyond the right one, so the far bank has no gap
  // at the sides.
  for (let x = -2; x < wide + 4; x += 3.2)
    pine(
      brush,
      x,
      62 + random.between(-1, 1),
      random.between(8, 14),
      mix(darker(sky[0]!, 0.1), '#2f6f57', dark ? 0.3 : 0.6),
    );

  // Starts at 61, at or above the base line of the far trees, so the water cuts them off cleanly.
  // It therefore has to follow them.
  brush.slab(0, 61, wide, 40, brush.down(61, 84, mix(low, sky[1]!, 0.35), mix(sky[0]!, sky[1]!, 0.5)));
  for (let ripple = 0; ripple < 30; ripple++) {
    const y = 62.5 + random() * 18;
    // Each ripple gets its own random swing offset, which keeps them from drifting in step.
    brush.slab(
      random() * wide + swing(phase, 1, random()) * 2,
      y,
      random.between(4, 16),
      0.4,
      clear(lighter(low, 0.4), random.between(0.15, 0.5)),
      0.2,
    );
  }
  const ground = dark ? '#12231f' : '#4c8a52';
  ridge(stage, 82, 2.4, brush.down(78, 100, lighter(ground, 0.08), darker(ground, 0.35)), 90);

  for (const [x, size] of [
    [0.02, 64],
    [0.1, 50],
    [0.93, 58],
    [1.0, 72],
    [0.2, 34],
    [0.83, 38],
  ] as const) {
    // Larger trees stand slightly lower and so seem nearer: size 72 is placed at 96.3, size 34 at
    // 94.
    pine(brush, wide * x, 92 + size * 0.06, size, dark ? '#16342f' : '#2d6a4f');
  }

  const tent = middle + (host ? 30 : 13);
  brush.shape(
    [tent - 19, 88, tent, 63, tent + 21, 88],
    brush.blend([tent - 19, 0], [tent + 21, 0], ['#ffb347', '#e06a2c']),
  );
  // The shaded side lies over the right half of the tent, and the lit entrance then overlaps both.
  brush.shape([tent, 63, tent + 21, 88, tent + 8, 90], '#b34a26');
  brush.shape([tent - 8, 88, tent, 66, tent + 5, 89], brush.down(66, 90, '#fff0b0', '#ffb95c'));
  brush.line(`M${tent} 63L${tent - 26} 90M${tent} 63L${tent + 28} 90`, 0.3, clear('#ffffff', 0.5));

  // Tent and fire stay 28 apart with or without a host, so a change to one offset needs the same
  // change to the other.
  const fire = host ? middle + 2 : middle - 15;
  if (host) brush.at({ x: middle - 28, y: 70, size: 0.94 }, () => drawCharacter(brush, host, phase));
  brush.glow(fire, 86, 44, '#ff9a3d', 0.55 + 0.06 * swing(phase, 7));
  // Flames go from large to small, or the outer one would hide the inner ones. All scale about the
  // same foot at y 92, and their offsets keep them from flickering together.
  for (const [size, colour, offset] of [
    [1, '#f2542d', 0],
    [0.72, '#ff9f1c', 0.3],
    [0.42, '#ffe28a', 0.6],
  ] as const) {
    const lick = swing(phase, 6, offset);
    brush.at({ x: fire, y: 92, size }, () =>
      brush.path(
        `M-7 0C-9 -7 -3 -9 ${-2 + lick * 1.4} -18C${2 + lick} -13 ${4 + lick} -12 4 -9C6 -10 6 -12 6 -13C9 -8 9 -3 7 0Z`,
        colour,
      ),
    );
  }
  // Two logs crossed by opposite turns, painted after the flames to cover their flat lower edge.
  for (const turn of [-0.28, 0.28])
    brush.at({ x: fire, y: 93, turn }, () =>
      brush.slab(-10, -1.6, 20, 3.4, brush.down(-2, 2, '#8a5538', '#4a2a24'), 1.6),
    );
  for (let spark = 0; spark < 12; spark++) {
    // The remainder sends a spark back to the fire once it has risen. Halfway, at 0.5, it is at y
    // 61 and half faded; it is fully clear just before it starts again. Two whole climbs per
    // `phase` let the loop close.
    const climb = (random() + phase * 2) % 1;
    brush.disc(
      fire + random.between(-7, 7) + swing(phase, 2, random()) * 3,
      84 - climb * 46,
      0.42,
      clear('#ffc56b', 1 - climb),
    );
  }
};
