import type { FastifyInstance, FastifyRequest } from 'fastify';
import { membersOnly } from '../http/visitor';
import type { Comments } from '../world/Comments';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';

interface Numbered {
  Params: { idx: string };
}

interface Options {
  comments: Comments;
  /** The channel of the post or video that comments stand under. */
  hostOf: (contentIdx: number) => string | undefined;
  /** Refuses whoever may not read what stands there. */
  open: (contentIdx: number, visitorId: string | undefined) => unknown;
  /** The `:idx` of the first two names a comment or a reply. */
  paths: { remove: string[]; like: string[]; pin: string };
}

/** What members do with comments that are there, by the same rules under posts and videos. */
export function addCommentActions(api: FastifyInstance, world: World, { comments, hostOf, open, paths }: Options) {
  const find = ({ params }: FastifyRequest<Numbered>) => comments.get(Number(params.idx));

  for (const path of paths.remove) {
    api.delete<Numbered>(path, (request) => {
      const { channelId } = membersOnly(request).channel;
      const comment = find(request);
      if (comment.channelId !== channelId && hostOf(comment.contentIdx) !== channelId) throw new Refusal('API1003');
      comments.remove(comment.idx);
      return {};
    });
  }

  for (const path of paths.like) {
    api.post<Numbered>(path, (request) => {
      const { channelId } = membersOnly(request).channel;
      const { idx, contentIdx } = find(request);
      open(contentIdx, channelId);
      comments.likes.add(channelId, idx, world.now());
      return {};
    });
    api.delete<Numbered>(path, (request) => {
      comments.likes.remove(membersOnly(request).channel.channelId, Number(request.params.idx));
      return {};
    });
  }

  const pin = (isPinned: boolean) => (request: FastifyRequest<Numbered>) => {
    const { channelId } = membersOnly(request).channel;
    const comment = find(request);
    if (hostOf(comment.contentIdx) !== channelId) throw new Refusal('API1003');
    comments.pin(comment.idx, isPinned);
    return {};
  };
  api.post<Numbered>(paths.pin, pin(true));
  api.delete<Numbered>(paths.pin, pin(false));
}
