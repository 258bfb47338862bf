import type { FastifyPluginAsync, FastifyRequest } from 'fastify';
import { runningStream } from '../world/streams';
import { IncomingStream } from './IncomingStream';
import type { IngestOptions } from './IncomingStream';

interface Sent {
  /** The stream key, which is the member's secret. */
  Params: { key: string };
  /** The studio's own name for the stream, and the number of the part, from 0. */
  Querystring: { stream?: string; part?: string };
}

/** In bytes. A studio's parts are far smaller: two seconds in its best quality take some two megabytes. */
const LARGEST_PART = 32 * 1024 * 1024;

/**
 * Where a browser's studio sends its camera: parts of a fragmented MP4 file, one after the other, to the address of the
 * member's stream key. 403 answers a wrong key, 409 a stream that is over or a channel that is on the air already, and 413
 * a part that is too large or doesn't tell its size.
 */
export const ingestRoutes: FastifyPluginAsync<IngestOptions> = async (server, options) => {
  const { world, recordings } = options;
  const incoming = new Map<string, IncomingStream>();

  const channelOf = ({ params }: FastifyRequest<Sent>) =>
    [...world.channels.values()].find(
      ({ streamKey, status }) => streamKey === params.key && status === 'CHANNEL_STATUS_ACTIVE',
    );

  /** Refuses a wrong key and a part that is too large before anything of the part is read. */
  server.addHook<Sent>('onRequest', async (request, reply) => {
    if (request.method !== 'POST') return;
    if (!channelOf(request)) return reply.code(403).send({});
    if (!(Number(request.headers['content-length']) <= LARGEST_PART)) return reply.code(413).send({});
  });

  const readPart = async (request: FastifyRequest, body: NodeJS.ReadableStream) => {
    const channel = channelOf(request as FastifyRequest<Sent>);
    const pieces: Buffer[] = [];
    for await (const piece of body) {
      pieces.push(piece as Buffer);
      incoming.get(channel?.channelId ?? '')?.hear();
    }
    return Buffer.concat(pieces);
  };
  server.addContentTypeParser('*', readPart);

  const begin = async (channelId: string, id: string) => {
    if (runningStream(world, channelId)) return undefined;
    await incoming.get(channelId)?.end();
    const stream = new IncomingStream(options, channelId, id, await recordings.create());
    incoming.set(channelId, stream);
    return stream;
  };

  server.post<Sent>('/:key', async (request, reply) => {
    const channel = channelOf(request);
    if (!channel) return reply.code(403).send({});
    const { stream: id = '', part = '0' } = request.query;
    const current = incoming.get(channel.channelId);
    const isNew = current?.id !== id && part === '0';
    const stream = isNew ? await begin(channel.channelId, id) : current;
    if (stream?.id !== id || !stream.isOpen) return reply.code(409).send({});
    await stream.add(request.body as Buffer, Number(part));
    return {};
  });

  server.delete<Sent>('/:key', async (request) => {
    const stream = incoming.get(channelOf(request)?.channelId ?? '');
    if (stream?.id === request.query.stream) await stream?.end();
    return {};
  });

  server.addHook('onClose', async () => {
    await Promise.all([...incoming.values()].map((stream) => stream.end()));
  });
};
