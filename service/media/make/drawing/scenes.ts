/*
 * Maps each scene name to the function that paints it, and lists the names whose picture needs a
 * corner for the camera. The map and the set are separate: the compiler asks for a map entry, but
 * a new scene stays out of the set until it is added there by hand.
 */
import type { Scene } from '@service/world/seed/categories';
import type { DrawScene } from './scene';
import { arcade } from './scenes/arcade';
import { cards } from './scenes/cards';
import { cottage } from './scenes/cottage';
import { dance } from './scenes/dance';
import { desk } from './scenes/desk';
import { dice } from './scenes/dice';
import { easel } from './scenes/easel';
import { field } from './scenes/field';
import { forest } from './scenes/forest';
import { garden } from './scenes/garden';
import { globe } from './scenes/globe';
import { hexagons } from './scenes/hexagons';
import { highway } from './scenes/highway';
import { islands } from './scenes/islands';
import { kitchen } from './scenes/kitchen';
import { lanterns } from './scenes/lanterns';
import { lottery } from './scenes/lottery';
import { neon } from './scenes/neon';
import { pets } from './scenes/pets';
import { pottery } from './scenes/pottery';
import { sofa } from './scenes/sofa';
import { space } from './scenes/space';
import { stage } from './scenes/stage';
import { street } from './scenes/street';
import { wardrobe } from './scenes/wardrobe';
import { yoga } from './scenes/yoga';

/**
 * Record demands an entry for each Scene, so a name added to that type needs a function here as
 * well. The shorthand keys use the imported name as the scene name, so the two must be spelled
 * alike.
 */
export const scenes: Record<Scene, DrawScene> = {
  arcade,
  cards,
  cottage,
  dance,
  desk,
  dice,
  easel,
  field,
  forest,
  garden,
  globe,
  hexagons,
  highway,
  islands,
  kitchen,
  lanterns,
  lottery,
  neon,
  pets,
  pottery,
  sofa,
  space,
  stage,
  street,
  wardrobe,
  yoga,
};

/** Scenes that fill the whole picture, so that the streamer is seen in a corner. */
export const withCameraCorner: ReadonlySet<Scene> = new Set<Scene>([
  'arcade',
  'cards',
  'cottage',
  'dice',
  'field',
  'hexagons',
  'highway',
  'islands',
  'kitchen',
  'lanterns',
  'neon',
]);
