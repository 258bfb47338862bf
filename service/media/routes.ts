import fastifyStatic from '@fastify/static';
import type { FastifyPluginAsync, FastifyReply, FastifyRequest } from 'fastify';
import path from 'node:path';
import { Refusal } from '../world/Refusal';
import { STILLS_PER_SHEET, STILL_SECONDS } from './FilmStrip';
import { inRound } from './loopFile';
import { loops, openFilmStrip, openLoop } from './loops';
import type { Loop } from './loops';
import { livePlaylist, masterPlaylist, recordedPlaylist } from './playlists';
import { SEGMENTS_PER_LOOP, renditions } from './renditions';

/** What the media need to know of the world. Each may throw the service's own refusal, which then is the answer. */
export interface MediaOptions {
  isLive: (channelId: string) => boolean;
  /** The video that a live channel, or one of its recordings, shows. */
  loopOf: (channelId: string, vodNo?: number) => Loop;
  /** Length of a recording in seconds; nothing when there is no such recording. */
  durationOf: (vodNo: number) => number | undefined;
}

interface Live {
  channelId: string;
}

interface Recorded extends Live {
  vodNo: string;
}

interface Sized {
  height: string;
}

const PLAYLIST = 'application/vnd.apple.mpegurl';
const FOREVER = 'public, max-age=31536000, immutable';

export const mediaRoutes: FastifyPluginAsync<MediaOptions> = async (server, { isLive, loopOf, durationOf }) => {
  const addressOf = (loop: Loop, part: string) => `${server.prefix}/media/loops/${loop}/${part}`;

  const checkLive = (channelId: string) => {
    if (!isLive(channelId)) throw new Refusal('STR40001');
  };
  const lengthOf = ({ vodNo }: Recorded) => {
    const seconds = durationOf(Number(vodNo));
    if (seconds === undefined) throw new Refusal('VOD1000');
    return seconds;
  };
  const sendPlaylist = (reply: FastifyReply, playlist: string) =>
    reply.type(PLAYLIST).header('cache-control', 'no-store').send(playlist);

  server.get<{ Params: Live }>('/media/live/:channelId/master.m3u8', async ({ params }, reply) => {
    checkLive(params.channelId);
    return sendPlaylist(reply, masterPlaylist());
  });

  server.get<{ Params: Live & Sized }>('/media/live/:channelId/:height/index.m3u8', async ({ params }, reply) => {
    checkLive(params.channelId);
    const segments = addressOf(loopOf(params.channelId), toHeight(params));
    return sendPlaylist(reply, livePlaylist(Date.now(), segments));
  });

  server.get<{ Params: Recorded }>('/media/vod/:channelId/:vodNo/master.m3u8', async ({ params }, reply) => {
    lengthOf(params);
    return sendPlaylist(reply, masterPlaylist());
  });

  server.get<{ Params: Recorded & Sized }>(
    '/media/vod/:channelId/:vodNo/:height/index.m3u8',
    async ({ params }, reply) => {
      const seconds = lengthOf(params);
      const segments = addressOf(loopOf(params.channelId, Number(params.vodNo)), toHeight(params));
      return sendPlaylist(reply, recordedPlaylist(seconds, segments));
    },
  );

  server.get<{ Params: Sized & { loop: string; part: string } }>(
    '/media/loops/:loop/:height/:part',
    async ({ params }, reply) => {
      const { head, fragments } = await openLoop(toLoop(params), Number(toHeight(params)));
      reply.header('cache-control', FOREVER);
      if (params.part === 'head.mp4') return reply.type('video/mp4').send(head);
      const number = toNumber(params.part, 'm4s');
      const round = Math.floor(number / SEGMENTS_PER_LOOP);
      return reply.type('video/iso.segment').send(inRound(fragments[number % SEGMENTS_PER_LOOP]!, round));
    },
  );

  const stillsOf = ({ params, visitor }: FastifyRequest<{ Params: Recorded }>, folder: 'stills' | 'sheets') => {
    const count = Math.max(1, Math.ceil(lengthOf(params) / STILL_SECONDS));
    const loop = loopOf(params.channelId, Number(params.vodNo));
    return { count, base_url: visitor.address(addressOf(loop, folder)) };
  };

  server.get<{ Params: Recorded }>('/media/vod/:channelId/:vodNo/thumbnail/boundaries', async (request) => {
    const { count, base_url } = stillsOf(request, 'stills');
    return { base_url, end_number: count - 1 };
  });

  server.get<{ Params: Recorded }>('/media/vod/:channelId/:vodNo/thumbnail/sprites', async (request) => {
    const { count, base_url } = stillsOf(request, 'sheets');
    return { base_url, count: Math.ceil(count / STILLS_PER_SHEET) };
  });

  for (const [folder, cut] of [
    ['stills', 'still'],
    ['sheets', 'sheet'],
  ] as const) {
    server.get<{ Params: { loop: string; part: string } }>(
      `/media/loops/:loop/${folder}/:part`,
      async ({ params }, reply) => {
        const strip = await openFilmStrip(toLoop(params));
        const picture = strip[cut](toNumber(params.part, 'jpg'));
        return reply.type('image/jpeg').header('cache-control', FOREVER).send(picture);
      },
    );
  }
};

/** Covers, thumbnails, profile pictures, emoticons and badges. */
export const pictureRoutes: FastifyPluginAsync = async (server) => {
  await server.register(fastifyStatic, {
    root: path.join(__dirname, 'pictures'),
    prefix: '/pictures/',
    decorateReply: false,
    maxAge: '1h',
  });
};

function toHeight({ height }: Sized): string {
  if (renditions.some((rendition) => String(rendition.height) === height)) return height;
  throw new Refusal('API1002');
}

function toLoop({ loop }: { loop: string }): Loop {
  const known = loops.find((name) => name === loop);
  if (known) return known;
  throw new Refusal('API1002');
}

/** The number of a file such as `12.m4s`. */
function toNumber(part: string, ending: string): number {
  const [, digits] = /^(\d{1,12})\.\w+$/.exec(part) ?? [];
  if (digits && part.endsWith(`.${ending}`)) return Number(digits);
  throw new Refusal('API1002');
}
