import Fastify from 'fastify';
import type { FastifyInstance } from 'fastify';

const nothingYet = `<!doctype html><html lang="en"><meta charset="utf-8"><title>KIVO</title>
<p>Pages that others own will stand here: the web player, the pay station, the sign-in providers and the help centre.
None of them has been built yet.`;

/** Pages that belong to other sites. They have a port, and so an origin, of their own. */
export function createPages(): FastifyInstance {
  const server = Fastify({ forceCloseConnections: true });
  server.get('/*', (_, reply) => reply.code(501).type('text/html').send(nothingYet));
  return server;
}
