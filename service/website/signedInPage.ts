import type { FastifyInstance } from 'fastify';

export const SIGNED_IN = '/signed-in';

/**
 * Where a provider's page returns to. It stands in the window that the application opened for the sign-in, and hands its
 * address over to whoever listens on this origin; the application closes the window then, where the provider let it.
 */
const page = `<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>KIVO</title>
  <style>:root { color-scheme: light dark; font: 16px system-ui, sans-serif }</style>
  <p>You can close this window.</p>
  <script>
    new BroadcastChannel('signed-in').postMessage(location.href);
  </script>
</html>
`;

export async function signedInPage(server: FastifyInstance) {
  server.get(SIGNED_IN, (_, reply) =>
    reply.type('text/html; charset=utf-8').header('cache-control', 'no-store').send(page),
  );
}
