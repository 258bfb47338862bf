/*
 * Paints a tabletop from back to front: planks, board, island, a ring of fields, playing pieces,
 * then dice. `meeple` and `die` draw around their own origin inside `brush.at`, so the scene only
 * hands them a place, a size and a colour or number. `wide` decides the layout: above 100 there is
 * room beside the board for dice, cards and spare pieces, otherwise two dice lie on the board
 * itself. `take` varies wood, field colours and starting places, while `phase` moves the first
 * piece and tilts the dice.
 */
import type { Brush } from '../Brush';
import { swing } from '../Brush';
import { clear, darker, lighter } from '../colour';
import type { DrawScene } from '../scene';

/**
 * Shared by the pieces, the board fields and the cards. The field colours count on four entries
 * plus one extra for their cycle of five, and the card loop reads indexes 0 to 3.
 */
const players = ['#e0453f', '#f2b544', '#3f7fc9', '#4fa866'] as const;

/**
 * The outline runs from y -12 at the head to 5 at the feet, so `y` is not the ground line: at size
 * 0.85 the feet stand 4.25 below it.
 */
function meeple(brush: Brush, x: number, y: number, size: number, colour: string) {
  brush.at({ x, y, size }, () => {
    const outline =
      'M0 -12C3 -12 4 -9 3 -7C8 -6 10 -4 9 -2.6L5 -2L7 5H1.6L0 2L-1.6 5H-7L-5 -2L-9 -2.6C-10 -4 -8 -6 -3 -7C-4 -9 -3 -12 0 -12Z';
    brush.oval(1, 5, 9, 1.9, clear('#1d0f1a', 0.35));
    // This darker copy, shifted right and down, must come before the coloured one, which leaves
    // just a thin edge of it showing as thickness.
    brush.at({ x: 1.1, y: 0.9 }, () => brush.path(outline, darker(colour, 0.4)));
    brush.path(outline, brush.blend([-7, -10], [7, 5], [lighter(colour, 0.25), colour]));
  });
}

/**
 * `pips` has to be a whole number from 1 to 6. Any other value finds no entry in `faces`, and the
 * loop over it would throw.
 */
function die(brush: Brush, x: number, y: number, size: number, pips: number, turn: number) {
  // Index 0 is the centre, 1 to 4 are the corners and 5 and 6 the middles of the left and right
  // sides. `faces` refers to these positions, so a 3 reads [0, 1, 2] and becomes a diagonal
  // through the centre.
  const places = [
    [0, 0],
    [-3, -3],
    [3, 3],
    [3, -3],
    [-3, 3],
    [-3, 0],
    [3, 0],
  ] as const;
  const faces: Record<number, readonly number[]> = {
    1: [0],
    2: [1, 2],
    3: [0, 1, 2],
    4: [1, 2, 3, 4],
    5: [0, 1, 2, 3, 4],
    6: [1, 2, 3, 4, 5, 6],
  };
  brush.at({ x, y, size, turn }, () => {
    brush.slab(-5.4, -4.6, 13, 13, clear('#1d0f1a', 0.32), 2.6);
    brush.slab(-6.4, -5.4, 13, 13, '#cbb9a6', 2.4);
    // The top face ends at y 6.2 and the body beneath it at 7.6, which leaves a strip of 1.4 as
    // the visible side. The face is centred on y -0.2, hence the same shift for the pips below.
    brush.slab(-6.4, -6.6, 12.8, 12.8, brush.blend([-6, -6], [6, 6], ['#ffffff', '#f1e6d6']), 2.4);
    for (const face of faces[pips]!)
      brush.disc(places[face]![0], places[face]![1] - 0.2, 1.25, pips === 1 ? '#e0453f' : '#2b1d3a');
  });
}

/** A game night from above: a path round an island, pieces and dice. */
export const dice: DrawScene = ({ brush, wide, middle, phase, random, take }) => {
  const wood = ['#8a5a3c', '#6d4a4a', '#a8704a'][take % 3]!;
  brush.slab(0, 0, wide, 100, wood);
  for (let plank = 0; plank < 7; plank++) {
    // Planks are 14.4 high at steps of 15, so 0.6 of the base wood stays visible as a joint. The
    // seventh ends at 104.4, past the lower edge.
    brush.slab(0, plank * 15, wide, 14.4, plank % 2 ? darker(wood, 0.08) : lighter(wood, 0.05));
    for (let grain = 0; grain < 4; grain++)
      brush.line(
        `M${random() * wide} ${plank * 15 + random.between(3, 12)}q9 ${random.between(-1, 1)} 24 0`,
        0.3,
        clear(darker(wood, 0.4), 0.35),
      );
  }
  brush.glow(middle, 40, 90, '#ffdf9e', 0.5);
  // Half the board's width, capped at 50 and otherwise leaving a margin of 4: a width of 100 gives
  // 46. Everything on the board is scaled from `half` and `tall`.
  const half = Math.min(50, wide / 2 - 4);
  const tall = wide > 100 ? 38 : 42;
  brush.slab(middle - half + 1.4, 50 - tall + 2.4, half * 2, tall * 2, clear('#1d0f1a', 0.4), 4);
  brush.slab(middle - half, 50 - tall, half * 2, tall * 2, '#f2e3c6', 4);
  brush.slab(
    middle - half + 2.4,
    50 - tall + 2.4,
    half * 2 - 4.8,
    tall * 2 - 4.8,
    brush.down(12, 88, '#7cc7d9', '#4a9fbe'),
    3,
  );
  const isle = `M${middle - half * 0.5} 50C${middle - half * 0.55} ${50 - tall * 0.7} ${middle + half * 0.2} ${50 - tall * 0.7} ${middle + half * 0.45} ${50 - tall * 0.35}C${middle + half * 0.66} 50 ${middle + half * 0.5} ${50 + tall * 0.5} ${middle + half * 0.1} ${50 + tall * 0.52}C${middle - half * 0.3} ${50 + tall * 0.66} ${middle - half * 0.5} ${50 + tall * 0.3} ${middle - half * 0.5} 50Z`;
  // The stroke is centred on the coast, so the green fill that follows hides its inner half and
  // leaves a beach 1.7 wide.
  brush.line(isle, 3.4, '#ffe6ad');
  brush.path(isle, '#8fce7a');
  for (const [dx, dy, size] of [
    [-8, -6, 1.15],
    [7, 2, 0.9],
    [0, 10, 0.7],
  ] as const) {
    brush.at({ x: middle + dx, y: 50 + dy, size }, () => {
      brush.shape([-8, 4, 0, -9, 8, 4], '#8d7fa3');
      brush.shape([0, -9, 8, 4, 1, 4], '#6a5c84');
      brush.shape([-2.4, -5, 0, -9, 2.4, -5, 0, -6], '#ffffff');
    });
  }
  const count = wide > 100 ? 22 : 20;
  for (let field = 0; field < count; field++) {
    const turn = (field / count) * Math.PI * 2;
    // Fields are spaced by equal angles on an ellipse at 0.79 of the board's half sizes. The
    // pieces below use the same formula and must change with it.
    const [x, y] = [middle + Math.cos(turn) * half * 0.79, 50 + Math.sin(turn) * tall * 0.79];
    brush.disc(x + 0.4, y + 0.7, 4, clear('#1d3a4a', 0.35));
    brush.disc(x, y, 3.9, '#fffaf0');
    brush.disc(x, y, 2.9, [...players, '#c9a7e0'][(field + take) % 5]!);
    if (field % 5 === 0)
      brush.path(
        `M${x} ${y - 2}l0.6 1.3l1.4 0.1l-1.1 0.9l0.4 1.4l-1.3 -0.8l-1.3 0.8l0.4 -1.4l-1.1 -0.9l1.4 -0.1Z`,
        '#ffffff',
      );
  }
  players.forEach((colour, index) => {
    const step = index === 0 ? phase * 3 : 0;
    // The first piece advances by whole fields, while its hop returns to zero at each whole step,
    // so the field changes when the piece is down. At phase 0.5 the step is 1.5: one field further
    // on and 3 units in the air.
    const turn = ((index * 4 + 2 + take + Math.floor(step)) / count) * Math.PI * 2;
    const hop = index === 0 ? Math.abs(Math.sin(step * Math.PI)) * 3 : 0;
    meeple(brush, middle + Math.cos(turn) * half * 0.79, 48 + Math.sin(turn) * tall * 0.79 - hop, 0.85, colour);
  });
  const roll = swing(phase) * 0.12;
  if (wide > 100) {
    die(brush, middle + 64, 62, 1.15, (take % 6) + 1, 0.3 + roll);
    // An offset of 3 within six faces means the two dice never match: take 0 shows 1 and 4, take 4
    // shows 5 and 2.
    die(brush, middle + 76, 78, 1.15, ((take + 3) % 6) + 1, -0.2 - roll);
    for (let card = 0; card < 4; card++) {
      brush.at({ x: middle + 68, y: 26, turn: -0.35 + card * 0.2 }, () => {
        brush.slab(-8, -11, 17, 24, clear('#1d0f1a', 0.3), 1.6);
        brush.slab(-8.6, -12, 17, 24, '#fffaf0', 1.6);
        brush.slab(-7, -10.4, 13.8, 20.8, players[card]!, 1);
        brush.disc(0, 0, 3.6, '#fffaf0');
      });
    }
    // Index modulo 2 gives the column and index halved gives the row, so the four spare pieces
    // stand two by two.
    players.forEach((colour, index) =>
      meeple(brush, middle - 70 + (index % 2) * 13, 22 + Math.floor(index / 2) * 17, 0.9, colour),
    );
  } else {
    die(brush, middle + 19, 84, 0.95, 5, 0.3 + roll);
    die(brush, middle + 5, 88, 0.95, 2, -0.3 - roll);
  }
};
