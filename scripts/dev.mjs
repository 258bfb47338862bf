import { run } from './process.mjs';

const port = 8081;

/** The bundler reloads the application on save; the service restarts when its own files change. */
export async function develop() {
  const bundler = run('expo', ['start', '--web', '--port', `${port}`], { env: { BROWSER: 'none', CI: 'false' } });
  const service = run('tsx', ['watch', '--clear-screen=false', 'service/main.ts'], {
    env: { BUNDLER: `http://localhost:${port}` },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  await Promise.all([bundler, service]);
}
