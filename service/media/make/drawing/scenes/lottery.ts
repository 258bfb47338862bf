/*
 * Paints a lottery drum: turning rays, a stand, a glass ball filled with tumbling balls, a ring of
 * lamps, an optional host and confetti over everything. The drum's parts are placed from one
 * centre, x and 44, which moves right when there is a host. The same ring path clips the balls and
 * draws the rim, so the two cannot drift apart. The cycles in phase are chosen to end where they
 * began.
 */
import { ring } from '../Brush';
import { drawCharacter } from '../characters';
import { clear, darker, lighter } from '../colour';
import type { DrawScene } from '../scene';

const balls = ['#ff4d6d', '#ffd60a', '#4cc9f0', '#80ed99', '#c77dff', '#ff9e00'] as const;

/** A drum of tumbling balls under confetti. */
export const lottery: DrawScene = ({ brush, wide, middle, phase, random, take, host }) => {
  const ground = take % 2 ? '#3a0ca3' : '#7b1fa2';
  brush.slab(0, 0, wide, 100, brush.down(0, 100, lighter(ground, 0.1), darker(ground, 0.45)));
  const x = host ? middle + 22 : middle;
  for (let ray = 0; ray < 16; ray++) {
    // Over one unit of phase the rays turn an eighth of a circle, which is two ray steps. One step
    // would swap the two colours at the loop's end.
    brush.at({ x, y: 44, turn: (ray / 16) * Math.PI * 2 + (phase * Math.PI) / 4 }, () =>
      brush.shape([0, 0, 150, -13, 150, 13], clear(ray % 2 ? '#ffd60a' : '#ff5fa2', 0.2)),
    );
  }
  brush.glow(x, 44, 58, '#ffe28a', 0.55);
  brush.path(
    `M${x - 18} 100L${x - 12} 74H${x + 12}L${x + 18} 100Z`,
    brush.blend([x - 18, 0], [x + 18, 0], ['#ffd98a', '#c9842a']),
  );
  brush.slab(x - 24, 95, 48, 8, brush.down(95, 100, '#ffe9b0', '#b8742a'), 2);
  brush.disc(x, 44, 32, clear('#ffffff', 0.16));
  const drum = ring(x, 44, 30.5);
  // The balls circle around y 50, below the drum's centre at 44, and their path is flattened to
  // 0.8, so they gather low. The clip cuts off what passes the glass.
  brush.within(drum, () => {
    for (let ball = 0; ball < 24; ball++) {
      // Odd balls make one turn and even ones two, both whole so the loop closes. The square root
      // keeps them from bunching in the centre.
      const [turn, far] = [random() * 7 + phase * Math.PI * 2 * (ball % 2 ? 1 : 2), Math.sqrt(random()) * 23];
      const [bx, by] = [x + Math.cos(turn) * far, 50 + Math.sin(turn) * far * 0.8];
      const colour = balls[ball % balls.length]!;
      brush.disc(
        bx,
        by,
        6,
        brush.blend([bx - 5, by - 5], [bx + 5, by + 5], [lighter(colour, 0.4), colour, darker(colour, 0.3)]),
      );
      brush.disc(bx, by, 2.8, '#ffffff');
      brush.path(
        `M${bx} ${by - 1.9}l0.6 1.2l1.3 0.1l-1 0.9l0.4 1.3l-1.3 -0.8l-1.3 0.8l0.4 -1.3l-1 -0.9l1.3 -0.1Z`,
        colour,
      );
    }
  });
  brush.line(drum, 2.4, clear('#fff3c4', 0.9));
  brush.path(
    `M${x - 22} 34C${x - 18} 24 ${x - 10} 18 ${x - 2} 17C${x - 10} 22 ${x - 16} 28 ${x - 18} 36Z`,
    clear('#ffffff', 0.55),
  );
  for (let lamp = 0; lamp < 20; lamp++) {
    const turn = (lamp / 20) * Math.PI * 2;
    // Neighbouring lamps alternate and swap on each of 16 steps: at phase 0.1 the step is 1, so
    // odd lamps are lit. Both 16 and the 20 lamps must stay even, or the pattern would break at
    // the loop or where the ring closes.
    const lit = (lamp + Math.floor(phase * 16)) % 2 === 0;
    const [lx, ly] = [x + Math.cos(turn) * 34, 44 + Math.sin(turn) * 34];
    if (lit) brush.glow(lx, ly, 5, '#ffe28a', 0.8);
    brush.disc(lx, ly, 1.3, lit ? '#fffbe0' : '#b8742a');
  }
  if (host) brush.at({ x: middle - 42, y: 66, size: 1.05 }, () => drawCharacter(brush, host, phase));
  // Half a piece per unit of width, so 50 at a width of 100. The fall runs from -3 to 103, which
  // hides the wrap beyond the edges, and each piece makes two whole spins.
  for (let piece = 0; piece < wide * 0.5; piece++) {
    const fall = (random() + phase) % 1;
    brush.at({ x: random() * wide, y: fall * 106 - 3, turn: phase * Math.PI * 4 + piece }, () =>
      brush.slab(-1, -0.55, 2, 1.1, balls[piece % balls.length]!),
    );
  }
};
