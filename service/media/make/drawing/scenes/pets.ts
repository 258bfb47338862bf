/*
 * Draws two or four animal heads peeping over the edge of a container, painted back to front so
 * that later layers hide parts of earlier ones. The parity of take picks either tiles, tub, foam
 * and bubbles, or dots and a woven basket. Heads come first, the container then covers their lower
 * part, and paws go over the rim last. Two separate loops place heads and paws, so both must use
 * the same spacing formula and pack index. The scene itself uses random values only for the tub
 * version, while phase drives the motion.
 */
import { ring, swing } from '../Brush';
import { drawCharacter, drawHead } from '../characters';
import type { Character } from '../characters';
import { clear, darker, lighter, mix } from '../colour';
import { plant } from '../props';
import type { DrawScene } from '../scene';

/**
 * The second colour of an entry is read again for the paws, so changing it here recolours them
 * too.
 */
const pack: readonly Character[] = [
  { face: 'dog', colours: ['#cdeac0', '#c08552', '#e56b6f'] },
  { face: 'cat', colours: ['#cdeac0', '#8d99ae', '#ffd166'] },
  { face: 'dog', colours: ['#cdeac0', '#f4f1ea', '#4f9da6'] },
  { face: 'cat', colours: ['#cdeac0', '#f08a3c', '#5f6caf'] },
];

/** Paws on the rim: a tub full of foam, or a basket. */
export const pets: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take, host } = stage;
  const wall = ['#a9dccb', '#ffd9b0', '#c3cdf2'][take % 3]!;
  // Wall colour follows take % 3 and the container follows take % 2, so the pairings repeat after
  // six takes.
  const bath = take % 2 === 1;
  brush.slab(0, 0, wide, 100, brush.down(0, 78, lighter(wall, 0.25), wall));
  if (bath) {
    // Tiles 11 units wide on a 12-unit grid leave a joint of one unit. One random value goes to
    // each tile, so the picture's width changes how many are used up before foam and bubbles.
    for (let x = 0; x < wide; x += 12)
      for (let y = 0; y < 78; y += 12)
        brush.slab(x + 0.5, y + 0.5, 11, 11, clear('#ffffff', random.between(0.08, 0.3)), 1);
  } else {
    for (let dot = 0; dot < 40; dot++) {
      // Ten dots to a row, with odd rows pushed 9 to the right. Dot 13 is row 1, column 3, so x =
      // 57 + 9 = 66 and y = 8 + 18 = 26.
      const [x, y] = [(dot % 10) * 19 + (Math.floor(dot / 10) % 2) * 9, 8 + Math.floor(dot / 10) * 18];
      brush.disc(x, y, 2, clear('#ffffff', 0.45));
      for (const toe of [-2.2, 0, 2.2]) brush.disc(x + toe, y - 3, 0.9, clear('#ffffff', 0.45));
    }
  }
  brush.slab(0, 78, wide, 24, brush.down(78, 100, mix(wall, '#9c6644', 0.55), mix(wall, '#6d4228', 0.75)));
  plant(brush, wide - 13, 92, wide > 100 ? 44 : 0.01, '#5f9a78', '#fffaf0');

  const many = wide > 100 ? (host ? 2 : 4) : 2;
  // With a host the container shifts right, leaving the left side for the figure drawn at middle -
  // 56.
  const x = host ? middle + 16 : middle;
  const half = Math.min(50, wide / 2 - 5);
  for (let index = 0; index < many; index++) {
    // Centres the row of animals on x. Four animals with half at 50 stand 20.625 apart, at offsets
    // of about -31, -10, 10 and 31.
    const place = x + (index - (many - 1) / 2) * ((half * 1.65) / many);
    const bob = swing(phase, 2, index * 0.3) * 1.2;
    brush.at(
      { x: place, y: 47 + (index % 2) * 3 + bob, size: host ? 0.84 : 0.8, turn: swing(phase, 1, index * 0.4) * 0.06 },
      () => {
        drawHead(brush, pack[(index + take) % pack.length]!, phase + index * 0.21);
        // The foam caps are drawn inside the head's callback, so they share its position, size and
        // tilt.
        if (bath)
          for (const [dx, dy, size] of [
            [-5, -20, 4.6],
            [1, -23, 5.6],
            [7, -20, 4.4],
          ] as const)
            brush.disc(dx, dy, size, dx > 3 ? '#e4f4fb' : '#ffffff');
      },
    );
  }
  const rim = 63;
  if (bath) {
    brush.path(
      `M${x - half} ${rim}H${x + half}C${x + half} 88 ${x + half - 8} 94 ${x + half - 16} 95H${x - half + 16}C${x - half + 8} 94 ${x - half} 88 ${x - half} ${rim}Z`,
      brush.down(rim, 95, '#ffffff', '#b9d3e0'),
    );
    for (const foot of [-1, 1]) brush.oval(x + foot * (half - 18), 96, 4, 3, '#e0b04a');
    brush.slab(x - half - 4, rim - 3, half * 2 + 8, 6, brush.down(rim - 3, rim + 3, '#ffffff', '#cfe2ec'), 3);
    for (let foam = 0; foam < 26; foam++) {
      // Dividing by 25, one less than the count, makes part run from 0 to exactly 1, so the foam
      // reaches both ends of the rim.
      const part = foam / 25;
      brush.disc(
        x - half + 4 + part * (half * 2 - 8),
        rim - 3 - random() * 5,
        random.between(3, 6),
        foam % 3 ? '#ffffff' : '#e4f4fb',
      );
    }
  } else {
    brush.path(
      `M${x - half} ${rim}H${x + half}L${x + half - 8} 95H${x - half + 8}Z`,
      brush.down(rim, 95, '#d9a066', '#a8683f'),
    );
    for (let row = 0; row < 5; row++)
      for (let weave = 0; weave < 14; weave++) {
        // Fourteen strips share the width left after a margin of 5 at each side. With half at 50 a
        // step is about 6.43, and odd rows shift by 0.4 of that to look woven.
        const step = (half * 2 - 10) / 14;
        brush.slab(
          x - half + 5 + weave * step + (row % 2) * step * 0.4,
          rim + 4 + row * 5.6,
          step * 0.7,
          3.6,
          clear(row % 2 ? '#f0c48a' : '#8f5534', 0.6),
          1.6,
        );
      }
    brush.slab(x - half - 3, rim - 4, half * 2 + 6, 8, brush.down(rim - 4, rim + 4, '#f7ead6', '#dcc3a4'), 4);
  }
  for (let index = 0; index < many; index++) {
    // Same formula as for the heads, but without bob: the paws stay put on the rim while the head
    // above them moves.
    const place = x + (index - (many - 1) / 2) * ((half * 1.65) / many);
    const fur = pack[(index + take) % pack.length]!.colours[1];
    for (const side of [-7, 7]) {
      brush.slab(place + side - 3.6, rim - 5, 7.2, 9, lighter(fur, 0.35), 3.6);
      for (const toe of [-1.2, 1.2]) brush.line(`M${place + side + toe} ${rim + 1}v2`, 0.5, darker(fur, 0.3));
    }
  }
  if (host) brush.at({ x: middle - 56, y: 66, size: 0.98 }, () => drawCharacter(brush, host, phase));
  for (let bubble = 0; bubble < (bath ? 22 : 0); bubble++) {
    // The remainder wraps a bubble back to the bottom. A random value of 0.8 at phase 0.5 gives
    // 0.3, so y is 66 - 21 = 45. The climb is smooth only if random repeats its sequence for every
    // frame, so an extra random call earlier would move the bubbles.
    const climb = (random() + phase) % 1;
    const [bx, by, size] = [random() * wide + swing(phase, 2, random()) * 2, 66 - climb * 70, random.between(1, 3.8)];
    brush.disc(bx, by, size, clear('#ffffff', 0.28));
    brush.line(ring(bx, by, size), 0.3, clear('#ffffff', 0.8));
    brush.disc(bx - size * 0.35, by - size * 0.4, size * 0.2, '#ffffff');
  }
};
