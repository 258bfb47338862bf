/*
 * Paints a globe in front of slowly turning rays, with four speech bubbles around it and clouds
 * along the lower edge. The globe does not really rotate: flat outlines of land slide sideways
 * behind a round clip, while shade and gloss stay still above them. Both the rays and the land are
 * timed so that `phase` 1 looks like `phase` 0.
 */
import { ring, swing } from '../Brush';
import { clear, darker, lighter } from '../colour';
import { cloud } from '../props';
import type { DrawScene } from '../scene';

/**
 * Outlines are drawn around the globe's centre and stay narrower than the 72 units between
 * repeated copies, so neighbouring copies do not overlap.
 */
const land = [
  'M-22 -12C-16 -20 -6 -18 -4 -12C2 -12 0 -4 -6 -3C-8 4 -14 2 -15 -3C-22 -2 -25 -7 -22 -12Z',
  'M-12 6C-6 3 1 7 0 13C-2 20 -7 25 -10 22C-13 17 -15 10 -12 6Z',
  'M8 -16C14 -22 26 -18 28 -10C33 -6 28 0 22 -2C20 4 12 4 12 -3C6 -4 4 -11 8 -16Z',
  'M15 8C20 4 28 8 26 14C24 20 16 20 14 15C12 12 13 9 15 8Z',
];

/** Greetings from all sides of a turning world. */
export const globe: DrawScene = ({ brush, wide, middle, phase, colours, random }) => {
  const [sea] = colours;
  brush.slab(0, 0, wide, 100, brush.down(0, 100, '#ffe3c2', '#ffc0a0', '#f08a8a'));
  for (let ray = 0; ray < 18; ray++) {
    // One `phase` turns the rays by exactly one gap, 20 degrees, so each ends where the next one
    // began.
    brush.at({ x: middle, y: 52, turn: (ray / 18) * Math.PI * 2 + (phase * Math.PI * 2) / 18 }, () =>
      brush.shape([0, 0, 140, -9, 140, 9], clear('#ffffff', 0.16)),
    );
  }
  const radius = 29;
  brush.oval(middle, 91, 25, 3.2, clear('#7a2f45', 0.35));
  brush.glow(middle, 53, 50, '#ffffff', 0.7);
  brush.disc(
    middle,
    53,
    radius,
    brush.blend([middle - 20, 30], [middle + 22, 78], [lighter(sea, 0.4), sea, darker(sea, 0.3)]),
  );
  // Limits land, shade and gloss to the sphere. It uses the same centre and radius as the disc
  // above, and they must change together.
  brush.within(ring(middle, 53, radius), () => {
    // Three copies, 72 apart, move by one spacing per `phase`. As one leaves on the right the next
    // arrives from the left, and at the end it stands exactly where the first one started.
    for (const round of [-1, 0, 1]) {
      brush.at({ x: middle + (round + phase) * 72, y: 53 }, () =>
        land.forEach((outline) => {
          brush.at({ x: 0.8, y: 1.2 }, () => brush.path(outline, clear('#0b3a5a', 0.25)));
          brush.path(outline, '#7ccb7a');
        }),
      );
    }
    // Shade and gloss are outside the moving group, so the light keeps its place while the land
    // passes beneath.
    brush.path(
      `M${middle + 8} 20C${middle + 26} 36 ${middle + 24} 70 ${middle + 2} 86H${middle + 40}V20Z`,
      clear('#123a6b', 0.2),
    );
    brush.oval(middle - 13, 37, 10, 5, clear('#ffffff', 0.35), -0.6);
  });
  const bubbles = [
    [-23, 21, '#e63946', 'M-4 0Q0 4 4 0M-3 -4V-3M3 -4V-3'],
    [22, 17, '#ffffff', 'M-4 -3L0 3L4 -3M-4 3H4'],
    [-25, 78, '#ffffff', 'M-4 -2H4M0 -5V4M-4 4Q0 0 4 4'],
    [24, 82, '#3b5fb0', 'M-3.6 -3.6H3.6V3.6H-3.6ZM0 -3.6V3.6'],
  ] as const;
  for (const [index, [dx, y, colour, mark]] of bubbles.entries()) {
    // Wide pictures push the bubbles further out: an offset of 22 becomes 46.2.
    const spread = wide > 100 ? 2.1 : 1;
    brush.at({ x: middle + dx * spread, y: y + swing(phase, 1, index / 4) * 1.4, size: 0.86 }, () => {
      // Turns the tail towards the globe, to the left for bubbles on the right side. The shadow
      // and the bubble both use it so that their shapes agree.
      const flip = dx > 0 ? -1 : 1;
      brush.path(
        `M-11 -9H11Q14 -9 14 -6V5Q14 8 11 8H${flip * 8}L${flip * 10} 14L${flip * 1} 8H-11Q-14 8 -14 5V-6Q-14 -9 -11 -9Z`,
        clear('#7a2f45', 0.22),
      );
      brush.path(
        `M-11 -10H11Q14 -10 14 -7V4Q14 7 11 7H${flip * 8}L${flip * 10} 13L${flip * 1} 7H-11Q-14 7 -14 4V-7Q-14 -10 -11 -10Z`,
        colour,
      );
      // White bubbles get a pink mark and coloured ones a white mark. The test compares the text
      // exactly, so white written in another way would make its mark vanish.
      brush.at({ y: -1.4 }, () => brush.line(mark, 1.6, colour === '#ffffff' ? '#e0577a' : '#ffffff'));
    });
  }
  for (let index = 0; index < 5; index++)
    cloud(brush, (index / 4) * wide, 97 + (index % 2) * 3, random.between(8, 12), clear('#ffffff', 0.75));
};
