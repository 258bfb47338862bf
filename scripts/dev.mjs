import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { run } from './process.mjs';

async function findFreePort() {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address();
  server.close();
  return port;
}

async function waitUntilReady(address) {
  const answer = await fetch(`${address}/status`).catch(() => undefined);
  if (answer?.ok) return;
  await wait(200);
  await waitUntilReady(address);
}

/** The bundler reloads the application on save; the service restarts when its own files change. */
export async function develop() {
  const port = await findFreePort();
  const address = `http://localhost:${port}`;
  const bundler = run('expo', ['start', '--web', '--port', `${port}`], { env: { BROWSER: 'none', CI: 'false' } });
  await Promise.race([bundler, waitUntilReady(address)]);
  const service = run('tsx', ['watch', '--clear-screen=false', 'service/main.ts'], {
    env: { BUNDLER: address },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  await Promise.all([bundler, service]);
}
