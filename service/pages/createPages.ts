import Fastify from 'fastify';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { AddressInfo } from 'node:net';
import { SIGNED_IN } from '../website/signedInPage';
import type { World } from '../world/World';
import { helpPages } from './help/helpPages';
import { playerPage } from './player/playerPage';
import { providerPages } from './providers/providerPages';

const nothingYet = `<!doctype html><html lang="en"><meta charset="utf-8"><title>KIVO</title>
<p>Pages that others own stand here. There is none at this address; the pay station has not been built yet.`;

/** Pages that belong to other sites. They have a port, and so an origin, of their own. */
export function createPages(service: FastifyInstance, world: World): FastifyInstance {
  const server = Fastify({ forceCloseConnections: true, routerOptions: { ignoreTrailingSlash: true } });
  /** The service's own origin, as the visitor of a page can reach it. */
  const toService = ({ protocol, hostname }: FastifyRequest) =>
    `${protocol}://${hostname}:${(service.server.address() as AddressInfo).port}`;

  server.register(playerPage, { toStreams: (request) => `${toService(request)}/api/media/live` });
  server.register(providerPages, {
    world,
    toReturnAddresses: (request) => [`${toService(request)}${SIGNED_IN}`, `kivo:/${SIGNED_IN}`],
  });
  server.register(helpPages);
  server.get('/*', (_, reply) => reply.code(501).type('text/html').send(nothingYet));
  return server;
}
