/*
 * Paints a night lake from back to front: sky, stars, moon, two ranges of peaks, rippled water,
 * rising lanterns, then a dark cliff with a cloaked figure. One palette row colours the sky,
 * peaks, water and cliff, which ties them together. The lantern helper serves both the drifting
 * lanterns and the one held by the figure. Phase moves the lanterns, ripples and cloak, while
 * random sets where things lie.
 */
import { swing } from '../Brush';
import { clear, darker, lighter, mix } from '../colour';
import { peaks, ridge, stars } from '../props';
import type { DrawScene } from '../scene';

/**
 * Colours run from the top of the sky to the horizon; the last one also lights the ripples and the
 * cliff's edge.
 */
const nights = [
  ['#0c1230', '#2b2a63', '#7b4fa3', '#f2a07b'],
  ['#071a2c', '#11405a', '#2f7f86', '#f5d08a'],
  ['#1a0f33', '#4b2366', '#b2477c', '#ffb073'],
] as const;

/** A wanderer above a lake from which lanterns rise. */
export const lanterns: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take } = stage;
  const night = nights[take % nights.length]!;
  const shore = 68;
  brush.slab(0, 0, wide, 100, brush.down(0, shore, ...night));
  stars(stage, 70, 40);
  const moonX = middle + wide * 0.2;
  brush.glow(moonX, 24, 34, '#ffe9c4', 0.5);
  brush.disc(moonX, 24, 9, '#fff3d9');
  brush.disc(moonX + 2.4, 22.4, 1.6, '#f4dfb8');
  brush.disc(moonX - 3, 26, 1.1, '#f4dfb8');
  peaks(stage, shore, 38, mix(night[1], night[2], 0.45));
  peaks(stage, shore, 22, mix(night[0], night[1], 0.7));

  brush.slab(0, shore, wide, 34, brush.down(shore, 100, mix(night[2], night[1], 0.4), night[0]));
  for (let ripple = 0; ripple < 46; ripple++) {
    // The power of 1.5 crowds ripples towards the shore, where the water is farthest away: a draw
    // of 0.25 gives 0.125 * 30, so y is 72.75. Length grows with the distance from the shore for
    // the same reason.
    const y = shore + 1 + random() ** 1.5 * 30;
    const x = random() * wide + swing(phase, 1, random()) * 1.5;
    brush.slab(
      x,
      y,
      random.between(3, 14) * (0.4 + (y - shore) / 30),
      0.35,
      clear(night[3], random.between(0.1, 0.4)),
      0.2,
    );
  }

  // The outline is drawn for a size of 5, hence size / 5. light fades the glow alone, and the body
  // stays opaque.
  const lantern = (x: number, y: number, size: number, light: number) => {
    brush.glow(x, y, size * 3.4, '#ff9d3c', 0.6 * light);
    brush.at({ x, y, size: size / 5, turn: swing(phase, 1, x) * 0.08 }, () => {
      brush.path(
        'M-3.4 -5C-2 -6 2 -6 3.4 -5C4.4 -1 4.2 3 2.8 5.4H-2.8C-4.2 3 -4.4 -1 -3.4 -5Z',
        brush.down(-6, 6, '#ff8a3c', '#ffc966', '#fff3c0'),
      );
      brush.line('M-1.2 -5.4C-1.8 -1 -1.6 3 -1 5.2M1.2 -5.4C1.8 -1 1.6 3 1 5.2', 0.3, clear('#b8451f', 0.5));
      brush.slab(-2.9, 5, 5.8, 0.9, '#a63d1f', 0.3);
    });
  };
  // One lantern for about every 8 units of width, so a width of 100 gives 13. Each entry holds x,
  // starting point and size.
  const places = Array.from(
    { length: Math.round(wide / 8) },
    () => [random() * wide, random(), random.between(0.9, 4.4)] as const,
  );
  // Small lanterns go first, so the larger ones that seem nearer overlap them.
  for (const [x, start, size] of [...places].sort((left, right) => left[2] - right[2])) {
    const climb = (start + phase) % 1;
    const y = shore + 4 - climb * 82;
    // The glow grows over the first eighth of the climb and fades over the last sixth, reaching 0
    // at both ends where the lantern wraps from y -10 back to 72. At a climb of 0.05 it is 0.4, at
    // 0.9 it is 0.6.
    lantern(x + swing(phase, 1, start) * 2, y, size, Math.min(1, climb * 8, (1 - climb) * 6));
  }

  const cliff = darker(night[0], 0.4);
  ridge({ ...stage, random }, 96, 3, cliff);
  const stand = wide > 100 ? middle - 8 : middle - 4;
  brush.path(
    `M${stand - 22} 101C${stand - 20} 88 ${stand - 8} 82 ${stand + 14} 81C${stand + 18} 86 ${stand + 12} 92 ${stand + 20} 101Z`,
    cliff,
  );
  brush.line(`M${stand - 8} 82.4C${stand} 81 ${stand + 6} 81 ${stand + 14} 81`, 0.5, clear(night[3], 0.6));
  // The figure's feet are at local 0, on the cliff's crest at 81. Sway moves just the left corner
  // of the hem.
  brush.at({ x: stand + 4, y: 81 }, () => {
    const sway = swing(phase, 2) * 0.7;
    brush.path(
      `M-1.6 -15C-6 -12 -6 -4 ${-7 + sway} 0H4.4C4.4 -6 4 -12 1.6 -15Z`,
      brush.blend([-6, 0], [5, 0], ['#2a1238', '#8e3b5e']),
    );
    brush.path('M-3.4 -14.6C-4 -21 3.6 -21.4 3.4 -14.6C2 -13 -2 -13 -3.4 -14.6Z', '#a94767');
    brush.path('M0 -17.4C2 -17.8 3 -16.4 2.8 -14.6C1.6 -14 0.4 -14.4 0 -15Z', '#ffd9ae');
    brush.line('M2 -10L7.4 -11.4L7.4 -9', 0.9, '#8e3b5e');
    brush.line('M8 -19L8 0', 0.55, lighter(cliff, 0.3));
    brush.line('M8 -18.6L12 -18.6', 0.55, lighter(cliff, 0.3));
  });
  // Hangs below the staff's arm, whose tip is at stand + 4 + 12; move the two together.
  lantern(stand + 16, 66.6, 2.4, 1);
};
