import { build } from 'esbuild';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { onFirstUse } from '../../http/onFirstUse';

interface Options {
  /** Where the streams are, as this visitor can reach them. */
  toStreams: (request: FastifyRequest) => string;
}

const client = path.join(__dirname, 'client');

const getPage = onFirstUse(async () => {
  const { outputFiles } = await build({
    entryPoints: [path.join(client, 'main.ts')],
    bundle: true,
    write: false,
    minify: true,
    target: 'es2022',
  });
  const script = Buffer.from(outputFiles[0]!.contents);
  const hash = createHash('sha256').update(script).digest('hex').slice(0, 16);
  const html = await readFile(path.join(client, 'index.html'), 'utf8');
  return { script: await promisify(gzip)(script), name: `player.${hash}.js`, html };
});

/** The page in which the Android application plays live streams. */
export async function playerPage(server: FastifyInstance, { toStreams }: Options) {
  server.get('/player', async (request, reply) => {
    const { html, name } = await getPage();
    return reply
      .type('text/html; charset=utf-8')
      .header('cache-control', 'no-cache')
      .send(html.replace('%SCRIPT%', `/player/${name}`).replace('%STREAMS%', toStreams(request)));
  });

  server.get<{ Params: { file: string } }>('/player/:file', async ({ params }, reply) => {
    const { script, name } = await getPage();
    if (params.file !== name) return reply.callNotFound();
    return reply
      .type('text/javascript; charset=utf-8')
      .header('content-encoding', 'gzip')
      .header('cache-control', 'public, max-age=31536000, immutable')
      .send(script);
  });
}
