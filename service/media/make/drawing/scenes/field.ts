/*
 * Paints a football ground from far to near: sky, stand with spectators, floodlights, advertising
 * boards, striped grass, goal, keeper and ball. That order does the hiding, since each layer
 * covers the lower edge of the one before. `phase` drives the crowd, the keeper's dive and the
 * ball's flight, and `take` switches between two skies, from which the stand also gets its colour.
 */
import { ring, swing } from '../Brush';
import { clear, darker, mix } from '../colour';
import type { DrawScene } from '../scene';

/** A floodlit pitch, the ball on its way to the goal. */
export const field: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take } = stage;
  const sky = take % 2 ? ['#12204d', '#3b4f9a', '#ff9e7a'] : ['#0d1b3f', '#1e4d8c', '#69b7e8'];
  brush.slab(0, 0, wide, 60, brush.down(0, 48, ...sky));
  const stand = mix(sky[0]!, sky[1]!, 0.35);
  brush.path(`M0 26Q${middle} 40 ${wide} 26V62H0Z`, brush.down(28, 60, stand, darker(stand, 0.4)));
  // The number of spectators grows with the width, at seven per unit, so the crowd is equally
  // dense in any format: 700 for a width of 100.
  for (let seat = 0; seat < wide * 7; seat++) {
    const [x, row] = [random() * wide, random()];
    // Follows the curved rim of the stand a little below it. The rim lies at 26 by the edges and
    // 33 in the middle; this gives 28 and 34.6, so nobody sits above it.
    const top = 28 + 12 * (1 - ((x - middle) / middle) ** 2) * 0.55;
    // The place across the picture shifts the swing, so the movement passes along the stand
    // instead of lifting everyone at once.
    const cheer = swing(phase, 3, x / wide) * 0.5;
    brush.disc(
      x,
      top + row * (54 - top) + cheer,
      0.62,
      random.one(['#ffffff', '#ffd166', '#ff6b6b', '#7cc6fe', '#c8b6ff', '#3a9d5d']),
    );
  }
  for (const side of [0.12, 0.88]) {
    brush.slab(wide * side - 0.7, 8, 1.4, 40, '#c9d3e6');
    brush.slab(wide * side - 7, 3, 14, 8, '#2a3558', 1);
    for (let lamp = 0; lamp < 8; lamp++)
      brush.disc(wide * side - 5.2 + (lamp % 4) * 3.5, 5.2 + Math.floor(lamp / 4) * 3.6, 1.2, '#fffbe0');
    brush.glow(wide * side, 7, 30, '#fff6d0', 0.7);
  }
  brush.slab(0, 52, wide, 4.4, '#f2f5fb');
  // The step of 22 must equal the divisor used for the colour, because only then is the colour
  // index a whole number.
  for (let board = 0; board < wide; board += 22)
    brush.slab(board + 1, 52.7, 20, 3, ['#e0457b', '#2a9d8f', '#f4a259', '#5b6ee1'][(board / 22) % 4]!, 0.4);

  for (let stripe = 0; stripe < 12; stripe++) {
    // The power of 1.7 squeezes the distant stripes together: the first is about 0.7 high, the
    // last 6.3. Each is drawn 0.2 too tall so that no seam shows.
    const top = 56 + 46 * (stripe / 12) ** 1.7;
    const bottom = 56 + 46 * ((stripe + 1) / 12) ** 1.7;
    brush.slab(0, top, wide, bottom - top + 0.2, stripe % 2 ? '#3fae5f' : '#379a54');
  }
  const white = clear('#ffffff', 0.85);
  brush.line(`M${middle - 42} 60H${middle + 42}L${middle + 66} 82H${middle - 66}Z`, 0.7, white);
  brush.line(`M${middle - 18} 82Q${middle} 92 ${middle + 18} 82`, 0.7, white);

  const goal = 25;
  // The strings draw in to 0.86 of their offset on the way down, giving the net some depth. The
  // posts come afterwards and cover its ends.
  for (let column = -goal; column <= goal; column += 3.2)
    brush.line(`M${middle + column} 35L${middle + column * 0.86} 56`, 0.22, clear('#ffffff', 0.65));
  for (let row = 35; row < 60; row += 3)
    brush.line(`M${middle - goal} ${row}H${middle + goal}`, 0.22, clear('#ffffff', 0.65));
  brush.line(`M${middle - goal} 61V34H${middle + goal}V61`, 1.5, '#ffffff');

  // One value sets both the shift and the lean, so the keeper tilts in the direction of the dive:
  // 10 units sideways go with 0.3 radians.
  const dive = swing(phase) * 10;
  brush.at({ x: middle + dive, y: 56, turn: dive * 0.03 }, () => {
    brush.line('M-3 4L-5 -3L0 -9M3 4L4 -3L0 -9', 2.6, '#26335c');
    brush.line('M0 -9L-6 -15M0 -9L6 -16', 2.4, '#ffd166');
    brush.slab(-3, -13, 6, 8.4, '#ffd166', 2);
    brush.disc(0, -16, 2.9, '#c98a60');
    brush.path('M-3 -16.4C-3 -20.4 3 -20.4 3 -16.4C1 -17.6 -1 -17.6 -3 -16.4Z', '#2a1a2b');
  });

  // Place and size share this value, so the ball shrinks as it rises towards the goal. At 0 it is
  // at y 74 with size 9.4, at 1 at y 60 with size 6.8.
  const flight = 0.5 + 0.5 * swing(phase, 2);
  const [x, y, size] = [middle + 21 - flight * 6, 74 - flight * 14, 9.4 - flight * 2.6];
  brush.oval(x + 1, 92, size * 0.9, 1.5, clear('#0b2a17', 0.45));
  brush.line(`M${x + 4} ${y + 4}L${x + 19} ${y + 25}`, size * 0.8, clear('#ffffff', 0.12));
  // The ball is drawn with radius 10 and scaled down. It makes two full turns per `phase`, so the
  // end of the loop matches its start.
  brush.at({ x, y, size: size / 10, turn: phase * Math.PI * 4 }, () => {
    brush.disc(0, 0, 10, brush.blend([-7, -7], [7, 7], ['#ffffff', '#c5cbe0']));
    // The outer patches sit 8.6 from the centre and reach 3.5 further, so they would stick out of
    // the ball without this clip.
    brush.within(ring(0, 0, 10), () => {
      for (let patch = 0; patch < 6; patch++) {
        const turn = (patch / 5) * Math.PI * 2;
        // Patches 0 to 4 form a ring and number 5 takes the centre. Coming last, it covers the
        // inner ends of the seams.
        const [px, py] = patch === 5 ? [0, 0] : [Math.cos(turn) * 8.6, Math.sin(turn) * 8.6];
        brush.at({ x: px, y: py, turn }, () =>
          brush.shape(
            [0, 1, 2, 3, 4].flatMap((corner) => [Math.sin(corner * 1.2566) * 3.5, -Math.cos(corner * 1.2566) * 3.5]),
            '#26264a',
          ),
        );
        if (patch < 5) brush.line(`M0 0L${px} ${py}`, 0.5, '#8e94b0');
      }
    });
    brush.oval(-4, -5, 2.6, 1.6, clear('#ffffff', 0.9), -0.6);
  });
};
