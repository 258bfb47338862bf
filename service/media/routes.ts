import fastifyStatic from '@fastify/static';
import type { FastifyPluginAsync, FastifyReply } from 'fastify';
import path from 'node:path';
import { inRound } from './loopFile';
import { loops, openLoop } from './loops';
import type { Loop } from './loops';
import { livePlaylist, masterPlaylist, recordedPlaylist } from './playlists';
import { SEGMENTS_PER_LOOP, renditions } from './renditions';

/** What the media need to know of the world. Each may throw the service's own refusal, which then is the answer. */
export type MediaOptions = {
  isLive: (channelId: string) => boolean;
  /** The video that a live channel, or one of its recordings, shows. */
  loopOf: (channelId: string, vodNo?: number) => Loop;
  /** Length of a recording in seconds; nothing when there is no such recording. */
  durationOf: (vodNo: number) => number | undefined;
};

type Live = { channelId: string };
type Recorded = Live & { vodNo: string };
type Sized = { height: string };

const PLAYLIST = 'application/vnd.apple.mpegurl';
const FOREVER = 'public, max-age=31536000, immutable';

export const mediaRoutes: FastifyPluginAsync<MediaOptions> = async (service, { isLive, loopOf, durationOf }) => {
  const segmentsOf = (loop: Loop, height: string) => `${service.prefix}/media/loops/${loop}/${height}`;

  const sendPlaylist = (reply: FastifyReply, playlist: string) =>
    reply.type(PLAYLIST).header('cache-control', 'no-store').send(playlist);

  service.get<{ Params: Live }>('/media/live/:channelId/master.m3u8', ({ params }, reply) =>
    isLive(params.channelId) ? sendPlaylist(reply, masterPlaylist()) : missing(reply, 'This channel is not live.'),
  );

  service.get<{ Params: Live & Sized }>('/media/live/:channelId/:height/index.m3u8', ({ params }, reply) => {
    if (!isLive(params.channelId)) return missing(reply, 'This channel is not live.');
    if (!isKept(params.height)) return missing(reply, 'There is no such size.');
    return sendPlaylist(reply, livePlaylist(Date.now(), segmentsOf(loopOf(params.channelId), params.height)));
  });

  service.get<{ Params: Recorded }>('/media/vod/:channelId/:vodNo/master.m3u8', ({ params }, reply) =>
    durationOf(Number(params.vodNo)) === undefined
      ? missing(reply, 'There is no such video.')
      : sendPlaylist(reply, masterPlaylist()),
  );

  service.get<{ Params: Recorded & Sized }>('/media/vod/:channelId/:vodNo/:height/index.m3u8', ({ params }, reply) => {
    const vodNo = Number(params.vodNo);
    const duration = durationOf(vodNo);
    if (duration === undefined) return missing(reply, 'There is no such video.');
    if (!isKept(params.height)) return missing(reply, 'There is no such size.');
    return sendPlaylist(reply, recordedPlaylist(duration, segmentsOf(loopOf(params.channelId, vodNo), params.height)));
  });

  service.get<{ Params: Sized & { loop: string; part: string } }>(
    '/media/loops/:loop/:height/:part',
    async ({ params: { loop, height, part } }, reply) => {
      if (!isLoop(loop) || !isKept(height)) return missing(reply, 'There is no such video.');
      const { head, fragments } = await openLoop(loop, Number(height));
      reply.header('cache-control', FOREVER);
      if (part === 'head.mp4') return reply.type('video/mp4').send(head);
      const number = /^(\d{1,12})\.m4s$/.exec(part)?.[1];
      if (number === undefined) return missing(reply, 'There is no such part of the video.');
      const round = Math.floor(Number(number) / SEGMENTS_PER_LOOP);
      return reply.type('video/iso.segment').send(inRound(fragments[Number(number) % SEGMENTS_PER_LOOP]!, round));
    },
  );
};

/** Covers, thumbnails, profile pictures, emoticons and badges. */
export const pictureRoutes: FastifyPluginAsync = async (service) => {
  await service.register(fastifyStatic, {
    root: path.join(__dirname, 'pictures'),
    prefix: '/pictures/',
    decorateReply: false,
    maxAge: '1h',
  });
};

const isKept = (height: string) => renditions.some((rendition) => String(rendition.height) === height);
const isLoop = (name: string): name is Loop => loops.some((loop) => loop === name);

const missing = (reply: FastifyReply, message: string) =>
  reply.code(404).header('cache-control', 'no-store').send({ code: 'MED1000', statusCode: 404, message });
