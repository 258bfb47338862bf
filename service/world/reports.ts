import { Refusal } from './Refusal';
import type { RefusalCode } from './Refusal';
import type { World } from './World';

/** Takes a report once; `what` names the reported thing. */
export function report(world: World, by: string, what: string, repeated: RefusalCode = 'CHA30049') {
  if (world.reports.has(by, what)) throw new Refusal(repeated);
  world.reports.add(by, what, world.now());
}
