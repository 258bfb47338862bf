/*
 * Serves film over HTTP: first the playlists, then the segments, stills and sheets whose addresses
 * they and the thumbnail answers give. Playlist routes ask the functions in `MediaOptions` whether
 * and what to show, pass the result to a playlist builder and forbid caching. A stream found in
 * `recordings` is shown from what its studio sent, and any other from a loop. Segment and picture
 * routes work from the address alone, check its pieces against known names and number patterns,
 * and let the bytes be cached. The static pictures have a plugin of their own.
 */
import fastifyStatic from '@fastify/static';
import type { FastifyPluginAsync, FastifyReply, FastifyRequest } from 'fastify';
import path from 'node:path';
import { ownIdOf } from '../http/visitor';
import { Refusal } from '../world/Refusal';
import { STILLS_PER_SHEET, STILL_SECONDS } from './FilmStrip';
import { toBeginning } from './fragments';
import { inRound } from './loopFile';
import { loops, openFilmStrip, openLoop, renditionsOf } from './loops';
import {
  livePlaylist,
  masterPlaylist,
  recordedPlaylist,
  studioMasterPlaylist,
  studioPlaylist,
} from './playlists';
import type { Part } from './playlists';
import type { Recordings } from './Recordings';
import { SEGMENTS_PER_LOOP } from './renditions';

/** What the media need to know of the world. Each may throw the service's own refusal, which then is the answer. */
export interface MediaOptions {
  /**
   * Asked before each live playlist; false ends the request with a refusal.
   */
  isLive: (channelId: string) => boolean;
  /** The video that a live channel, or one of its recordings, shows. */
  loopOf: (channelId: string, vodNo?: number) => string;
  /** What a recording shows of its loop, for somebody who may see it or knows its key. */
  partOf: (vodNo: number, asker: { key?: string; visitorId?: string }) => Part;
  /** The stream that runs on a channel, or that one of its recordings shows. */
  streamOf: (channelId: string, vodNo?: number) => number | undefined;
  /**
   * Looked up by stream index for playlists and by name for segments. A hit decides that a
   * studio's film is shown instead of a loop.
   */
  recordings: Recordings;
}

interface Live {
  channelId: string;
}

interface Recorded extends Live {
  vodNo: string;
}

interface AskedRecording {
  Params: Recorded;
  /** Opens a hidden video's film to a player, whose requests don't say who watches. */
  Querystring: { key?: string };
}

interface Sized {
  height: string;
}

/** How much of a segment's beginning is wanted, as playlists tell it. */
interface Shared {
  share?: string;
}

const PLAYLIST = 'application/vnd.apple.mpegurl';
/**
 * A year in seconds. This fits segments because number and share both stand in the address, so a
 * different cut has a different address.
 */
const FOREVER = 'public, max-age=31536000, immutable';

export const mediaRoutes: FastifyPluginAsync<MediaOptions> = async (server, options) => {
  const { isLive, loopOf, partOf, streamOf, recordings } = options;
  // Fastify puts the plugin's prefix before its routes but not into the text of playlists, so it
  // has to be added here.
  const addressOf = (loop: string, part: string) => `${server.prefix}/media/loops/${loop}/${part}`;

  // Throws instead of returning false, so a handler only has to call it before it looks for a
  // stream or loop.
  const checkLive = (channelId: string) => {
    if (!isLive(channelId)) throw new Refusal('STR40001');
  };
  // A throw from `partOf` ends the request, so this call is the permission check of every
  // recording route as well as the source of its times.
  const openPart = ({ params, query, visitor }: FastifyRequest<AskedRecording>) =>
    partOf(Number(params.vodNo), { key: query.key, visitorId: ownIdOf(visitor) });
  // A live playlist changes with each segment, and a recording's depends on who asks, so neither
  // may be kept.
  const sendPlaylist = (reply: FastifyReply, playlist: string) =>
    reply.type(PLAYLIST).header('cache-control', 'no-store').send(playlist);

  /** Streams from a studio show what it sends; all others have a loop. */
  const toMaster = (channelId: string, vodNo?: number) => {
    const recording = recordings.get(streamOf(channelId, vodNo));
    return recording ? studioMasterPlaylist(recording) : masterPlaylist(renditionsOf(loopOf(channelId, vodNo)));
  };
  // The height is checked on the way, so that no playlist names segments which the loop route
  // would then refuse.
  const toSegments = (height: string, channelId: string, vodNo?: number) => {
    const loop = loopOf(channelId, vodNo);
    return addressOf(loop, String(toHeight(loop, height)));
  };
  // Gives undefined if there is no studio recording, and the callers then go on to the loop.
  const toStudio = (streamIdx: number | undefined, part?: Part) => {
    const recording = recordings.get(streamIdx);
    return recording && studioPlaylist(recording, `${server.prefix}/media/studio/${recording.name}`, part);
  };

  server.get<{ Params: Live }>('/media/live/:channelId/master.m3u8', async ({ params }, reply) => {
    checkLive(params.channelId);
    return sendPlaylist(reply, toMaster(params.channelId));
  });

  server.get<{ Params: Live & Sized }>('/media/live/:channelId/:height/index.m3u8', async ({ params }, reply) => {
    checkLive(params.channelId);
    const studio = toStudio(streamOf(params.channelId));
    // Has to come before `toSegments`: a studio's master playlist leads to `studio/index.m3u8`, so
    // `height` is the word `studio` here, which `toHeight` would refuse.
    if (studio) return sendPlaylist(reply, studio);
    return sendPlaylist(reply, livePlaylist(Date.now(), toSegments(params.height, params.channelId)));
  });

  server.get<AskedRecording>('/media/vod/:channelId/:vodNo/master.m3u8', async (request, reply) => {
    // The part itself isn't needed here. The call stays for the refusal that it may throw.
    openPart(request);
    const { params, query } = request;
    const playlist = toMaster(params.channelId, Number(params.vodNo));
    // The key has to stand in each address: a player asks for them without the query of the playlist's own address.
    const key = query.key && `?key=${encodeURIComponent(query.key)}`;
    // With the key `a b`, `720/index.m3u8` becomes `720/index.m3u8?key=a%20b`. Without a key the
    // playlist goes out as it is.
    return sendPlaylist(reply, key ? playlist.replaceAll('index.m3u8', `index.m3u8${key}`) : playlist);
  });

  server.get<AskedRecording & { Params: Recorded & Sized }>(
    '/media/vod/:channelId/:vodNo/:height/index.m3u8',
    async (request, reply) => {
      const part = openPart(request);
      const { params } = request;
      const studio = toStudio(streamOf(params.channelId, Number(params.vodNo)), part);
      // As with live playlists, the studio comes first, since its address holds no real height.
      if (studio) return sendPlaylist(reply, studio);
      const segments = toSegments(params.height, params.channelId, Number(params.vodNo));
      return sendPlaylist(reply, recordedPlaylist(part, segments));
    },
  );

  server.get<{ Params: Sized & { loop: string; part: string }; Querystring: Shared }>(
    '/media/loops/:loop/:height/:part',
    async ({ params, query }, reply) => {
      const loop = toLoop(params);
      const { head, fragments } = await openLoop(loop, toHeight(loop, params.height));
      reply.header('cache-control', FOREVER);
      if (params.part === 'head.mp4') return reply.type('video/mp4').send(head);
      const number = toNumber(params.part, '.m4s');
      // Live numbers count on without end, while a loop has four fragments. Number 4097 is
      // fragment 4097 % 4 = 1 in round 1024, and `inRound` gets both. The `!` relies on each loop
      // having `SEGMENTS_PER_LOOP` fragments.
      const fragment = inRound(fragments[number % SEGMENTS_PER_LOOP]!, Math.floor(number / SEGMENTS_PER_LOOP));
      return reply.type('video/iso.segment').send(shorten(fragment, query.share));
    },
  );

  server.get<{ Params: { name: string; part: string }; Querystring: Shared }>(
    '/media/studio/:name/:part',
    async ({ params: { name, part }, query }, reply) => {
      const recording = recordings.find(name);
      if (!recording) throw new Refusal('API1002');
      reply.header('cache-control', FOREVER);
      if (part === 'head.mp4') return reply.type('video/mp4').send(recording.head);
      const segment = recording.segments[toNumber(part, '.m4s')];
      // A number beyond the list gives undefined, so a segment that the studio hasn't sent yet is
      // refused too.
      if (!segment) throw new Refusal('API1002');
      // The whole segment is read even if only a share is wanted; `shorten` cuts it afterwards.
      return reply.type('video/iso.segment').send(shorten(await recording.read(segment), query.share));
    },
  );

  /** Each folder of pictures begins with the first one of its recording. What a studio has recorded has none. */
  const stillsOf = (request: FastifyRequest<AskedRecording>, folder: 'stills' | 'sheets') => {
    const { start, duration } = openPart(request);
    const { params, visitor } = request;
    if (recordings.get(streamOf(params.channelId, Number(params.vodNo)))) throw new Refusal('API1002');
    // Rounded up, so that a last, shorter stretch has a picture too, and at least one for a
    // recording of no length.
    const count = Math.max(1, Math.ceil(duration / STILL_SECONDS));
    const loop = loopOf(params.channelId, Number(params.vodNo));
    const first = Math.floor(start / STILL_SECONDS);
    // The folder is named after the loop and the first still, not after the recording. Files in it
    // count from 0, and the picture route adds the two numbers.
    return { count, base_url: visitor.address(addressOf(loop, `${folder}/${first}`)) };
  };

  server.get<AskedRecording>('/media/vod/:channelId/:vodNo/thumbnail/boundaries', async (request) => {
    const { count, base_url } = stillsOf(request, 'stills');
    // The last number itself, not a count: with 10 stills the files run from 0 to 9.
    return { base_url, end_number: count - 1 };
  });

  server.get<AskedRecording>('/media/vod/:channelId/:vodNo/thumbnail/sprites', async (request) => {
    const { count, base_url } = stillsOf(request, 'sheets');
    // Rounded up, because the last sheet may be only partly filled.
    return { base_url, count: Math.ceil(count / STILLS_PER_SHEET) };
  });

  // One handler serves both folders: `cut` is the method of the film strip to call, and `stills`
  // tells how many stills one file stands for.
  for (const [folder, cut, stills] of [
    ['stills', 'still', 1],
    ['sheets', 'sheet', STILLS_PER_SHEET],
  ] as const) {
    server.get<{ Params: { loop: string; first: string; part: string } }>(
      `/media/loops/:loop/${folder}/:first/:part`,
      async ({ params }, reply) => {
        const strip = await openFilmStrip(toLoop(params));
        // `first` counts stills in both folders. File 2 after first 5 is still 7 in `stills`, but
        // in `sheets` it begins at 5 + 2 * `STILLS_PER_SHEET`.
        const picture = strip[cut](toNumber(params.first) + toNumber(params.part, '.jpg') * stills);
        return reply.type('image/jpeg').header('cache-control', FOREVER).send(picture);
      },
    );
  }
};

/** Covers, thumbnails, profile pictures, emoticons and badges. */
export const pictureRoutes: FastifyPluginAsync = async (server) => {
  // Without `decorateReply: false`, the plugin would add `sendFile` to replies, which fails if
  // another registration in reach has added it already.
  await server.register(fastifyStatic, {
    root: path.join(__dirname, 'pictures'),
    prefix: '/pictures/',
    decorateReply: false,
    maxAge: '1h',
  });
};

/**
 * Heights are compared as text, so `0720` doesn't pass for `720` and each size keeps a single
 * address.
 */
function toHeight(loop: string, wanted: string): number {
  const known = renditionsOf(loop).find(({ height }) => String(height) === wanted);
  if (known) return known.height;
  throw new Refusal('API1002');
}

/**
 * Only a listed name gets through to `openLoop` and `openFilmStrip`.
 */
function toLoop({ loop }: { loop: string }): string {
  if (loops.includes(loop)) return loop;
  throw new Refusal('API1002');
}

function shorten(fragment: Buffer, share?: string): Buffer {
  if (share === undefined) return fragment;
  // Takes the form that `toLines` writes: half a second of a two-second segment is `0.25`. A full
  // segment is listed without a share, so `1` is refused.
  if (!/^0\.\d{1,2}$/.test(share)) throw new Refusal('API1002');
  return toBeginning(fragment, Number(share));
}

/** The number of a file such as `12.m4s`, or of a folder. */
function toNumber(name: string, ending = ''): number {
  // An empty ending takes nothing off, so a folder's name is read whole.
  const digits = name.slice(0, name.length - ending.length);
  // Both tests must hold: `12.m4s` gives 12, while `-1.m4s` and `12.mp4` are refused. Twelve
  // digits stay well within the integers that a JavaScript number holds exactly.
  if (name.endsWith(ending) && /^\d{1,12}$/.test(digits)) return Number(digits);
  throw new Refusal('API1002');
}
