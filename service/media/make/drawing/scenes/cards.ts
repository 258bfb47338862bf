/*
 * Paints a felt table with a large paper dragon hovering over a fanned hand of cards. The cards
 * and the large dragon share the dragon function and the kinds table, and take shifts which
 * entries they use. Pictures wider than 100 get five cards and a larger dragon, others three
 * cards.
 */
import type { Brush } from '../Brush';
import { ring, swing } from '../Brush';
import { clear, darker, lighter } from '../colour';
import type { DrawScene } from '../scene';

const kinds = [
  ['#d8433f', '#ffd98a'],
  ['#2f7f86', '#c9f2e0'],
  ['#5b4bb0', '#f0c9ff'],
  ['#e08a2c', '#fff0b8'],
  ['#3f8f5a', '#e6f7b8'],
] as const;

/** A dragon folded from paper. */
function dragon(brush: Brush, colour: string, flap: number) {
  // Points come as x, y pairs. flap is taken from the height of the wing tips alone, so a larger
  // value lifts them while the body stays still.
  const [light, mid, dark] = [lighter(colour, 0.35), colour, darker(colour, 0.3)];
  brush.shape([-2, 0, -16, -13 - flap, -9, 3], dark);
  brush.shape([2, -1, 15, -17 - flap, 9, 2], mid);
  brush.shape([2, -1, 15, -17 - flap, 3, -9], light);
  brush.shape([-9, 1, 0, -5, 9, 1, 0, 8], mid);
  brush.shape([-9, 1, 0, -5, 0, 8], light);
  brush.shape([7, 1, 20, 8, 12, 9, 4, 5], dark);
  brush.shape([18, 7, 24, 4, 22, 10], mid);
  brush.shape([-8, 1, -15, -5, -12, 4], mid);
  brush.shape([-15, -5, -24, -3, -13, 1], light);
  brush.shape([-15, -5, -11, -11, -13, -4], dark);
  brush.disc(-16.6, -2.6, 0.8, '#2b1d3a');
}

/** Cards on felt, a paper dragon on each. */
export const cards: DrawScene = ({ brush, wide, middle, phase, random, take }) => {
  const felt = ['#7f1d2d', '#1f4d4a', '#2c2a5e'][take % 3]!;
  brush.slab(0, 0, wide, 100, brush.down(0, 100, lighter(felt, 0.12), darker(felt, 0.45)));
  brush.glow(middle, 46, 84, '#ffd98a', 0.36);
  for (let index = 0; index < 3; index++)
    brush.line(ring(middle, 46, 40 + index * 9, 28 + index * 6), 0.5, clear('#ffd98a', 0.4));

  const card = (x: number, y: number, turn: number, size: number, kind: number) =>
    brush.at({ x, y, turn, size }, () => {
      const [colour, ground] = kinds[kind % kinds.length]!;
      brush.slab(-14.4, -20.4, 31, 43, clear('#12041a', 0.35), 3);
      brush.slab(-15, -21.5, 30, 43, '#fffaf0', 3);
      brush.slab(-13, -19.5, 26, 30, brush.down(-20, 11, ground, lighter(colour, 0.5)), 1.6);
      for (let ray = 0; ray < 7; ray++)
        brush.at({ y: -4, turn: (ray - 3) * 0.5 }, () =>
          brush.shape([-1.4, 0, 1.4, 0, 2.6, -16, -2.6, -16], clear('#ffffff', 0.32)),
        );
      brush.at({ y: -3, size: 0.52 }, () => dragon(brush, colour, swing(phase, 2, kind / 5) * 1.4));
      brush.slab(-13, 12.5, 26, 6.6, lighter(colour, 0.78), 1.4);
      // The pip count goes round by 3 and the colours by 5, so kind 7 has the colours of entry 2
      // and 3 + 1 = 4 pips.
      for (let pip = 0; pip < 3 + (kind % 3); pip++)
        brush.shape([-9 + pip * 4, 14, -7.6 + pip * 4, 15.8, -9 + pip * 4, 17.6, -10.4 + pip * 4, 15.8], colour);
      brush.disc(-13, -19.5, 4, colour);
      brush.disc(-13, -19.5, 2, '#fff3c4');
    });

  brush.at({ x: middle, y: 31 + swing(phase) * 2, size: wide > 100 ? 1.35 : 1.15 }, () => {
    brush.glow(0, 0, 40, '#ffe7a8', 0.65);
    dragon(brush, kinds[take % kinds.length]![0], swing(phase, 2) * 4);
  });
  const count = wide > 100 ? 5 : 3;
  for (let index = 0; index < count; index++) {
    // part is 0 at the middle of the hand, and five cards give -2 to 2. The card at 2 goes 46 to
    // the right, 2 × 2 × 2.2 = 8.8 down and turns by 0.26, which makes the fan.
    const part = index - (count - 1) / 2;
    const raised = index === 2 ? 4 + swing(phase, 2) * 0.8 : 0;
    card(middle + part * (wide > 100 ? 23 : 20), 82 + part * part * 2.2 - raised, part * 0.13, 0.9, index + take);
  }
  for (let spark = 0; spark < 24; spark++) {
    // Each spark rises twice a loop. The sine below is 0 at both ends of the climb, so the jump
    // from top to bottom can't be seen.
    const climb = (random() + phase * 2) % 1;
    brush.disc(
      middle + random.between(-60, 60),
      70 - climb * 66,
      random.between(0.3, 0.8),
      clear('#ffe7a8', Math.sin(climb * Math.PI) * 0.9),
    );
  }
};
