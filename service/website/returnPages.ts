import type { FastifyInstance } from 'fastify';

export const SIGNED_IN = '/signed-in';
export const PAYMENT_DONE = '/payment/redirect';

/**
 * Where the pages of providers and of the pay station return to. It stands in the window that the application opened for
 * them, and hands its address over to whoever listens on this origin; the application closes the window then, where the
 * other page let it.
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

export async function returnPages(server: FastifyInstance) {
  for (const path of [SIGNED_IN, PAYMENT_DONE]) {
    server.get(path, (_, reply) =>
      reply.type('text/html; charset=utf-8').header('cache-control', 'no-store').send(page),
    );
  }
}
