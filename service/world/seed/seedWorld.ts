import type { World } from '../World';
import { createRandom } from './createRandom';
import { seedCommunity } from './seedCommunity';
import { seedContent } from './seedContent';
import { seedDemoMembers } from './seedDemoMembers';
import { seedFilms } from './seedFilms';
import { seedMembers } from './seedMembers';
import { seedPages } from './seedPages';
import { seedPastStreams } from './seedPastStreams';
import { seedRefusedAccounts, seedSmallChannels } from './seedSmallChannels';

/** Fills a new world. It is the same at every start, with all times counted back from now. */
export function seedWorld(world: World) {
  seedMembers(world);
  seedContent(world);
  seedCommunity(world, createRandom());
  seedDemoMembers(world);
  seedSmallChannels(world, createRandom());
  seedRefusedAccounts(world);
  seedPages(world, createRandom());
  seedFilms(world);
  seedPastStreams(world);
}
