/*
 * Paints a car seen from behind on a road that runs to a striped sun. The local `at` turns depth
 * and side into picture coordinates, and road, markings and the other car are all placed through
 * it, so they follow the same bend. `phase` shifts the sun's stripes and the road markings by
 * whole spacings, which lets the loop close. `take` picks sky and bend, and decides about the
 * other car and the drift.
 */
import { swing } from '../Brush';
import { clear, darker, lighter, lightness, mix } from '../colour';
import type { DrawScene } from '../scene';

/**
 * Colours go from the top of the sky to the horizon. The ground and road are darkened from the
 * first two, and the last two colour the sun.
 */
const skies = [
  ['#1b0b3b', '#5b1a78', '#e0457b', '#ffb36b'],
  ['#061a3a', '#0c4a7a', '#2bb6b3', '#ffe39a'],
  ['#2b1055', '#7b3fa0', '#ff7e67', '#ffe066'],
  ['#0b1d3f', '#34408a', '#b14fa5', '#ffa07a'],
] as const;

/** How far the road swings aside on its way to the horizon. */
const bends = [0, -16, 22, -34, 14, 0] as const;

/** A car on an endless road towards the sun. */
export const highway: DrawScene = ({ brush, wide, middle, phase, random, colours, take }) => {
  const horizon = 52;
  const sky = skies[take % skies.length]!;
  // A second colour that is too dark would get lost against the road, so the first one replaces
  // it.
  const car = lightness(colours[1]) < 0.2 ? colours[0] : colours[1];
  const bend = bends[take % bends.length]!;

  brush.slab(0, 0, wide, horizon + 1, brush.down(0, horizon, ...sky));
  for (let star = 0; star < 60; star++) {
    const light = 0.4 + 0.3 * swing(phase, random.whole(1, 3), random());
    // Squaring gathers the stars near the top: a draw of 0.5 lands at y 9, not 18.
    brush.disc(random() * wide, random() ** 2 * 36, random.between(0.1, 0.3), clear('#ffffff', light));
  }

  const sunY = 36;
  brush.glow(middle, sunY, 58, sky[2], 0.6);
  const bands = [0, 1, 2, 3, 4, 5].map((band) => {
    // The stripes rise and thin out towards the middle of the sun. After half a `phase` each has
    // reached the place of the one above, so starting again is not visible.
    const top = sunY + ((band + 1 - ((phase * 2) % 1)) * 25) / 6;
    return `M0 ${top}H${wide}V${top + 0.3 + (top - sunY) * 0.09}H0Z`;
  });
  // Under the even-odd rule the bands inside the full rectangle count as holes, so the sky shows
  // through the sun. Bands must not overlap, or the shared part would be filled again; they are
  // 4.2 apart and at most about 2.6 thick.
  const outside = new Path2D(`M0 0H${wide}V100H0Z${bands.join('')}`);
  brush.pen.save();
  brush.pen.clip(outside, 'evenodd');
  brush.disc(middle, sunY, 25, brush.down(12, 60, '#fff6c2', sky[3], sky[2]));
  // Ends the clip. Without it the stripes would be missing from everything painted afterwards.
  brush.pen.restore();

  for (const [colour, tall, step] of [
    [mix(sky[1], sky[2], 0.25), 17, 9],
    [darker(sky[1], 0.45), 9, 7],
  ] as const) {
    const ridge = [-10, horizon + 1];
    for (let x = -10; x <= wide + 10; x += step) {
      // Keeps the mountains low around the sun. The factor is 0.08 in the middle, 0.58 at a
      // distance of 30 and full from about 55.
      const open = Math.min(1, Math.abs(x - middle) / 60 + 0.08);
      ridge.push(x, horizon - tall * open * random.between(0.35, 1));
    }
    brush.shape([...ridge, wide + 10, horizon + 1], colour);
  }
  brush.slab(0, horizon, wide, 49, brush.down(horizon, 100, darker(sky[1], 0.35), darker(sky[0], 0.5)));

  // `near` and `far` run from 0 at the horizon to 1 at the lower edge.
  const at = (depth: number, side: number) =>
    [middle + bend * (1 - depth) ** 3 + side * (2 + 72 * depth), horizon + 48 * depth] as const;
  // Joins two depths into a four-sided piece, going round its corners in order. The bend fades
  // with the cube of the remaining distance, so at depth 0.5 a bend of 22 shifts the road by just
  // 2.75.
  const strip = (near: number, far: number, left: number, right: number, colour: string) =>
    brush.shape([...at(far, left), ...at(far, right), ...at(near, right), ...at(near, left)], colour);
  for (let slice = 0; slice < 24; slice++) {
    // Squaring makes the slices thin near the horizon, where the bend is sharpest, so the straight
    // pieces pass for a curve. The factor 1.1 carries the road past the lower edge, and the 0.001
    // closes hairline gaps.
    strip(((slice + 1) / 24) ** 2 * 1.1, (slice / 24) ** 2 * 1.1 - 0.001, -1, 1, darker(sky[0], 0.55));
  }
  for (let row = 16; row >= -1; row--) {
    const place = row - ((phase * 16) % 1);
    // Dividing by distance spaces the markings in perspective. The lower limit of 0.5 prevents
    // division by zero or a negative depth when row -1 has passed the viewer. Each row moves on by
    // one place sixteen times per `phase`.
    const near = 1 / Math.max(0.5, 0.7 + place * 0.9);
    const far = 1 / Math.max(0.5, 0.7 + (place + 0.5) * 0.9);
    const fade = Math.min(1, far * 4);
    strip(near, far, -1.09, -1, clear(sky[2], fade));
    strip(near, far, 1, 1.09, clear(sky[2], fade));
    strip(near, far, -0.35, -0.32, clear('#ffffff', fade));
    strip(near, far, 0.32, 0.35, clear('#ffffff', fade));
  }

  // The origin is on the ground between the wheels, so `y` is where the car touches the road.
  const drive = (x: number, y: number, size: number, colour: string, turn = 0) =>
    brush.at({ x, y, size, turn }, () => {
      brush.oval(0, 0, 21, 2.4, clear('#000000', 0.45));
      brush.slab(-17, -7, 7, 7, '#0a0614', 1);
      brush.slab(10, -7, 7, 7, '#0a0614', 1);
      brush.path('M-10 -18H10L15 -10H-15Z', '#160d28');
      brush.path('M-9 -17H9L12.4 -11H-12.4Z', brush.down(-17, -11, sky[3], sky[1]));
      brush.slab(-18.5, -11.4, 37, 8.4, brush.down(-11, -3, lighter(colour, 0.2), darker(colour, 0.45)), 2.2);
      brush.slab(-17, -9.4, 34, 2.8, '#2a0a18', 1.2);
      for (const side of [-12, 12]) {
        brush.slab(side - 4, -9, 8, 2, '#ff2a4a', 0.8);
        brush.glow(side, -8, 10, '#ff2a4a', 0.55);
      }
    });
  const rival = 0.2 + 0.05 * swing(phase, 1, 0.3);
  // The other car uses the road's own coordinates to stay in its lane through a bend. Odd takes
  // put it on the right, and take 0 has none.
  const [rivalX, rivalY] = at(rival, take % 2 ? 0.66 : -0.66);
  if (take > 0) drive(rivalX, rivalY, 0.36, lighter(sky[1], 0.25));
  const drift = take % 3 === 1 ? 0.09 : 0;
  if (drift) {
    for (let puff = 0; puff < 9; puff++) {
      // Puffs are spread evenly over their life. A new one is small and densest by the left wheel;
      // with age it moves left and up, grows from 3 to 10 and fades out.
      const age = (puff / 9 + phase * 6) % 1;
      brush.disc(middle - 17 - age * 26, 92 - age * 7, 3 + age * 7, clear('#ffffff', 0.3 * (1 - age)));
    }
  }
  drive(middle + 9 * swing(phase), 93 + 0.25 * swing(phase, 16), 1, car, drift);
};
