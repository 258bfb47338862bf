/*
 * Builds the second server, whose pages belong to other sites: player, sign-in providers, help
 * centre and pay station. Each is a plugin that gets only what it needs, and addresses leading
 * back to the service are made anew for each request.
 */
import Fastify from 'fastify';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { AddressInfo } from 'node:net';
import { SIGNED_IN } from '../website/returnPages';
import type { World } from '../world/World';
import { helpPages } from './help/helpPages';
import { payStation } from './payStation';
import { playerPage } from './player/playerPage';
import { providerPages } from './providers/providerPages';

const nothing = `<!doctype html><html lang="en"><meta charset="utf-8"><title>KIVO</title>
<p>Pages that others own stand here. There is none at this address.`;

/** Pages that belong to other sites. They have a port, and so an origin, of their own. */
export function createPages(service: FastifyInstance, world: World): FastifyInstance {
  // Help links end in a slash and their route doesn't, so both forms have to match.
  const server = Fastify({ forceCloseConnections: true, routerOptions: { ignoreTrailingSlash: true } });
  /** The service's own origin, as the visitor of a page can reach it. */
  const toService = ({ protocol, hostname }: FastifyRequest) =>
    `${protocol}://${hostname}:${(service.server.address() as AddressInfo).port}`;

  // Fastify reads no HTML forms by itself. If a field comes twice, the last one counts.
  server.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );
  // The service's port is read per request, so it must be listening by then.
  server.register(playerPage, { toStreams: (request) => `${toService(request)}/api/media/live` });
  server.register(providerPages, {
    world,
    // The second address opens the phone application instead of the website.
    toReturnAddresses: (request) => [`${toService(request)}${SIGNED_IN}`, `kivo:/${SIGNED_IN}`],
  });
  server.register(helpPages);
  server.register(payStation, { world });
  // Catches only what no more specific route matches.
  server.get('/*', (_, reply) => reply.code(404).type('text/html').send(nothing));
  return server;
}
