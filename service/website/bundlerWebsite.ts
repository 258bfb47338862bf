import websocket from '@fastify/websocket';
import type { FastifyInstance } from 'fastify';
import { setTimeout as wait } from 'node:timers/promises';
import { WebSocket } from 'ws';

/** Asks the bundler, again and again while it doesn't answer, since it takes longer to start than the service. */
async function ask(address: string, accept: string, tries = 100): Promise<Response> {
  try {
    return await fetch(address, { headers: { accept } });
  } catch (error) {
    if (tries === 0) throw error;
    await wait(200);
    return ask(address, accept, tries - 1);
  }
}

/** While somebody works on it, the application comes fresh from the bundler, through the service's own address. */
export async function bundlerWebsite(server: FastifyInstance, { bundler }: { bundler: string }) {
  server.setNotFoundHandler(async ({ url, headers }, reply) => {
    const answer = await ask(bundler + url, headers.accept ?? '*/*');
    const type = answer.headers.get('content-type');
    if (type) reply.type(type);
    return reply.code(answer.status).send(Buffer.from(await answer.arrayBuffer()));
  });

  await server.register(websocket);
  for (const path of ['/hot', '/message']) {
    server.get(path, { websocket: true }, (page, { url }) => {
      const bundles = new WebSocket(bundler.replace(/^http/, 'ws') + url);
      const waiting: string[] = [];
      page.on('message', (data) =>
        bundles.readyState === WebSocket.OPEN ? bundles.send(`${data}`) : waiting.push(`${data}`),
      );
      bundles.on('open', () => waiting.splice(0).forEach((text) => bundles.send(text)));
      bundles.on('message', (data) => page.send(`${data}`));
      page.on('close', () => bundles.close());
      bundles.on('close', () => page.close());
      bundles.on('error', () => page.close());
    });
  }
}
