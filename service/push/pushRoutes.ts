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
  server.get<{ Params: { token: string } }>('/push/:token', { websocket: true }, (socket, { params }) => {
    const heartbeat = setInterval(() => socket.ping(), HEARTBEAT);
    const stop = push.listen(params.token, (message) => socket.send(JSON.stringify(message)));
    socket.on('close', () => {
      clearInterval(heartbeat);
      stop();
    });
  });

  server.get('/updates/manifest.json', (_, reply) =>
    reply.type('application/json').header('cache-control', 'no-store').send(JSON.stringify(world.scriptUpdate)),
  );
}
