import Fastify from 'fastify';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { AddressInfo } from 'node:net';
import { playerPage } from './player/playerPage';

const nothingYet = `<!doctype html><html lang="en"><meta charset="utf-8"><title>KIVO</title>
<p>Pages that others own will stand here: the pay station, the sign-in providers and the help centre.
None of them has been built yet.`;

/** Pages that belong to other sites. They have a port, and so an origin, of their own. */
export function createPages(service: FastifyInstance): FastifyInstance {
  const server = Fastify({ forceCloseConnections: true });
  /** The service's own origin, as the visitor of a page can reach it. */
  const toService = ({ protocol, hostname }: FastifyRequest) =>
    `${protocol}://${hostname}:${(service.server.address() as AddressInfo).port}`;

  server.register(playerPage, { toStreams: (request) => `${toService(request)}/api/media/live` });
  server.get('/*', (_, reply) => reply.code(501).type('text/html').send(nothingYet));
  return server;
}
