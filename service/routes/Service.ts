import type { FastifyInstance } from 'fastify';
import type { Control } from '../control/Control';
import type { Recordings } from '../media/Recordings';
import type { PushHub } from '../push/PushHub';
import type { Relay } from '../relay/Relay';
import type { World } from '../world/World';

/** What the endpoints work with: the world, and those who must hear of its changes. */
export interface Service {
  world: World;
  relay: Relay;
  push: PushHub;
  control: Control;
  recordings: Recordings;
}

/** Adds the endpoints of one area. Paths leave out "/api". */
export type Routes = (api: FastifyInstance, service: Service) => void;
