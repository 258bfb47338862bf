/*
 * Paints a character around the middle of its head, with y growing downwards: shoulders first,
 * then the head over them. The head's painter is looked up by face and is told the coat colour and
 * whether the eyes are shut; worn things then go over it in their listed order. For a person, hair
 * comes in two layers with the face between them. What lies in front is decided by the order of
 * calls alone, so moving a call changes what is hidden. Nothing is kept here from one call to the
 * next.
 */
import type { Brush } from './Brush';
import { pebble, swing } from './Brush';
import type { Colours } from './colour';
import { clear, darker, lighter, lightness, mix } from './colour';

/**
 * A new face needs a painter in heads, which the type checker demands, and a colour in coatOf,
 * which it does not.
 */
export type Face = 'person' | 'cat' | 'dog' | 'fox' | 'owl' | 'leaf' | 'moon' | 'wave' | 'robot' | 'bear';

/**
 * Most of these are painted by wearing. The scarf belongs to the shoulders, and the headphones are
 * split into a band behind the head and cups in front.
 */
type Wear =
  | 'glasses'
  | 'shades'
  | 'headphones'
  | 'cap'
  | 'beanie'
  | 'bandana'
  | 'flower'
  | 'scarf'
  | 'headband'
  | 'beard'
  | 'bow'
  | 'earring';

/**
 * A style may have a back layer, a front layer or both. 'none' has neither, which leaves the head
 * bald, though the hair colour still tints the eyebrows.
 */
type Hair = 'bun' | 'bob' | 'crop' | 'tail' | 'long' | 'curls' | 'none';

export type Character = {
  face: Face;
  /**
   * Read by position: ground, main, accent. Clothes and worn things take theirs from here.
   */
  colours: Colours;
  wears?: readonly Wear[];
  /**
   * Style and colour together. Only a person's head and the beard read it, so it changes nothing
   * on an animal without a beard.
   */
  hair?: readonly [Hair, string];
  /**
   * Here it counts for the face 'person' alone, on head and neck; the other faces have coats of
   * their own.
   */
  skin?: string;
};

const INK = '#2b1d3a';

/** A head with shoulders. The head's middle is at 0, 0 and about 40 wide; the shoulders end at 50. */
export function drawCharacter(brush: Brush, character: Character, phase = 0) {
  // The shoulders stay outside the moving frame below, so the head sways over a body at rest. They
  // come first because the chin has to cover the top of the neck.
  drawShoulders(brush, character);
  brush.at({ y: swing(phase, 2) * 0.7 }, () => drawHead(brush, character, phase));
}

/** The head alone. It blinks twice in a loop. */
export function drawHead(brush: Brush, character: Character, phase = 0) {
  const { face, colours, wears = [] } = character;
  // The band runs behind the head, so it is painted before it. Its ends at x -22 and 22 are
  // covered later by the cups.
  if (wears.includes('headphones')) brush.line('M-22 -1C-24 -31 24 -31 22 -1', 3.4, INK);
  // The eyes are shut within 0.009 of phase 0.25 and 0.75: at 0.25 the doubled phase is 0.5 and
  // the distance 0. At phase 0 the distance is 0.5, so a still picture has open eyes.
  heads[face](brush, character, coatOf(character), Math.abs(((phase * 2) % 1) - 0.5) < 0.018);
  // The scarf has no painter in this table and is skipped here, as drawShoulders has already
  // painted it.
  for (const wear of wears) wearing[wear]?.(brush, colours, character);
}

/** The colour of fur, skin or shell. */
function coatOf({ face, colours, skin }: Character): string {
  // Covers just the five animals; the other five faces are answered by the conditions below.
  const natural: Partial<Record<Face, string>> = {
    fox: '#f08a3c',
    bear: '#a9714b',
    dog: '#d9a066',
    owl: '#8a6a58',
    cat: '#f0b46a',
  };
  if (face === 'person') return skin ?? '#f2c29b';
  if (face === 'moon') return '#ffe08a';
  if (face === 'leaf') return '#8fd16f';
  if (face === 'wave') return '#58b9ee';
  // A little more than half steel blue, so that the main colour shows but the shell still looks
  // like metal.
  if (face === 'robot') return mix(colours[1], '#c9d6e8', 0.55);
  // The assertion holds as long as the table and the conditions above cover the whole of Face. A
  // face in neither would hand undefined to the colour functions, which fail on it.
  return natural[face]!;
}

function drawShoulders(brush: Brush, { face, colours, skin, wears = [] }: Character) {
  const [ground, main, accent] = colours;
  // The clothes must stand out from the ground. With main #808080 on ground #707070 the lightness
  // differs by about 0.06, less than 0.15, so the accent is worn instead.
  const cloth = Math.abs(lightness(main) - lightness(ground)) > 0.15 ? main : accent;
  const outline = 'M-34 52C-34 33 -23 26 -11 24L11 24C23 26 34 33 34 52Z';
  brush.path(outline, cloth);
  // The shade reaches beyond the shoulder line, to y 56, and is cut to the outline here.
  brush.within(outline, () => {
    brush.path('M12 20C30 26 38 38 36 56L14 56C20 44 18 32 12 20Z', clear(darker(cloth, 0.6), 0.35));
    // The other one of the two colours, so that collar and cords do not take the same choice as
    // the cloth.
    const trim = cloth === accent ? main : accent;
    brush.line('M-15 22C-12 36 12 36 15 22', 4, trim);
    brush.line('M-5 34L-6 42M5 34L6 42', 1.3, lighter(trim, 0.3));
  });
  // The neck repeats coatOf's default skin; change both together, or head and neck part in colour.
  // It is darkened because it lies in the shadow of the chin.
  if (face === 'person') {
    const neck = skin ?? '#f2c29b';
    brush.path('M-7 12L7 12L8 26C4 31 -4 31 -8 26Z', darker(neck, 0.18));
  }
  // Comes after the neck, which it wraps, and before the head, which may dip over its upper edge.
  if (wears.includes('scarf')) {
    brush.path('M-19 20C-10 29 10 29 19 20L21 28C10 38 -10 38 -21 28Z', accent);
    brush.path('M8 30L17 27L21 46L11 48Z', darker(accent, 0.15));
  }
}

/**
 * The first number is the distance of one eye from the middle, so 9 puts the eyes 18 apart. Size
 * is half the width of an open eye.
 */
function eyes(brush: Brush, apart: number, y: number, size: number, shut: boolean, ink = INK) {
  for (const side of [-1, 1]) {
    if (shut) {
      // The control point lies below both ends, so a shut eye sags in the middle.
      brush.line(`M${side * apart - size} ${y}Q${side * apart} ${y + size} ${side * apart + size} ${y}`, 1.1, ink);
      continue;
    }
    brush.oval(side * apart, y, size, size * 1.3, ink);
    // The glint is moved to the left in both eyes, not mirrored, which fits light from the upper
    // left.
    brush.disc(side * apart - size * 0.3, y - size * 0.5, size * 0.38, '#ffffff');
  }
}

/**
 * The colour must come as six hex digits, since clear adds the opacity to it. At 0.38 the coat
 * shows through the cheeks.
 */
const blush = (brush: Brush, apart: number, y: number, colour = '#ff6b6b') =>
  [-1, 1].forEach((side) => brush.oval(side * apart, y, 3.4, 2.2, clear(colour, 0.38)));

/** The same head with its right side in shade. */
function modelled(brush: Brush, outline: string, colour: string, inside?: () => void) {
  // The full shape goes down first; what follows is clipped to it, so markings may be drawn
  // roughly past the edge.
  brush.path(outline, colour);
  brush.within(outline, () => {
    // Markings come before the shade and the gleam, so that both fall across them and the head
    // looks round.
    inside?.();
    brush.path('M8 -40C20 -20 20 10 4 34L40 34L40 -40Z', clear(darker(colour, 0.7), 0.16));
    brush.oval(-12, -16, 12, 7, clear('#ffffff', 0.16), -0.6);
  });
}

/**
 * The outline describes the left ear, and the flipped pass makes the right one, a touch darker
 * because it is on the shaded side. Whether ears lie behind or before the head depends on when the
 * caller paints them.
 */
const ear = (brush: Brush, outline: string, inner: string, colour: string, lining: string) =>
  [false, true].forEach((flip) =>
    brush.at({ flip }, () => {
      brush.path(outline, flip ? darker(colour, 0.12) : colour);
      brush.path(inner, lining);
    }),
  );

/**
 * Coat and blink are settled by drawHead, so a painter needs no knowledge of the phase.
 */
type HeadShape = (brush: Brush, character: Character, coat: string, shut: boolean) => void;

/**
 * The painters share one frame, so that worn things made for a person's head also sit on the
 * animals. A head of very different width would lose its cups and glasses.
 */
const heads: Record<Face, HeadShape> = {
  // The default applies only where hair is absent as a whole. The beard has the same brown as its
  // own default, so the two match.
  person(brush, { hair = ['crop', '#4a2c3a'] }, coat, shut) {
    const [style, colour] = hair;
    // The back layer has to be first: ears and face then cover its middle and leave the hair
    // around them.
    hairBehind[style]?.(brush, colour);
    // The ears are centred on the edge of the face, x 17.5, and the face then covers their inner
    // halves.
    [-1, 1].forEach((side) => brush.oval(side * 17.5, 2, 3.4, 4.6, darker(coat, 0.08)));
    modelled(brush, 'M-17.5 -4C-17.5 -20 17.5 -20 17.5 -4C17.5 12 11 21 0 21C-11 21 -17.5 12 -17.5 -4Z', coat);
    blush(brush, 11, 8);
    eyes(brush, 7.2, 2, 2.1, shut);
    brush.line('M-10 -4Q-7 -5.8 -4.2 -4.4M4.2 -4.4Q7 -5.8 10 -4', 1.2, darker(colour, 0.25));
    brush.line('M-0.6 5.5Q0.9 6.6 -0.6 7.4', 1, darker(coat, 0.32));
    brush.path('M-5 11.2Q0 12.6 5 11.2Q3.6 16 0 16Q-3.6 16 -5 11.2Z', '#8c2f45');
    brush.path('M-3.8 11.6Q0 12.6 3.8 11.6L3.2 12.9Q0 13.6 -3.2 12.9Z', '#ffffff');
    // The fringe is last, so it may fall over forehead and brows.
    hairInFront[style]?.(brush, colour);
  },
  cat(brush, { colours }, coat, shut) {
    // A quarter of the main colour in the coat tells two cats apart and still leaves them looking
    // like cats.
    const fur = mix(coat, colours[1], 0.25);
    // Painted before the head, which hides the lower ends of the ears.
    ear(brush, 'M-21 -2L-20 -25C-20 -27 -18 -27 -16 -26L-3 -16Z', 'M-17.5 -8L-17 -20L-8 -14Z', fur, '#ff9fa8');
    modelled(brush, pebble(0, 1, 22, 18), fur, () => {
      brush.path('M-3 -20L-1.6 -8L0 -20ZM2 -20L3.4 -9L5 -20ZM-8 -20L-6.4 -10L-5 -20Z', darker(fur, 0.35));
      // The side stripes begin at x 24, outside the head, so that the clip ends them exactly at
      // its edge.
      brush.path('M-24 0L-14 2L-24 4ZM-24 6L-15 7L-24 10ZM24 0L14 2L24 4ZM24 6L15 7L24 10Z', darker(fur, 0.3));
      brush.oval(0, 12, 10, 7.5, lighter(fur, 0.72));
    });
    blush(brush, 14, 7);
    eyes(brush, 9, 1, 2.9, shut);
    brush.path('M-2 6.4L2 6.4L0 8.6Z', '#e5566d');
    brush.line('M0 8.8Q-0.4 12 -4 11.4M0 8.8Q0.4 12 4 11.4', 1.1, INK);
    brush.line('M-13 9L-23 7.6M-13 11L-22 12.4M13 9L23 7.6M13 11L22 12.4', 0.6, clear(INK, 0.5));
  },
  dog(brush, { colours }, coat, shut) {
    const fur = mix(coat, colours[1], 0.2);
    // Blaze, muzzle and eye patch are markings within the head, and the eyes come later, so the
    // patch at x 8.6 lies under the right eye.
    modelled(brush, pebble(0, 1, 20, 19), fur, () => {
      brush.path('M-4 -20C-4 -6 -2 4 -6 12L6 12C2 4 4 -6 4 -20Z', lighter(fur, 0.7));
      brush.oval(0, 12, 11, 9, lighter(fur, 0.7));
      brush.oval(8.6, 0, 7, 8, darker(fur, 0.22));
    });
    // These ears hang down over the head, so they follow it, unlike those of the cat. The inner
    // outline is a single point and shows no lining.
    ear(
      brush,
      'M-13 -17C-26 -20 -30 -2 -25 9C-22 14 -17 10 -17 2C-17 -5 -16 -10 -13 -17Z',
      'M0 0Z',
      darker(fur, 0.3),
      fur,
    );
    eyes(brush, 8.4, 0, 2.7, shut);
    brush.path('M-4 6C-4 4 4 4 4 6C4 8.6 1.4 10 0 10C-1.4 10 -4 8.6 -4 6Z', INK);
    brush.oval(-1.4, 5.8, 1.1, 0.6, clear('#ffffff', 0.7));
    brush.path('M-2.8 13.4L2.8 13.4L2.8 17C2.8 20.6 -2.8 20.6 -2.8 17Z', '#ff7d8d');
    brush.line('M0 10L0 12.4Q-1 14.6 -5.4 13M0 12.4Q1 14.6 5.4 13', 1.1, INK);
  },
  // The character's colours are not used: two foxes differ just in their clothes and the things
  // they wear.
  fox(brush, _character, coat, shut) {
    ear(brush, 'M-21 0L-22 -27C-22 -29 -20 -29 -18 -27L-4 -15Z', 'M-18.6 -9L-19 -22L-9 -13Z', coat, '#5c2b2e');
    const head = 'M-24 3C-20 -20 20 -20 24 3C18 9 10 20 0 21C-10 20 -18 9 -24 3Z';
    modelled(brush, head, coat, () => {
      // The white cheeks run out to x 30 and y 24 and get the shape of the jaw from the clip.
      brush.path('M-26 2C-14 -2 -5 4 -2 12L0 24L-30 24ZM26 2C14 -2 5 4 2 12L0 24L30 24Z', '#fff4e6');
    });
    eyes(brush, 9, 2, 2.5, shut);
    brush.oval(0, 17.6, 3.2, 2.4, INK);
    brush.oval(-1, 16.9, 0.9, 0.5, clear('#ffffff', 0.7));
    brush.line('M-13 -5Q-10 -7 -7 -5.4M13 -5Q10 -7 7 -5.4', 1.1, darker(coat, 0.45));
  },
  owl(brush, { colours }, coat, shut) {
    const plume = mix(coat, colours[1], 0.3);
    // The tufts come before the head, which hides their inner corners.
    brush.path('M-21 -6L-24 -25C-16 -24 -8 -20 -4 -16ZM21 -6L24 -25C16 -24 8 -20 4 -16Z', darker(plume, 0.2));
    modelled(brush, pebble(0, 2, 21.5, 20), plume, () => {
      brush.path(
        'M0 -14C-10 -22 -24 -12 -21 4C-19 14 -6 16 0 8C6 16 19 14 21 4C24 -12 10 -22 0 -14Z',
        lighter(plume, 0.72),
      );
      for (const [x, y] of [
        [-9, 17],
        [0, 15],
        [9, 17],
        [-4.5, 20],
        [4.5, 20],
      ] as const) {
        // A feather is a small bowl, 6 wide, hanging from its y.
        brush.path(`M${x - 3} ${y}Q${x} ${y + 5} ${x + 3} ${y}Z`, darker(plume, 0.25));
      }
    });
    // The owl does not use the shared eyes, as its lids must cover the whole yellow disc.
    for (const side of [-1, 1]) {
      brush.disc(side * 9.4, 0, 7.4, '#ffb52e');
      brush.disc(side * 9.4, 0, 6.2, '#ffd873');
      if (!shut) brush.disc(side * 9.4, 0, 4, INK);
      if (!shut) brush.disc(side * 9.4 - 1.4, -1.6, 1.3, '#ffffff');
      // The lid has the radius of the outer disc, 7.4; a smaller one would leave a yellow rim
      // during a blink.
      if (shut) brush.path(pebble(side * 9.4, 0, 7.4, 7.4), lighter(plume, 0.45));
    }
    brush.path('M-3.2 5C-2 3.6 2 3.6 3.2 5L0 12Z', '#f28a2e');
  },
  bear(brush, { colours }, coat, shut) {
    const fur = mix(coat, colours[1], 0.2);
    [-1, 1].forEach((side) => {
      // The right ear is darker by hand, because discs painted outside modelled do not get its
      // shade.
      brush.disc(side * 16, -14, 7.4, side > 0 ? darker(fur, 0.14) : fur);
      brush.disc(side * 16, -13.4, 4.2, lighter(fur, 0.4));
    });
    modelled(brush, pebble(0, 1, 22, 19.5), fur);
    // The muzzle lies over the shade rather than under it, so it stays evenly light, and nose and
    // mouth go on top.
    brush.path(pebble(0, 10, 9.6, 7.4), lighter(fur, 0.62));
    blush(brush, 15, 7);
    eyes(brush, 9.4, 0, 2.3, shut);
    brush.path('M-3.8 6.6C-3.8 4.8 3.8 4.8 3.8 6.6C3.8 9 1.4 10.2 0 10.2C-1.4 10.2 -3.8 9 -3.8 6.6Z', INK);
    brush.line('M0 10L0 12Q-1 14 -4 13M0 12Q1 14 4 13', 1.1, INK);
  },
  robot(brush, { colours }, coat, shut) {
    const [, main, accent] = colours;
    // Eyes, mouth and bulb glow on a nearly black screen, so the limit is 0.45 here: an accent of
    // #000000 is raised to #737373.
    const light = lightness(accent) > 0.45 ? accent : lighter(accent, 0.45);
    brush.line('M0 -18L0 -26', 2, darker(coat, 0.4));
    brush.glow(0, -27, 8, light, 0.7);
    brush.disc(0, -27, 2.8, light);
    // The side pieces reach under the head, which is painted next and hides their inner part.
    brush.slab(-26, -5, 8, 13, darker(coat, 0.35), 3);
    brush.slab(18, -5, 8, 13, darker(coat, 0.45), 3);
    // The strip is 60 wide, more than the head, and the clip fits it to the curve.
    modelled(brush, pebble(0, 1, 22, 19, 0.86), coat, () => brush.slab(-30, -19, 60, 5, clear(main, 0.55)));
    brush.slab(-17, -9, 34, 19, '#141329', 7);
    // A faint reflection on the upper part of the screen, with the screen's own radius of 7 at the
    // top and square below.
    brush.slab(-17, -9, 34, 6, clear('#ffffff', 0.07), [7, 7, 0, 0]);
    for (const side of [-1, 1]) {
      brush.glow(side * 7, -0.6, 8, light, 0.5);
      // A shut eye shrinks to a bar 1.2 high and keeps its glow, so the face does not go dark.
      if (shut) brush.slab(side * 7 - 3, -0.6, 6, 1.2, light, 0.6);
      else brush.slab(side * 7 - 2.4, -4, 4.8, 6.6, light, 2.4);
    }
    brush.line('M-3.4 5.4Q0 7.6 3.4 5.4', 1.3, light);
    brush.slab(-6, 13.4, 12, 2, darker(coat, 0.35), 1);
  },
  leaf(brush, _character, coat, shut) {
    // The stalk starts at y -16, inside the head whose top is at -18, so that no gap shows between
    // them.
    brush.line('M0 -16C0 -21 -1 -23 0 -26', 2, '#4d8c45');
    brush.path('M0 -24C-4 -34 -16 -34 -20 -29C-16 -21 -6 -19 0 -24Z', '#63b256');
    brush.path('M0 -24C3 -36 15 -38 20 -33C18 -23 7 -18 0 -24Z', '#7ccb62');
    brush.line('M-1 -25C-7 -28 -12 -29 -16 -29M1 -25C6 -30 11 -33 16 -33', 0.9, '#3f7f3c');
    modelled(brush, 'M0 -18C14 -18 23 -5 22 6C21 17 10 21 0 21C-10 21 -21 17 -22 6C-23 -5 -14 -18 0 -18Z', coat);
    blush(brush, 13, 8, '#ff7a59');
    eyes(brush, 8, 2, 2.6, shut);
    brush.line('M-3.6 8Q0 12 3.6 8', 1.4, INK);
    for (const [x, y] of [
      [-15, -4],
      [-12, -8],
      [14, -6],
      [17, 0],
    ] as const)
      brush.disc(x, y, 0.9, clear('#3f7f3c', 0.6));
  },
  moon(brush, _character, coat, shut) {
    // The halo must be under the head; painted later it would wash out the face.
    brush.glow(0, 0, 40, coat, 0.4);
    modelled(brush, pebble(0, 0, 21, 21, 0.56), coat, () => {
      for (const [x, y, size] of [
        [-13, -9, 3.6],
        [12, -13, 2.6],
        [15, 9, 3.2],
        [-9, 16, 2.2],
        [3, -17, 1.6],
      ] as const) {
        brush.disc(x, y, size, darker(coat, 0.12));
        // The second disc is smaller and moved down and right, which leaves a dark rim at the
        // upper left. For size 3.6 the rim is about 1.4 wide there and next to nothing opposite.
        brush.disc(x + 0.5, y + 0.5, size * 0.8, darker(coat, 0.07));
      }
    });
    blush(brush, 12, 7, '#ff7a6b');
    eyes(brush, 7.6, 1, 2.5, shut);
    brush.line('M-3.4 7Q0 11 3.4 7', 1.4, INK);
  },
  wave(brush, _character, coat, shut) {
    const drop =
      'M-3 -32C2 -28 2 -22 9 -18C19 -12 23 -3 22 5C21 16 10 21 0 21C-10 21 -22 16 -22 4C-22 -9 -8 -14 -3 -32Z';
    modelled(brush, drop, coat, () => {
      brush.path('M-26 11C-18 6 -12 14 -4 11C4 8 10 14 26 8L26 26L-26 26Z', darker(coat, 0.2));
      // The foam follows the same curve as the top edge of the water above; change both together.
      brush.line('M-24 11C-18 6 -12 14 -4 11C4 8 10 14 24 8', 1.4, '#e9faff');
    });
    blush(brush, 12, 6, '#ff6f91');
    eyes(brush, 7.6, 0, 2.5, shut);
    brush.line('M-3.2 5.6Q0 9 3.2 5.6', 1.4, INK);
  },
};

type DrawPart = (brush: Brush, colour: string) => void;

/**
 * Crop is missing because short hair has nothing to show behind the head.
 */
const hairBehind: Partial<Record<Hair, DrawPart>> = {
  bun: (brush, colour) => {
    brush.disc(2, -26, 8.4, colour);
    brush.disc(-0.6, -28, 4, lighter(colour, 0.12));
    brush.path('M-19 4C-22 -24 22 -24 19 4Z', darker(colour, 0.2));
  },
  bob: (brush, colour) => brush.path('M-21 17C-28 -30 28 -30 21 17C12 20 -12 20 -21 17Z', darker(colour, 0.25)),
  tail: (brush, colour) => {
    brush.path('M10 -20C30 -34 42 -10 33 14C31 22 24 22 25 13C27 0 22 -8 12 -10Z', colour);
    brush.path('M20 -22C34 -20 36 0 31 14C33 -2 30 -14 20 -22Z', lighter(colour, 0.15));
  },
  // Reaches down to y 36, over the shoulders, which are already painted by then.
  long: (brush, colour) => brush.path('M-21 36C-30 -32 30 -32 21 36C12 30 -12 30 -21 36Z', darker(colour, 0.25)),
  curls: (brush, colour) => {
    for (const [x, y, size] of [
      [-18, 6, 7],
      [-21, -4, 8],
      [-17, -14, 8],
      [-8, -20, 9],
      [3, -21, 9],
      [13, -17, 9],
      [20, -8, 8],
      [20, 3, 7],
    ] as const) {
      // Curls right of x 5 are darker, in keeping with the shaded side of the head.
      brush.disc(x, y, size, x > 5 ? darker(colour, 0.15) : colour);
    }
  },
};

/**
 * The lower edge of these shapes is the hairline. It should stay above the eyes, which are about y
 * 2, since this layer would cover them.
 */
const hairInFront: Partial<Record<Hair, DrawPart>> = {
  bun: (brush, colour) => {
    brush.path('M-19 2C-21 -24 21 -24 19 2C17 -6 12 -11 4 -12C-4 -10 -15 -8 -19 2Z', colour);
    brush.line('M-13 -10C-8 -15 0 -16 5 -14', 1.2, lighter(colour, 0.22));
  },
  bob: (brush, colour) => {
    brush.path('M-20 12C-25 -25 25 -25 20 12C18 4 17 -3 14 -7C4 -5 -7 -7 -11 -12C-12 -5 -17 0 -20 12Z', colour);
    brush.line('M-8 -16C-1 -19 7 -18 12 -13', 1.2, lighter(colour, 0.25));
  },
  crop: (brush, colour) => {
    brush.path(
      'M-18.6 0C-23 -18 -14 -25 -4 -24C4 -29 22 -23 18.6 0C17 -5 16 -8 13 -10C4 -7 -6 -8 -12 -11C-15 -8 -17 -5 -18.6 0Z',
      colour,
    );
    brush.line('M-8 -18C-3 -21 3 -21 8 -18', 1.2, lighter(colour, 0.2));
  },
  tail: (brush, colour) => {
    brush.path('M-19 2C-22 -25 22 -25 19 2C17 -4 15 -9 9 -12C4 -8 -2 -7 -4 -12C-8 -8 -16 -8 -19 2Z', colour);
    brush.line('M-12 -12C-7 -17 -1 -18 4 -17', 1.2, lighter(colour, 0.25));
  },
  long: (brush, colour) => {
    brush.path('M-20 8C-24 -26 24 -26 20 8C18 -2 14 -10 1 -14C-12 -10 -18 -2 -20 8Z', colour);
    brush.line('M-14 -9C-9 -15 -4 -17 0 -17', 1.2, lighter(colour, 0.25));
  },
  curls: (brush, colour) => {
    for (const [x, y, size] of [
      [-14, -11, 5.6],
      [-6, -15, 6],
      [3, -15, 6],
      [11, -12, 5.6],
      [16, -6, 4],
    ] as const) {
      brush.disc(x, y, size, colour);
      // A small lighter disc at the upper left makes a curl look round.
      brush.disc(x - 1.4, y - 1.6, size * 0.45, lighter(colour, 0.14));
    }
  },
};

/**
 * Painted inside the head's frame, so these things sway with it. They are placed by fixed
 * measures, not by the face.
 */
const wearing: Partial<Record<Wear, (brush: Brush, colours: Colours, character: Character) => void>> = {
  glasses: (brush) => {
    for (const side of [-1, 1]) {
      // The glass goes before its rim, or it would pale the inner half of the line.
      brush.path(pebble(side * 8, 1.6, 6.2, 5.6, 0.75), clear('#ffffff', 0.22));
      brush.line(pebble(side * 8, 1.6, 6.2, 5.6, 0.75), 1.3, INK);
    }
    brush.line('M-1.8 0.6Q0 -0.6 1.8 0.6', 1.3, INK);
  },
  shades: (brush, [, , accent]) => {
    brush.path(
      'M-16.5 -4L-1.4 -4L1.4 -4L16.5 -4C17 3 14 7 9 7C4 7 2 4 1 0L-1 0C-2 4 -4 7 -9 7C-14 7 -17 3 -16.5 -4Z',
      '#1c1530',
    );
    brush.path(
      'M-14 -2L-9 -2L-12.4 4C-13.6 2.4 -14.2 0 -14 -2ZM4 -2L9 -2L5.6 4C4.4 2.4 3.8 0 4 -2Z',
      clear(accent, 0.65),
    );
  },
  headphones: (brush, [, , accent]) => {
    // Covers the ends of the band, which drawHead has painted behind the head.
    for (const side of [-1, 1]) {
      brush.path(pebble(side * 22, 2, 5, 8, 0.75), INK);
      brush.path(pebble(side * 23.2, 2, 3, 5.6, 0.75), accent);
    }
  },
  cap: (brush, [, main, accent]) => {
    // A very dark main colour would hide the folds, so the accent is used: #202020 has a lightness
    // of about 0.13, below 0.2.
    const cloth = lightness(main) < 0.2 ? accent : main;
    brush.path('M-20 -7C-21 -29 21 -29 20 -7C8 -11 -8 -11 -20 -7Z', cloth);
    brush.path('M6 -24C16 -22 21 -16 20 -7L10 -9.4C11 -15 10 -20 6 -24Z', darker(cloth, 0.2));
    brush.path(
      'M-21 -7C-10 -13 10 -13 21 -7C25 -5 23 -2 19 -3C8 -8 -8 -8 -19 -3C-23 -2 -25 -5 -21 -7Z',
      darker(cloth, 0.35),
    );
    brush.disc(0, -23.6, 1.8, accent);
  },
  beanie: (brush, [, main, accent]) => {
    brush.path('M-19 -8C-20 -32 20 -32 19 -8Z', main);
    brush.line('M-8 -24L-9 -11M0 -26L0 -11M8 -24L9 -11', 1.2, darker(main, 0.25));
    // The brim spans y -13 to -5.6 and hides both the lower edge of the dome at -8 and the ends of
    // the ribs at -11.
    brush.slab(-21, -13, 42, 7.4, accent, 3.6);
    brush.disc(0, -28, 4.6, accent);
  },
  bandana: (brush, [, main]) => {
    brush.path('M-19 -5C-21 -27 21 -27 19 -5C8 -14 -8 -14 -19 -5Z', main);
    brush.path('M17 -10L27 -14L25 -6L29 0L18 -5Z', darker(main, 0.2));
    for (const [x, y] of [
      [-11, -13],
      [-4, -18],
      [4, -15],
      [11, -17],
      [-1, -13.4],
    ] as const)
      brush.disc(x, y, 1.2, '#ffffff');
  },
  flower: (brush, [, main]) => {
    brush.at({ x: 15, y: -14 }, () => {
      // Five petals stand 72 degrees apart. White and tint take turns, but the count is odd, so
      // the last and the first are white neighbours.
      for (let petal = 0; petal < 5; petal++) {
        const turn = (petal / 5) * Math.PI * 2;
        brush.disc(Math.sin(turn) * 3.6, Math.cos(turn) * 3.6, 3.1, petal % 2 ? lighter(main, 0.7) : '#ffffff');
      }
      brush.disc(0, 0, 2.2, '#ffc53d');
    });
  },
  headband: (brush, [, , accent]) => {
    brush.path('M-18.6 -9C-8 -15 8 -15 18.6 -9L18.8 -3.4C8 -9.4 -8 -9.4 -18.8 -3.4Z', accent);
    brush.line('M-17 -7C-8 -12.4 8 -12.4 17 -7', 1, lighter(accent, 0.5));
  },
  beard: (brush, _colours, { hair }) => {
    // Follows the hair, and without any falls back to the brown that the person painter uses.
    const colour = hair?.[1] ?? '#4a2c3a';
    brush.path(
      'M-17.6 2C-16 8 -11 8.6 -6 9C-3 7.6 3 7.6 6 9C11 8.6 16 8 17.6 2C18 18 9 26 0 26C-9 26 -18 18 -17.6 2Z',
      colour,
    );
    // The beard has just covered the mouth of the face, so lips and teeth are painted again on top
    // of it.
    brush.path('M-5 12Q0 13 5 12Q3.4 16.2 0 16.2Q-3.4 16.2 -5 12Z', '#8c2f45');
    brush.path('M-3.9 12.3Q0 13.1 3.9 12.3L3.3 13.5Q0 14.2 -3.3 13.5Z', '#ffffff');
  },
  bow: (brush, [, , accent]) => {
    brush.at({ x: -14, y: -17, turn: -0.4 }, () => {
      brush.path('M0 0C-4 -7 -11 -7 -11 0C-11 7 -4 7 0 0C4 -7 11 -7 11 0C11 7 4 7 0 0Z', accent);
      brush.disc(0, 0, 2.6, darker(accent, 0.25));
    });
  },
  earring: (brush) => [-1, 1].forEach((side) => brush.disc(side * 18.4, 8.4, 1.6, '#ffd23f')),
};
