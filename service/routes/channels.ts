import type { ChannelInfo, ChannelStream, ReportReasonList } from '@/api/records/channel';
import { flag, number, oneOf, read, text, written } from '../http/fields';
import { membersOnly, ownIdOf } from '../http/visitor';
import { toChannelInfo } from '../records/toChannel';
import { say } from '../texts/say';
import type { TextKey } from '../texts/say';
import { getChannel, visitChannel } from '../world/channels';
import { report } from '../world/reports';
import type { Routes } from './Service';

interface Named {
  Params: { channelId: string };
}

/** The last reason of each kind takes free text. */
const reportReasons: Record<'1' | '2', [number, TextKey][]> = {
  '1': [
    [1, 'report.impersonation'],
    [2, 'report.hate'],
    [3, 'report.sexual'],
    [4, 'report.spam'],
    [5, 'report.privacy'],
    [9, 'report.other'],
  ],
  '2': [
    [11, 'report.sexual'],
    [12, 'report.violence'],
    [13, 'report.hate'],
    [14, 'report.spam'],
    [15, 'report.copyright'],
    [16, 'report.privacy'],
    [17, 'report.minors'],
    [18, 'report.other'],
  ],
};

/** A channel as others see it, and what a member may do with it. */
export const channelRoutes: Routes = (api, { world }) => {
  api.get<Named>('/channel/info/:channelId', ({ params, visitor }): ChannelInfo => {
    return toChannelInfo(world, visitChannel(world, params.channelId, ownIdOf(visitor)), visitor);
  });

  for (const path of ['/channel/stream/:channelId', '/channel/stream/enter/:channelId']) {
    api.get<Named>(path, ({ params }): ChannelStream => {
      const { pinned } = getChannel(world, params.channelId).chat;
      return { pickChatLogIdentity: pinned.identity, pickChatMessage: pinned.message };
    });
  }

  api.post('/channel/follow', (request) => {
    const { channel } = membersOnly(request);
    const followed = visitChannel(world, read(request.body, { channelId: text }).channelId, channel.channelId);
    if (followed !== channel) world.follows.add(channel.channelId, followed.channelId, world.now());
    return {};
  });

  api.delete('/channel/follow', (request) => {
    const { channel } = membersOnly(request);
    const { channelId } = read(request.body, { channelId: text });
    world.follows.remove(channel.channelId, channelId);
    world.mutedFollows.remove(channel.channelId, channelId);
    return {};
  });

  api.post('/channel/notification', (request) => {
    const { channel } = membersOnly(request);
    const { channelId, isNotifyBan } = read(request.body, { channelId: text, isNotifyBan: flag });
    world.mutedFollows.set(channel.channelId, getChannel(world, channelId).channelId, isNotifyBan, world.now());
    return {};
  });

  api.get<{ Params: { kind: string } }>('/channel/report-reason/:kind', ({ params, visitor }): ReportReasonList => {
    const { kind } = read(params, { kind: oneOf('1', '2') });
    return {
      reportReasonList: reportReasons[kind].map(([reportReasonIdx, key]) => ({
        reportReasonIdx,
        content: say(key, visitor.language),
      })),
    };
  });

  api.post<Named>('/channel/:channelId/report', (request) => {
    const { channel } = membersOnly(request);
    const { channelId } = getChannel(world, request.params.channelId);
    read(request.body, { reportReasonIdx: number, reportedCommentContent: text });
    report(world, channel.channelId, `channel ${channelId}`);
    return {};
  });

  /** No translator works here: the text comes back with the wanted language in front, so that one sees it was asked for. */
  api.get('/channel/translation', ({ query }) => {
    const { translateText, targetLanguageCode } = read(query, { translateText: text, targetLanguageCode: written(10) });
    return { translated: `[${targetLanguageCode}] ${translateText}` };
  });
};
