import type { FastifyError, FastifyInstance, FastifyRequest } from 'fastify';
import { imageSize } from 'image-size';
import path from 'node:path';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';

/** A picture that came with a form. */
export class SentFile {
  constructor(
    readonly name: string,
    readonly type: string,
    readonly content: Buffer,
  ) {}
}

/**
 * The fields of a form, a picture among them. Browsers send each line break as two characters, which nobody has typed. The
 * parser's own errors say no more than that the form is broken.
 */
export async function readForm(request: FastifyRequest): Promise<Record<string, unknown>> {
  const fields: Record<string, unknown> = {};
  try {
    for await (const part of request.parts()) {
      fields[part.fieldname] =
        part.type === 'file'
          ? new SentFile(part.filename, part.mimetype, await part.toBuffer())
          : String(part.value).replaceAll('\r\n', '\n');
    }
  } catch (error) {
    throw (error as FastifyError).statusCode ? error : new Refusal('API1000');
  }
  return fields;
}

/** The pictures that browsers and phones show; anything else, a page above all, must not be served from this origin. */
const types = ['image/jpeg', 'image/png', 'image/webp', 'image/gif', 'image/heic'];

/** A larger picture, be it of a few bytes, freezes the page of whoever sees it. */
const LONGEST_SIDE = 4096;

function isFitToShow({ type, content }: SentFile): boolean {
  if (!types.includes(type)) return false;
  try {
    const { width, height } = imageSize(content);
    return Math.max(width, height) <= LONGEST_SIDE;
  } catch {
    // The file is no picture, whatever its type says.
    return false;
  }
}

/** Keeps a picture that came with a form and gives its path. */
export function keepPicture(world: World, file: SentFile): string {
  if (!isFitToShow(file)) throw new Refusal('API1000', { field: 'file' });
  const { type, content } = file;
  const name = world.newSecret();
  world.uploads.set(name, { type, content });
  return `/uploads/${name}`;
}

/** Forgets a picture that nobody shows any more. Those of the seed are files and stay. */
export function dropPicture(world: World, picture = '') {
  world.uploads.delete(path.basename(picture));
}

/** Keeps a new picture, or none, in the place of an old one. */
export function replacePicture(world: World, old: string | undefined, file: SentFile | null): string | undefined {
  const picture = file ? keepPicture(world, file) : undefined;
  dropPicture(world, old);
  return picture;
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
    if (!picture) return reply.code(404).type('text/plain').send('This picture is gone.');
    return reply.type(picture.type).header('x-content-type-options', 'nosniff').send(picture.content);
  });
}
