import fastifyStatic from '@fastify/static';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { existsSync } from 'node:fs';
import path from 'node:path';
import { compressFiles } from './compressFiles';

const YEAR = 'public, max-age=31536000, immutable';
const NEVER = 'no-cache';

const unbuilt = `<!doctype html><title>KIVO</title>
<p>The application has not been built yet. Stop the service and run <code>npm start</code>.`;

/** The browser build. Paths such as "/channel-detail/ann" belong to the application, which reads them itself. */
export async function website(server: FastifyInstance, { folder }: { folder: string }) {
  /** Files in these two folders carry their content's hash in their names. */
  const isHashed = (file: string) => /^(_expo|assets)[\\/]/.test(path.relative(folder, file));

  await server.register(fastifyStatic, {
    root: folder,
    index: false,
    preCompressed: true,
    cacheControl: false,
    setHeaders: (reply, file) => void reply.header('cache-control', isHashed(file) ? YEAR : NEVER),
  });

  const sendApplication = (_: FastifyRequest, reply: FastifyReply) => {
    if (!existsSync(path.join(folder, 'index.html'))) return reply.code(503).type('text/html').send(unbuilt);
    return reply.sendFile('index.html');
  };

  server.get('/', sendApplication);
  server.setNotFoundHandler((request, reply) => {
    const isPage = request.method === 'GET' && !path.extname(request.url.split('?')[0]!);
    return isPage ? sendApplication(request, reply) : reply.code(404).type('text/plain').send('There is nothing here.');
  });

  if (existsSync(path.join(folder, '_expo'))) {
    compressFiles(path.join(folder, '_expo')).catch((error: Error) =>
      console.error(`No compressed copies: ${error.message}`),
    );
  }
}
