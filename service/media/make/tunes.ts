import type { Scene } from '@service/world/seed/categories';
import type { Tune } from './music';

/** The tunes, each named after the video that it was written for. */
const own = {
  highway: {
    chords: [
      [0, 3, 7, 10],
      [-4, 0, 3, 7],
      [-2, 2, 5, 9],
      [-5, -2, 2, 7],
    ],
    melody: '0-2-4-2-1-3-5-3-0-2-4-2-1-3-5-6-',
    drums: true,
    brightness: 0.7,
  },
  kitchen: {
    chords: [
      [0, 4, 7, 11],
      [-3, 0, 4, 7],
      [2, 5, 9, 12],
      [-5, -1, 2, 5],
    ],
    melody: '0--2-4--3--1-2--0--2-4--5--3-1--',
    drums: false,
    brightness: 0.3,
  },
  stage: {
    chords: [
      [-3, 0, 4, 7],
      [-7, -3, 0, 4],
      [0, 4, 7, 11],
      [-5, -1, 2, 5],
    ],
    melody: '0123456-5432101-0123456-5-4-3-2-',
    drums: false,
    brightness: 0.5,
  },
  lanterns: {
    chords: [
      [-3, 2, 4, 7],
      [-5, 0, 4, 9],
      [-7, -3, 2, 5],
      [-5, 0, 2, 7],
    ],
    melody: '0---3---2---4---1---3---5---4---',
    drums: false,
    brightness: 0.2,
  },
  forest: {
    chords: [
      [0, 7, 12, 16],
      [-3, 4, 12, 16],
      [-7, 0, 9, 12],
      [-5, 2, 7, 11],
    ],
    melody: '0-1-2-3-0-1-2-3-0-1-2-3-0-1-3-2-',
    drums: false,
    brightness: 0.35,
  },
  islands: {
    chords: [
      [0, 4, 7, 14],
      [5, 9, 12, 16],
      [-3, 0, 4, 7],
      [-5, 2, 7, 11],
    ],
    melody: '0-2-4-5-4-2-1---0-2-4-6-5---3---',
    drums: false,
    brightness: 0.4,
  },
} satisfies Partial<Record<Scene, Tune>>;

/** What is heard with each video. */
export const tunes: Record<Scene, Tune> = {
  ...own,
  arcade: own.highway,
  cards: own.lanterns,
  cottage: own.islands,
  dance: own.highway,
  desk: own.lanterns,
  dice: own.islands,
  easel: own.forest,
  field: own.highway,
  garden: own.forest,
  globe: own.islands,
  hexagons: own.kitchen,
  lottery: own.stage,
  neon: own.highway,
  pets: own.kitchen,
  pottery: own.forest,
  sofa: own.kitchen,
  space: own.lanterns,
  street: own.kitchen,
  wardrobe: own.stage,
  yoga: own.forest,
};
