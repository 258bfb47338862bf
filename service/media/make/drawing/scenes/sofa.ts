/*
 * Builds an evening room in layers, with take choosing the wall, sofa and sky colours together.
 * The sofa is split on purpose: its back is painted before whoever sits there, its seat and arms
 * afterwards, so the sitter appears to sink in. A host gets the seat alone with a small capsule on
 * a bent stand, while without one two stock guests talk under speech bubbles. Width decides
 * whether the whole sofa fits or runs off the edges.
 */
import { drawCharacter } from '../characters';
import type { Character } from '../characters';
import { swing } from '../Brush';
import { darker, lighter, mix } from '../colour';
import { bulbs, mug, pane, plant, skyline, stars } from '../props';
import type { DrawScene } from '../scene';

const rooms = [
  { wall: '#5b3f7d', sofa: '#e8804f', night: ['#15193f', '#4a3a7c', '#d0708c'] },
  { wall: '#2f5a63', sofa: '#e3a13d', night: ['#0d2140', '#28507a', '#e79a7a'] },
  { wall: '#7a3145', sofa: '#3f7d86', night: ['#140d2e', '#3a1f57', '#a3446b'] },
];

/**
 * Used only when there is no host. The first entry sits left of the middle and the second right of
 * it.
 */
const guests: readonly Character[] = [
  { face: 'owl', colours: ['#5b3f7d', '#4f9da6', '#ffd166'], wears: ['glasses'] },
  {
    face: 'person',
    colours: ['#5b3f7d', '#f6c453', '#d6455d'],
    hair: ['curls', '#4a2336'],
    skin: '#c98a60',
    wears: ['earring'],
  },
];

/** A living room at night, made for talking. */
export const sofa: DrawScene = (stage) => {
  const { brush, wide, middle, phase, take, host } = stage;
  // The cloth colour is renamed because sofa is already the name of the scene itself.
  const { wall, sofa: cloth, night } = rooms[take % rooms.length]!;
  brush.slab(0, 0, wide, 100, brush.blend([0, 0], [wide, 100], [lighter(wall, 0.1), darker(wall, 0.35)]));
  pane(stage, middle - 33, 8, 66, 40, lighter(wall, 0.3), () => {
    brush.slab(middle - 33, 8, 66, 40, brush.down(8, 48, ...night));
    // Stars receive a shallow copy of the stage with wide set to 66, the width of the window, and
    // an origin moved to its corner. The original stage keeps its full width for later calls.
    brush.at({ x: middle - 33, y: 8 }, () => stars({ ...stage, wide: 66 }, 24, 22));
    brush.disc(middle + 19, 18, 4, '#fff1cf');
    skyline(stage, middle - 35, middle + 33, 50, 22, darker(night[1]!, 0.35), '#ffd98a');
  });
  bulbs(stage, -2, wide + 2, 3, 5, ['#ffd166', '#ff9f68', '#ffe9b8']);

  // The shade reaches 9 units to either side of the pole, so the limit of wide - 9 keeps it inside
  // the picture. At wide 100 with middle 50 the lamp stands at 91 rather than 112.
  const lamp = Math.min(wide - 9, middle + 62);
  brush.slab(lamp - 0.7, 30, 1.4, 66, '#2b1d3a');
  brush.glow(lamp, 32, 50, '#ffc56b', 0.6 + 0.03 * swing(phase, 3));
  brush.path(`M${lamp - 5} 20H${lamp + 5}L${lamp + 9} 34H${lamp - 9}Z`, brush.down(20, 34, '#ffe7b0', '#ffb95c'));
  plant(brush, Math.max(8, middle - 64), 96, 44, '#4f9a72', '#d98b5f');

  // In narrow pictures the sofa is 6 units wider than half the picture on both sides. With wide
  // 100, half is 56 and the armrests are centred 50 from the middle, on the picture's edges.
  const half = wide > 100 ? 54 : wide / 2 + 6;
  brush.slab(middle - half, 50, half * 2, 44, brush.down(50, 90, lighter(cloth, 0.12), darker(cloth, 0.25)), 9);
  brush.line(`M${middle} 54V80`, 0.6, darker(cloth, 0.35));
  if (host) brush.at({ x: middle, y: 58, size: 1.04 }, () => drawCharacter(brush, host, phase));
  else
    guests.forEach((guest, index) =>
      brush.at({ x: middle + (index ? 15 : -15), y: 64, size: 0.66 }, () =>
        drawCharacter(brush, guest, phase + index * 0.3),
      ),
    );
  // Painted after the sitters so that the seat front hides whatever reaches below y = 88.
  brush.slab(
    middle - half,
    88,
    half * 2,
    14,
    brush.down(88, 100, lighter(cloth, 0.2), darker(cloth, 0.2)),
    [5, 5, 0, 0],
  );
  for (const side of [-1, 1]) {
    const x = middle + side * (half - 6);
    brush.slab(x - 7, 62, 14, 40, brush.down(62, 100, lighter(cloth, 0.26), darker(cloth, 0.3)), [7, 7, 0, 0]);
    if (wide > 100)
      brush.at({ x: x - side * 16, y: 80, turn: side * 0.3 }, () =>
        brush.slab(-8, -8, 16, 16, mix(cloth, side > 0 ? '#ffe9b8' : '#3a2a66', 0.65), 3.4),
      );
  }
  if (host) {
    brush.line(`M${middle + 46} 100L${middle + 36} 74L${middle + 19} 78`, 1.6, '#1d1430');
    brush.at({ x: middle + 17, y: 78.6, turn: -0.25 }, () => {
      brush.slab(-4, -3.4, 10, 6.8, brush.down(-3, 4, '#5a5072', '#231a3a'), 3.4);
      brush.slab(-1, -3.4, 1.2, 6.8, '#ffd166');
    });
  } else {
    for (const [x, y, colour, mark] of [
      [middle - 15, 34, '#ffffff', '#e0457b'],
      [middle + 16, 29, '#ffd166', '#5b3f7d'],
    ] as const) {
      // The bubble spans 14 units to either side of x, from y - 7 to y + 6, and its tail ends at x
      // - 7, y + 11.
      brush.path(`M${x - 10} ${y - 7}h20q4 0 4 4v5q0 4 -4 4h-12l-5 5v-5h-3q-4 0 -4 -4v-5q0 -4 4 -4Z`, colour);
      // Dots take offsets of -1/3, 0 and 1/3, one for each position.
      for (const dot of [-5, 0, 5]) brush.disc(x + dot, y - 0.4 + swing(phase, 3, dot / 15) * 0.8, 1.5, mark);
    }
  }
  // Moves aside for a host, whose stand occupies the other side.
  mug(brush, middle - (host ? 40 : 0), 99, 12, '#ffe9d2', phase);
};
