import type { FastifyInstance } from 'fastify';
import type { World } from '../world/World';
import type { PushHub } from './PushHub';

const HEARTBEAT = 20_000;

interface Options {
  push: PushHub;
  world: World;
}

/** What reaches the application without being asked for each time: push messages, and news of script bundles. */
export async function pushRoutes(server: FastifyInstance, { push, world }: Options) {
  server.get<{ Params: { token: string } }>('/push/:token', ({ params }, reply) => {
    reply.hijack();
    reply.raw.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    reply.raw.write(': connected\n\n');
    const heartbeat = setInterval(() => reply.raw.write(': still here\n\n'), HEARTBEAT);
    const stop = push.listen(params.token, (message) => reply.raw.write(`data: ${JSON.stringify(message)}\n\n`));
    reply.raw.on('close', () => {
      clearInterval(heartbeat);
      stop();
    });
  });

  server.get('/updates/manifest.json', (_, reply) =>
    reply.type('application/json').header('cache-control', 'no-store').send(JSON.stringify(world.scriptUpdate)),
  );
}
