import type { FastifyInstance } from 'fastify';
import type { World } from '../world/World';
import { Refusal } from './Refusal';

/** A picture that came with a form. */
export class SentFile {
  constructor(
    readonly type: string,
    readonly content: Buffer,
  ) {}
}

/** The pictures that browsers and phones show; anything else, a page above all, must not be served from this origin. */
const types = ['image/jpeg', 'image/png', 'image/webp', 'image/gif', 'image/heic'];

/** Keeps a picture that came with a form and gives its path. */
export function keepPicture(world: World, { type, content }: SentFile): string {
  if (!types.includes(type)) throw new Refusal('API1000', { field: 'file' });
  const name = world.newSecret();
  world.uploads.set(name, { type, content });
  return `/uploads/${name}`;
}

/** The field `file` of a form: a new picture, null to remove the present one, or undefined to leave it as it is. */
export function readFile(body: unknown): SentFile | null | undefined {
  const file = (body as { file?: unknown } | undefined)?.file;
  if (file === 'null') return null;
  return file instanceof SentFile ? file : undefined;
}

/** The kept pictures, at the paths that `keepPicture` gave. */
export async function uploadRoutes(server: FastifyInstance, { world }: { world: World }) {
  server.get<{ Params: { name: string } }>('/uploads/:name', ({ params }, reply) => {
    const picture = world.uploads.get(params.name);
    if (!picture) return reply.callNotFound();
    return reply.type(picture.type).header('x-content-type-options', 'nosniff').send(picture.content);
  });
}
