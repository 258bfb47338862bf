import fastifyStatic from '@fastify/static';
import type { FastifyPluginAsync, FastifyReply, FastifyRequest } from 'fastify';
import path from 'node:path';
import { Refusal } from '../world/Refusal';
import { STILLS_PER_SHEET, STILL_SECONDS } from './FilmStrip';
import { inRound } from './loopFile';
import { loops, openFilmStrip, openLoop } from './loops';
import type { Loop } from './loops';
import {
  livePlaylist,
  masterPlaylist,
  recordedPlaylist,
  studioMasterPlaylist,
  studioPlaylist,
} from './playlists';
import type { Part } from './playlists';
import type { Recordings } from './Recordings';
import { SEGMENTS_PER_LOOP, renditions } from './renditions';

/** What the media need to know of the world. Each may throw the service's own refusal, which then is the answer. */
export interface MediaOptions {
  isLive: (channelId: string) => boolean;
  /** The video that a live channel, or one of its recordings, shows. */
  loopOf: (channelId: string, vodNo?: number) => Loop;
  /** What a recording shows of its loop, in seconds; nothing when there is no such recording. */
  partOf: (vodNo: number) => Part | undefined;
  /** The stream that runs on a channel, or that one of its recordings shows. */
  streamOf: (channelId: string, vodNo?: number) => number | undefined;
  recordings: Recordings;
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

export const mediaRoutes: FastifyPluginAsync<MediaOptions> = async (server, options) => {
  const { isLive, loopOf, partOf, streamOf, recordings } = options;
  const addressOf = (loop: Loop, part: string) => `${server.prefix}/media/loops/${loop}/${part}`;

  const checkLive = (channelId: string) => {
    if (!isLive(channelId)) throw new Refusal('STR40001');
  };
  const openPart = ({ vodNo }: Recorded) => {
    const part = partOf(Number(vodNo));
    if (!part) throw new Refusal('VOD1000');
    return part;
  };
  const sendPlaylist = (reply: FastifyReply, playlist: string) =>
    reply.type(PLAYLIST).header('cache-control', 'no-store').send(playlist);

  /** Streams from a studio show what it sends; all others have a loop. */
  const toMaster = (streamIdx: number | undefined) => {
    const recording = recordings.get(streamIdx);
    return recording ? studioMasterPlaylist(recording) : masterPlaylist();
  };
  const toStudio = (streamIdx: number | undefined, part?: Part) => {
    const recording = recordings.get(streamIdx);
    return recording && studioPlaylist(recording, `${server.prefix}/media/studio/${streamIdx}`, part);
  };

  server.get<{ Params: Live }>('/media/live/:channelId/master.m3u8', async ({ params }, reply) => {
    checkLive(params.channelId);
    return sendPlaylist(reply, toMaster(streamOf(params.channelId)));
  });

  server.get<{ Params: Live & Sized }>('/media/live/:channelId/:height/index.m3u8', async ({ params }, reply) => {
    checkLive(params.channelId);
    const studio = toStudio(streamOf(params.channelId));
    if (studio) return sendPlaylist(reply, studio);
    const segments = addressOf(loopOf(params.channelId), toHeight(params));
    return sendPlaylist(reply, livePlaylist(Date.now(), segments));
  });

  server.get<{ Params: Recorded }>('/media/vod/:channelId/:vodNo/master.m3u8', async ({ params }, reply) => {
    openPart(params);
    return sendPlaylist(reply, toMaster(streamOf(params.channelId, Number(params.vodNo))));
  });

  server.get<{ Params: Recorded & Sized }>(
    '/media/vod/:channelId/:vodNo/:height/index.m3u8',
    async ({ params }, reply) => {
      const part = openPart(params);
      const studio = toStudio(streamOf(params.channelId, Number(params.vodNo)), part);
      if (studio) return sendPlaylist(reply, studio);
      const segments = addressOf(loopOf(params.channelId, Number(params.vodNo)), toHeight(params));
      return sendPlaylist(reply, recordedPlaylist(part, segments));
    },
  );

  server.get<{ Params: Sized & { loop: string; part: string } }>(
    '/media/loops/:loop/:height/:part',
    async ({ params }, reply) => {
      const { head, fragments } = await openLoop(toLoop(params), Number(toHeight(params)));
      reply.header('cache-control', FOREVER);
      if (params.part === 'head.mp4') return reply.type('video/mp4').send(head);
      const number = toNumber(params.part, '.m4s');
      const round = Math.floor(number / SEGMENTS_PER_LOOP);
      return reply.type('video/iso.segment').send(inRound(fragments[number % SEGMENTS_PER_LOOP]!, round));
    },
  );

  server.get<{ Params: { streamIdx: string; part: string } }>(
    '/media/studio/:streamIdx/:part',
    async ({ params: { streamIdx, part } }, reply) => {
      const recording = recordings.get(Number(streamIdx));
      if (!recording) throw new Refusal('API1002');
      reply.header('cache-control', FOREVER);
      if (part === 'head.mp4') return reply.type('video/mp4').send(recording.head);
      const segment = recording.segments[toNumber(part, '.m4s')];
      if (!segment) throw new Refusal('API1002');
      return reply.type('video/iso.segment').send(await recording.read(segment));
    },
  );

  /** Each folder of pictures begins with the first one of its recording. What a studio has recorded has none. */
  const stillsOf = ({ params, visitor }: FastifyRequest<{ Params: Recorded }>, folder: 'stills' | 'sheets') => {
    const { start, end } = openPart(params);
    if (recordings.get(streamOf(params.channelId, Number(params.vodNo)))) throw new Refusal('API1002');
    const count = Math.max(1, Math.ceil((end - start) / STILL_SECONDS));
    const loop = loopOf(params.channelId, Number(params.vodNo));
    const first = Math.floor(start / STILL_SECONDS);
    return { count, base_url: visitor.address(addressOf(loop, `${folder}/${first}`)) };
  };

  server.get<{ Params: Recorded }>('/media/vod/:channelId/:vodNo/thumbnail/boundaries', async (request) => {
    const { count, base_url } = stillsOf(request, 'stills');
    return { base_url, end_number: count - 1 };
  });

  server.get<{ Params: Recorded }>('/media/vod/:channelId/:vodNo/thumbnail/sprites', async (request) => {
    const { count, base_url } = stillsOf(request, 'sheets');
    return { base_url, count: Math.ceil(count / STILLS_PER_SHEET) };
  });

  for (const [folder, cut, stills] of [
    ['stills', 'still', 1],
    ['sheets', 'sheet', STILLS_PER_SHEET],
  ] as const) {
    server.get<{ Params: { loop: string; first: string; part: string } }>(
      `/media/loops/:loop/${folder}/:first/:part`,
      async ({ params }, reply) => {
        const strip = await openFilmStrip(toLoop(params));
        const picture = strip[cut](toNumber(params.first) + toNumber(params.part, '.jpg') * stills);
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

/** The number of a file such as `12.m4s`, or of a folder. */
function toNumber(name: string, ending = ''): number {
  const digits = name.slice(0, name.length - ending.length);
  if (name.endsWith(ending) && /^\d{1,12}$/.test(digits)) return Number(digits);
  throw new Refusal('API1002');
}
