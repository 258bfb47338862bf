import type { FastifyInstance } from 'fastify';
import { statusOf } from '../http/statuses';
import { Refusal } from '../world/Refusal';
import { commands } from './commands';
import type { Control } from './Control';
import { controlGuide } from './controlGuide';
import { isOwnName } from './isOwnName';

interface Named {
  Params: { name: string };
}

const names = Object.keys(commands);

/** Commands that change nothing may also be asked with GET. */
const readings: string[] = ['channels', 'requests', 'mails', 'chatClients'] satisfies (keyof Control)[];

/** `POST /control/<name>` with the argument as JSON calls the function of `Control` that bears the name. */
export async function controlRoutes(server: FastifyInstance, { control }: { control: Control }) {
  const run = async (allowed: string[], name: string, given: unknown) => {
    if (!allowed.includes(name)) throw new Refusal('API1002');
    const command = control[name as keyof Control] as (argument: unknown) => unknown;
    return (await command.call(control, given ?? {})) ?? {};
  };

  server.addHook('onRequest', async ({ hostname }, reply) => {
    if (!isOwnName(hostname)) return reply.code(403).send('Use http://localhost, or an address in figures.');
  });

  server.setErrorHandler((error, _, reply) => {
    if (error instanceof Refusal) reply.code(statusOf(error));
    throw error;
  });

  server.get('/control', ({ socket }, reply) =>
    reply.type('text/plain; charset=utf-8').send(controlGuide(`http://localhost:${socket.localPort}`)),
  );
  server.get<Named>('/control/:name', ({ params, query }) => run(readings, params.name, query));
  server.post<Named>('/control/:name', ({ params, body }) => run(names, params.name, body));
}
