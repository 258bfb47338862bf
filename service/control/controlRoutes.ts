import type { FastifyInstance } from 'fastify';
import { Refusal } from '../http/Refusal';
import { guide } from '../world/seed/guide';
import { Control } from './Control';

interface Named {
  Params: { name: string };
}

const commands = Object.getOwnPropertyNames(Control.prototype).filter((name) => name !== 'constructor');

/** Those that only look may also be asked with GET. */
const readings: string[] = ['channels', 'requests', 'mails', 'chatClients'] satisfies (keyof Control)[];

/** `POST /control/<name>` with the argument as JSON calls the function of `Control` that bears the name. */
export async function controlRoutes(server: FastifyInstance, { control }: { control: Control }) {
  const run = async (allowed: string[], name: string, given: unknown) => {
    if (!allowed.includes(name)) throw new Refusal('API1002');
    const command = control[name as keyof Control] as (argument: unknown) => unknown;
    return (await command.call(control, given ?? {})) ?? {};
  };

  server.get('/control', () => ({ get: readings, post: commands, world: guide }));
  server.get<Named>('/control/:name', ({ params, query }) => run(readings, params.name, query));
  server.post<Named>('/control/:name', ({ params, body }) => run(commands, params.name, body));
}
