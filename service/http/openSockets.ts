import websocket from '@fastify/websocket';
import type { FastifyInstance } from 'fastify';

/** The most that a client may say at once, in bytes. */
const MAX_PAYLOAD = 64 * 1024;

/** Lets a server's routes answer by sockets. */
export const openSockets = (server: FastifyInstance) =>
  server.register(websocket, { options: { maxPayload: MAX_PAYLOAD } });
