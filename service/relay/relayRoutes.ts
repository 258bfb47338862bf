import type { FastifyInstance } from 'fastify';
import type { RelayVersion } from '@/features/chat/relay/protocol';
import type { Relay } from './Relay';

const version: RelayVersion = 2;
const CHECK_INTERVAL = 15_000;

interface Query {
  version?: string;
  country?: string;
  clientType?: string;
}

/** The chat relay's door at `/relay`. */
export async function relayRoutes(server: FastifyInstance, { relay }: { relay: Relay }) {
  const check = setInterval(() => relay.checkConnections(), CHECK_INTERVAL);
  server.addHook('onClose', async () => clearInterval(check));

  server.get<{ Querystring: Query }>(
    '/relay',
    {
      websocket: true,
      preValidation: async ({ query }, reply) => {
        if (relay.isStopped) return reply.code(503).send('The relay is stopped for a while.');
        if (Number(query.version) !== version) return reply.code(426).send(`The relay speaks version ${version}.`);
      },
    },
    (socket, { query }) => relay.connect(socket, query.country ?? '', query.clientType ?? '0'),
  );
}
