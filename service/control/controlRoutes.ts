import type { FastifyInstance } from 'fastify';
import { Refusal } from '../http/Refusal';
import { guide } from '../world/seed/guide';
import { commands, readings } from './commands';
import type { Command } from './commands';
import type { Control } from './Control';

interface Named {
  Params: { name: string };
}

/** `POST /control/<name>` with the argument as JSON calls the function of that name; `GET` does for those that only look. */
export async function controlRoutes(server: FastifyInstance, { control }: { control: Control }) {
  const run = async (allowed: readonly string[], name: string, given: unknown) => {
    if (!allowed.includes(name)) throw new Refusal('API1002');
    const command = control[name as Command] as (argument: unknown) => unknown;
    return (await command.call(control, given ?? {})) ?? {};
  };

  server.get('/control', () => ({ get: readings, post: commands, world: guide }));
  server.get<Named>('/control/:name', ({ params, query }) => run(readings, params.name, query));
  server.post<Named>('/control/:name', ({ params, body }) => run(commands, params.name, body));
}
