/*
 * Holds the scenery that scenes share, from skies and hills to small objects. Painters that take a
 * stage measure in its units, 100 high and as wide as the picture; the small objects stand at a
 * given point and scale from a drawing of fixed size. Several draw from the stage's one random
 * sequence, so adding, dropping or moving a call shifts whatever is painted after it. The phase
 * changes light and steam but not how many numbers are drawn, which keeps the layout still through
 * a loop.
 */
import type { Brush, Paint } from './Brush';
import { swing } from './Brush';
import { clear, darker, lighter } from './colour';
import type { Stage } from './scene';

/** Things that stand about in several scenes. */

export function backdrop({ brush, wide }: Stage, ...colours: string[]) {
  brush.slab(0, 0, wide, 100, brush.down(0, 100, ...colours));
}

export function stars({ brush, wide, phase, random }: Stage, count: number, bottom: number, colour = '#ffffff') {
  for (let star = 0; star < count; star++) {
    // Speed, start, place and size are drawn afresh for a star, in this order, and depend on the
    // seed alone.
    const light = 0.5 + 0.4 * swing(phase, random.whole(1, 3), random());
    brush.disc(random() * wide, random() * bottom, random.between(0.12, 0.45), clear(colour, light));
  }
}

/** A soft ridge across the whole picture. */
export function ridge({ brush, wide, random }: Stage, height: number, rise: number, paint: Paint, length = 60) {
  // Random starting points for the three waves, so that two ridges in one scene differ.
  const [first, second, third] = [random() * 9, random() * 9, random() * 9];
  let outline = `M0 101`;
  // Goes past the right edge by up to 2, so the ridge does not stop short when the width is no
  // multiple of 2.
  for (let x = 0; x <= wide + 2; x += 2) {
    // The shares add up to 0.97, so the line stays within rise of height: for height 70 and rise
    // 10 it lies between 60.3 and 79.7.
    const wave =
      Math.sin((x / length) * 3 + first) * 0.55 +
      Math.sin((x / length) * 7 + second) * 0.3 +
      Math.sin((x / length) * 17 + third) * 0.12;
    outline += `L${x} ${(height - rise * wave).toFixed(2)}`;
  }
  brush.path(`${outline}L${wide + 2} 101Z`, paint);
}

/** A jagged chain of mountains with a lit side. */
export function peaks({ brush, wide, random }: Stage, foot: number, tall: number, colour: string, snow?: string) {
  // Starts left of the picture and ends right of it, so that the chain is cut by both edges. Tall
  // must be above 0, or x would not advance and the loop would not end.
  for (let x = -tall * 0.6; x < wide + tall; x += tall * random.between(0.55, 0.9)) {
    const top = tall * random.between(0.55, 1);
    const half = top * random.between(0.75, 1);
    brush.shape([x - half, foot, x, foot - top, x + half, foot], colour);
    // Covers the right slope; the left one keeps the plain colour and looks lit.
    brush.shape(
      [x, foot - top, x + half, foot, x + half * 0.2, foot, x + half * 0.12, foot - top * 0.5],
      darker(colour, 0.22),
    );
    if (snow) {
      // The cap's outer corners are 30% of the way down, at half * 0.3, which is exactly on the
      // slopes. It follows the shade so that the snow stays bright.
      brush.shape(
        [
          x,
          foot - top,
          x + half * 0.3,
          foot - top * 0.7,
          x + half * 0.12,
          foot - top * 0.76,
          x,
          foot - top * 0.66,
          x - half * 0.14,
          foot - top * 0.76,
          x - half * 0.3,
          foot - top * 0.7,
        ],
        snow,
      );
    }
  }
}

export function cloud(brush: Brush, x: number, y: number, size: number, colour: string) {
  brush.at({ x, y, size: size / 10 }, () => {
    brush.path('M-10 3C-14 3 -14 -2 -10 -2C-10 -6 -5 -7 -3 -5C-1 -9 6 -8 6 -3C10 -4 12 3 8 3Z', colour);
  });
}

export function pine(brush: Brush, x: number, y: number, size: number, colour: string) {
  // The point given is the foot of the trunk, and size is the full height, as the tree is drawn 12
  // high.
  brush.at({ x, y, size: size / 12 }, () => {
    brush.slab(-0.5, -2, 1, 2, darker(colour, 0.5));
    // From top to bottom, so a lower and wider tier overlaps the one above it.
    for (const [top, bottom, half] of [
      [-12, -6.4, 2.2],
      [-9.4, -3.8, 3],
      [-6.8, -1, 3.8],
    ] as const) {
      brush.shape([0, top, half, bottom, -half, bottom], colour);
      brush.shape([0, top, half, bottom, 0.4, bottom], darker(colour, 0.2));
    }
  });
}

/** A chain of bulbs that hangs between two points. */
export function bulbs(
  { brush, phase }: Stage,
  fromX: number,
  toX: number,
  y: number,
  sag: number,
  colours: readonly string[],
) {
  brush.line(`M${fromX} ${y}Q${(fromX + toX) / 2} ${y + sag * 2} ${toX} ${y}`, 0.35, clear('#000000', 0.4));
  // About one bulb in 9 units, none at the ends: a span of 90 gives 10 gaps and 9 bulbs. A span
  // under 13.5 has a cord without bulbs.
  const count = Math.round((toX - fromX) / 9);
  for (let index = 1; index < count; index++) {
    const part = index / count;
    // The same curve as the cord, worked out at one point. Halfway it gives y + sag, which is
    // where the cord hangs with its control point at twice the sag.
    const [x, hang] = [fromX + (toX - fromX) * part, y + 4 * sag * part * (1 - part)];
    const colour = colours[index % colours.length]!;
    brush.glow(x, hang + 1.4, 5.5, colour, 0.4 + 0.2 * swing(phase, 2, index * 0.37));
    brush.disc(x, hang + 1.4, 0.95, lighter(colour, 0.45));
  }
}

export function plant(brush: Brush, x: number, y: number, size: number, leaf: string, pot: string) {
  brush.at({ x, y, size: size / 16 }, () => {
    const leaves = [
      [-0.95, 11],
      [0.95, 11],
      [-0.5, 14],
      [0.55, 14],
      [0, 16],
    ] as const;
    // The outer leaves come first and the upright one last, in front of them. The pot follows and
    // hides where they meet.
    leaves.forEach(([turn, length], index) =>
      brush.at({ y: -5, turn }, () => {
        brush.path(
          `M0 0C-4 ${-length * 0.4} -2.6 ${-length * 0.8} 0 ${-length}C2.6 ${-length * 0.8} 4 ${-length * 0.4} 0 0Z`,
          index % 2 ? darker(leaf, 0.18) : leaf,
        );
        brush.line(`M0 -1L0 ${-length * 0.8}`, 0.3, lighter(leaf, 0.3));
      }),
    );
    brush.path('M-4.4 -6H4.4L3.4 0H-3.4Z', brush.blend([-4, 0], [4, 0], [lighter(pot, 0.15), darker(pot, 0.25)]));
    brush.slab(-5, -7, 10, 1.8, lighter(pot, 0.1), 0.6);
  });
}

/** A pane with whatever is outside. */
export function pane(
  { brush }: Stage,
  x: number,
  y: number,
  width: number,
  height: number,
  frame: string,
  outside: () => void,
) {
  brush.slab(x - 1.4, y - 1.4, width + 2.8, height + 2.8, frame, 1.6);
  // The callback paints in the picture's own units, not from the pane's corner, and is cut to the
  // glass. Bars and gleam come afterwards so that they lie over the view.
  brush.within(`M${x} ${y}h${width}v${height}h${-width}Z`, outside);
  brush.slab(x + width / 2 - 0.6, y, 1.2, height, frame);
  brush.slab(x, y + height * 0.42, width, 1.2, frame);
  brush.path(`M${x} ${y}h${width * 0.3}L${x} ${y + height * 0.5}Z`, clear('#ffffff', 0.08));
  brush.slab(x - 3, y + height + 1, width + 6, 2, lighter(frame, 0.14), 0.6);
}

export function skyline(
  { brush, random, phase }: Stage,
  fromX: number,
  toX: number,
  foot: number,
  tall: number,
  colour: string,
  lit: string,
) {
  // The last house may stand out beyond toX. Tall must be above 0 here too, since the widths and
  // the gaps come from it.
  for (let x = fromX; x < toX;) {
    const width = random.between(tall * 0.16, tall * 0.34);
    const height = tall * random.between(0.35, 1);
    brush.slab(x, foot - height, width, height, colour);
    if (random() < 0.3) brush.slab(x + width / 2 - 0.15, foot - height - tall * 0.12, 0.3, tall * 0.12, colour);
    const step = tall * 0.055;
    // Window sizes follow from tall, not from the house, so the windows match along the street.
    // For tall 40 a step is 2.2 and the rows are 3.3 apart.
    for (let row = foot - height + step; row < foot - step; row += step * 1.5) {
      for (let column = x + step * 0.6; column < x + width - step; column += step * 1.3) {
        if (random() < 0.34) {
          // About one lit window in eight flickers; the others keep an opacity of 0.85.
          const flicker = random() < 0.12 ? 0.35 + 0.35 * swing(phase, 1, random()) : 0.85;
          brush.slab(column, row, step * 0.65, step * 0.8, clear(lit, flicker));
        }
      }
    }
    x += width + random.between(0, tall * 0.03);
  }
}

export function mug(brush: Brush, x: number, y: number, size: number, colour: string, phase = 0) {
  brush.at({ x, y, size: size / 10 }, () => {
    // The handle comes first, so the body covers the places where it joins.
    brush.line('M4 -6C8 -6.4 8 -1.6 4 -2', 1.2, darker(colour, 0.15));
    brush.path(
      'M-4.4 -8H4.4L4 -1C3.8 0 -3.8 0 -4 -1Z',
      brush.blend([-4, 0], [5, 0], [lighter(colour, 0.2), darker(colour, 0.2)]),
    );
    for (const side of [-1.6, 1.4]) {
      // The side serves as the offset too, so the two wisps of steam do not move in step.
      const drift = swing(phase, 2, side) * 0.8;
      brush.line(`M${side} -10Q${side + 1.6 + drift} -12 ${side} -14T${side} -18`, 0.7, clear('#ffffff', 0.35));
    }
  });
}
