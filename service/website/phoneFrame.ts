import type { FastifyInstance } from 'fastify';
import path from 'node:path';
import { phonePage } from '../phone/page';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
};

/** The page that plays the phone. It is put together when somebody first asks. */
export async function phoneFrame(server: FastifyInstance) {
  let page: Promise<Record<string, string>> | undefined;

  const getFile = async (name: string) => {
    page ??= phonePage();
    try {
      return (await page)[name];
    } catch (error) {
      page = undefined;
      throw error;
    }
  };

  for (const address of ['/phone', '/phone/:name']) {
    server.get<{ Params: { name?: string } }>(address, async ({ params: { name = 'index.html' } }, reply) => {
      const content = await getFile(name);
      if (content === undefined) return reply.callNotFound();
      return reply
        .type(types[path.extname(name)] ?? 'text/plain')
        .header('cache-control', 'no-cache')
        .send(content);
    });
  }
}
