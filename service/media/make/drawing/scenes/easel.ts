/*
 * Paints a studio wall and floor, then an easel whose canvas holds one of several small pictures,
 * and finally the moving paintbrush and the foreground. The `motifs` work in their own paper
 * coordinates and know nothing of the room; the scene shifts, scales and clips them into place.
 * They draw from the same `random` as the frames on the wall, after those have taken their values,
 * so changing the number of draws for the frames also changes the canvas. With a `host` the easel
 * moves right and the character stands beside it, otherwise a plant fills that side.
 */
import type { Brush } from '../Brush';
import { swing } from '../Brush';
import { drawCharacter } from '../characters';
import { clear, darker, lighter } from '../colour';
import type { Random } from '../random';
import { plant } from '../props';
import type { DrawScene, Stage } from '../scene';

/**
 * Used for the wall frames, the canvas and the glow that fades out the painting. The fade blends
 * in because it has the same colour as the canvas.
 */
const paper = '#fdf6ea';

/**
 * A motif may paint past the edges of its paper, since the caller clips it. It should take its
 * chance values from the `random` it is given.
 */
type Motif = (stage: Stage, random: Random) => void;

/**
 * Two see-through ovals, the second smaller and slightly lower right, build up a denser middle
 * with a paler rim, like watercolour.
 */
const wash = (brush: Brush, x: number, y: number, across: number, up: number, colour: string) => {
  brush.oval(x, y, across, up, clear(colour, 0.35));
  brush.oval(x + across * 0.1, y + up * 0.1, across * 0.8, up * 0.75, clear(colour, 0.4));
};

/** What is being painted, on paper of 58 × 62. */
const motifs: Motif[] = [
  // Flowers
  ({ brush }, random) => {
    brush.slab(0, 0, 58, 62, brush.down(0, 62, '#fff3df', '#f6ddd0'));
    brush.path('M21 42H37L34 58H24Z', '#5f6caf');
    // Stems start at y 43, just inside the vase, whose rim is at 42. Each flower is finished
    // before the next one, so later blooms overlap earlier ones.
    for (let stem = 0; stem < 11; stem++) {
      const [x, y] = [29 + random.between(-19, 19), random.between(9, 32)];
      // The control point lies 30% of the way out and 12 below the bloom, so a stem rises steeply
      // first and leans outwards near the top. For a bloom at x 49 it would sit at x 35.
      brush.line(`M29 43Q${29 + (x - 29) * 0.3} ${y + 12} ${x} ${y}`, 0.7, '#5d8f5a');
      const colour = random.one(['#e8574e', '#f2a541', '#d46a9f', '#7d6bd0']);
      for (let petal = 0; petal < 6; petal++)
        brush.disc(x + Math.cos(petal * 1.05) * 2.7, y + Math.sin(petal * 1.05) * 2.7, 2.2, clear(colour, 0.8));
      brush.disc(x, y, 1.5, '#ffe08a');
    }
  },
  // Rainy alley
  ({ brush }, random) => {
    brush.slab(0, 0, 58, 62, brush.down(0, 62, '#b9cfe0', '#efe2cf'));
    // The two tall outer houses come first and the narrower ones partly cover them. All are 62
    // high and run off the paper, where the clip cuts them.
    for (const [x, top, width, colour] of [
      [0, 8, 17, '#7d8fb3'],
      [41, 2, 17, '#6d7aa6'],
      [14, 18, 9, '#a8b4c9'],
      [36, 16, 8, '#9dabc6'],
    ] as const) {
      brush.slab(x, top, width, 62, clear(colour, 0.85));
      // Windows sit every 7 units and stop before y 46. A house starting at 8 gets five, at 12,
      // 19, 26, 33 and 40.
      for (let row = top + 4; row < 46; row += 7) brush.slab(x + width / 2 - 1.6, row, 3.2, 3.6, clear('#ffd98a', 0.9));
    }
    brush.shape([22, 62, 27, 36, 32, 36, 42, 62], clear('#56678f', 0.7));
    brush.path('M22 40C22 31 36 31 36 40Z', '#e8574e');
    brush.line('M29 34V50', 0.8, '#3c3354');
    brush.path('M26 41H32L33 52H25Z', '#3c3354');
    // A drop starts no lower than 56 and falls 5, so it ends within the 62 units of paper.
    for (let drop = 0; drop < 26; drop++)
      brush.line(`M${random() * 58} ${random() * 56}l-1 5`, 0.3, clear('#ffffff', 0.7));
  },
  // Winter sea
  ({ brush }, random) => {
    brush.slab(0, 0, 58, 62, brush.down(0, 40, '#f7c7a8', '#f3e3dd', '#b7d3e3'));
    brush.disc(40, 19, 6, '#ff9a76');
    // The sea starts at 34 although the sky gradient runs on to 40, so it has to be painted after
    // the sky to set the horizon.
    brush.slab(0, 34, 58, 28, brush.down(34, 62, '#5f93b5', '#27527c'));
    for (let wave = 0; wave < 9; wave++) {
      const y = 36 + wave * 3;
      // Each `t` continues the curve with a mirrored control point, which makes crest and trough
      // alternate over three lengths of 12.
      brush.line(`M${random() * 12} ${y}q6 -2.4 12 0t12 0t12 0`, 0.8, clear('#ffffff', 0.65));
    }
    brush.path('M10 40H26L23 45H13Z', '#9a4a3f');
    brush.path('M17 38V20L28 37Z', '#fffdf6');
    brush.path('M16 38V23L8 37Z', '#f6d9c4');
  },
  // Harbour
  ({ brush }, random) => {
    brush.slab(0, 0, 58, 62, brush.down(0, 62, '#7f8fb5', '#d9b9ae', '#54698f'));
    ['#d96c4f', '#f0d9a6', '#7fa58f', '#e9a36b', '#8c79a8'].forEach((colour, index) => {
      // Index modulo 3 lowers the houses by 0, 3, 6, 0 and 3. The roof below repeats the same term
      // and has to keep it to stay on its walls.
      brush.slab(index * 12 - 1, 16 + (index % 3) * 3, 11.6, 24, colour);
      brush.shape(
        [
          index * 12 - 2,
          17 + (index % 3) * 3,
          index * 12 + 5,
          9 + (index % 3) * 3,
          index * 12 + 12,
          17 + (index % 3) * 3,
        ],
        '#5a3b4d',
      );
      brush.slab(index * 12 + 3, 24, 3, 4, '#fff0b8');
      brush.slab(index * 12 + 2, 42, 7, 15, clear(colour, 0.45));
    });
    // Ripples are 8 wide and start at 50 at the latest, so they end at the paper's edge of 58.
    // They lie over the reflections painted just before.
    for (let ripple = 0; ripple < 16; ripple++)
      brush.slab(random() * 50, 42 + random() * 18, 8, 0.5, clear('#ffffff', 0.6));
  },
  // Cat
  ({ brush }, random) => {
    brush.slab(0, 0, 58, 62, '#e6eef0');
    wash(brush, 29, 34, 22, 20, '#8ecae6');
    brush.path('M14 58C12 38 18 34 20 26L19 13L26 20H33L40 13L39 26C42 34 46 40 44 58Z', '#3a3350');
    brush.disc(25, 27, 2, '#ffd166');
    brush.disc(34, 27, 2, '#ffd166');
    for (let paw = 0; paw < 7; paw++) {
      const [x, y] = [random() * 54, random() * 58];
      brush.disc(x, y, 1.5, '#f08a5d');
      // Three toes above the pad turn each spot into a paw print.
      for (const dx of [-1.7, 0, 1.7]) brush.disc(x + dx, y - 2.1, 0.7, '#f08a5d');
    }
  },
];

/** A studio with a picture in the making. */
export const easel: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take, host } = stage;
  // Walls and motifs both number five and are both chosen by `take`, so a given picture is always
  // seen with the same wall. Adding to just one of the lists would break up these pairs.
  const wall = ['#e8c9a8', '#7f94b8', '#e3a896', '#8fae9f', '#b5a2c8'][take % 5]!;
  brush.slab(0, 0, wide, 100, brush.blend([0, 0], [wide, 80], [lighter(wall, 0.35), wall, darker(wall, 0.2)]));
  // Screen blending can only lighten what is below, so the slanted beam brightens the wall without
  // greying it.
  brush.mixing('screen', () =>
    brush.shape([wide * 0.05, 0, wide * 0.45, 0, wide * 0.8, 84, wide * 0.3, 84], clear('#fff1cf', 0.3)),
  );
  brush.slab(0, 84, wide, 18, brush.down(84, 100, darker(wall, 0.45), darker(wall, 0.62)));
  for (let frame = 0; frame < 6; frame++) {
    // Frames start at 3% to 93% of the width in steps of 18% and alternate between two heights.
    // The easel is painted later and covers those behind it.
    const [x, y, size] = [wide * (0.03 + frame * 0.18), 8 + (frame % 2) * 7, random.between(10, 16)];
    brush.slab(x + 0.6, y + 1, size, size * 1.2, clear('#2a1633', 0.2));
    brush.slab(x, y, size, size * 1.2, paper, 0.5);
    brush.slab(
      x + 1.3,
      y + 1.3,
      size - 2.6,
      size * 1.2 - 2.6,
      brush.down(
        y,
        y + size,
        random.one(['#f2a541', '#8ecae6', '#f4a6a0']),
        random.one(['#5f6caf', '#57a28f', '#b85c7a']),
      ),
    );
  }

  // Everything on the easel, including the moving brush, is placed from this `x`, so the 20 units
  // that make room for a host shift it as one.
  const x = host ? middle + 20 : middle;
  brush.line(`M${x - 18} 100L${x - 6} 6M${x + 18} 100L${x + 6} 6M${x} 14L${x} 98`, 2.4, '#8a5a3c');
  brush.slab(x - 34.4, 10.6, 70, 72, clear('#2a1633', 0.28), 1);
  brush.slab(x - 35, 9, 70, 72, paper, 1);
  brush.at({ x: x - 30.4, y: 13 }, () => {
    // The uneven outline gives the painting a hand-made edge. The motif is enlarged by 1.05 to
    // 60.9 by 65.1, enough to reach beyond the outline so that no bare paper shows inside it.
    brush.within('M1 2Q16 -1 30 1.4T60 1L59 30L60.4 61Q40 63.4 24 61.6T0.6 62L1.6 30Z', () => {
      brush.at({ size: 1.05 }, () => motifs[take % motifs.length]!(stage, random));
      // Fades the lower right corner back into the paper colour, which makes the picture look
      // unfinished. It has to follow the motif.
      brush.glow(54, 60, 26, paper, 1);
    });
  });
  brush.slab(x - 38, 80.6, 76, 3.4, '#a06c48', 1);
  const dab = swing(phase, 4) * 3;
  // The origin lies at the metal collar, so the brush tilts about a point near its tip and the
  // long handle swings out.
  brush.at({ x: x + 21 + swing(phase) * 6, y: 58 + dab, turn: -0.55 }, () => {
    brush.slab(-0.9, 3, 1.8, 30, brush.blend([-1, 0], [1, 0], ['#d6a06b', '#8f5a37']), 0.9);
    brush.slab(-1.4, -1, 2.8, 5, '#c9ccd6', 0.4);
    brush.path('M-1.5 -1C-2 -5 -0.4 -7 0 -9C0.4 -7 2 -5 1.5 -1Z', '#d6455d');
  });

  // Both stand left of the middle, on the side the easel leaves free when there is a host.
  if (host) brush.at({ x: middle - 34, y: 62, size: 1.12 }, () => drawCharacter(brush, host, phase));
  else plant(brush, middle - 26, 97, 27, '#4f9a72', '#d9734e');
  brush.at({ x: wide - 12, y: 97 }, () => {
    brush.path('M-6 0L-7 -15H7L6 0Z', brush.blend([-7, 0], [7, 0], ['#8ecae6', '#3b6f99']));
    for (const [dx, tall, colour] of [
      [-4, 26, '#f2a541'],
      [-1, 30, '#d6455d'],
      [2, 24, '#5f6caf'],
      [5, 28, '#57a28f'],
    ] as const) {
      // Handles begin at 0.6 of their sideways offset and just below the jar's rim, so they fan
      // out: the one at -4 starts at -2.4.
      brush.line(`M${dx * 0.6} -14L${dx} ${-tall}`, 1.1, '#b9824f');
      brush.oval(dx, -tall - 2, 1.2, 2.6, colour);
    }
  });
};
