import type { VodComment, VodCommentPage, VodReplyPage } from '@/api/records/videoComment';
import { oneOf, otherwise, read, text, written } from '../http/fields';
import { readPaging, toCountedPage } from '../http/paging';
import { membersOnly, ownIdOf } from '../http/visitor';
import type { Visitor } from '../http/visitor';
import { toDateText } from '../records/toDateText';
import type { Comment } from '../world/Comments';
import { report } from '../world/reports';
import { openVideo } from '../world/videos';
import { addCommentActions } from './commentActions';
import type { Routes } from './Service';

interface Numbered {
  Params: { idx: string };
}

const LONGEST_COMMENT = 5000;

/** Comments on videos. The names that clients send along are not believed: the author is who signed in. */
export const videoCommentRoutes: Routes = (api, { world }) => {
  const { videoComments } = world;

  const toShared = (comment: Comment, visitor: Visitor) => {
    const { nickname, picture } = world.channels.get(comment.channelId)!;
    return {
      channelId: comment.channelId,
      nickName: nickname,
      channelProfileImg: visitor.address(picture),
      createDate: toDateText(comment.createdAt),
      isLike: videoComments.likes.has(ownIdOf(visitor), comment.idx),
      likeCnt: videoComments.countLikes(comment),
    };
  };

  const toComment = (comment: Comment, visitor: Visitor): VodComment => ({
    ...toShared(comment, visitor),
    commentIdx: comment.idx,
    comment: comment.text,
    isFixed: comment.isPinned,
    replyCnt: videoComments.answersTo(comment.idx).length,
  });

  const open = (vodNo: number, visitorId: string | undefined) => openVideo(world, vodNo, visitorId);

  addCommentActions(api, world, {
    comments: videoComments,
    hostOf: (vodNo) => world.videos.get(vodNo)?.channelId,
    open,
    paths: {
      remove: ['/vodComment/comment/:idx', '/vodComment/reply/:idx'],
      like: ['/vodComment/like/:idx', '/vodComment/reply/like/:idx'],
      pin: '/vodComment/fix/:idx',
    },
  });

  api.get<Numbered>('/vodComment/list/:idx', ({ params, query, visitor }): VodCommentPage => {
    const { sort } = read(query, { sort: otherwise(oneOf('createDate-desc', 'likeCnt-desc'), 'createDate-desc') });
    const { vodNo } = open(Number(params.idx), ownIdOf(visitor));
    const comments = videoComments.under(vodNo, sort === 'likeCnt-desc' ? 'liked' : 'latest');
    return toCountedPage('vodCommentList', comments, readPaging(query), (comment) =>
      toComment(comment, visitor),
    );
  });

  /** The pinned comments of a video, by its number. The POST to this address takes a comment's. */
  api.get<Numbered>('/vodComment/fix/:idx', ({ params, visitor }): { vodCommentList: VodComment[] } => {
    const { vodNo } = open(Number(params.idx), ownIdOf(visitor));
    const pinned = videoComments.under(vodNo, 'latest').filter(({ isPinned }) => isPinned);
    return { vodCommentList: pinned.map((comment) => toComment(comment, visitor)) };
  });

  api.get<Numbered>('/vodComment/reply/list/:idx', ({ params, query, visitor }): VodReplyPage => {
    const { idx, contentIdx } = videoComments.get(Number(params.idx));
    open(contentIdx, ownIdOf(visitor));
    const replies = videoComments.answersTo(idx);
    return toCountedPage('vodReplyList', replies, readPaging(query, 6), (reply) => ({
      ...toShared(reply, visitor),
      replyIdx: reply.idx,
      reply: reply.text,
    }));
  });

  api.post<Numbered>('/vodComment/comment/:idx', (request) => {
    const { channel } = membersOnly(request);
    const { vodNo } = open(Number(request.params.idx), channel.channelId);
    const { comment } = read(request.body, { comment: written(LONGEST_COMMENT) });
    videoComments.write({ contentIdx: vodNo, channelId: channel.channelId, text: comment });
    return {};
  });

  api.post<Numbered>('/vodComment/reply/:idx', (request) => {
    const { channel } = membersOnly(request);
    open(videoComments.get(Number(request.params.idx)).contentIdx, channel.channelId);
    const { reply } = read(request.body, { reply: written(LONGEST_COMMENT) });
    videoComments.answer(Number(request.params.idx), { channelId: channel.channelId, text: reply });
    return {};
  });

  for (const path of ['/vodComment/report/:idx', '/vodComment/report/reply/:idx']) {
    api.post<Numbered>(path, (request) => {
      const { channel } = membersOnly(request);
      const { idx } = videoComments.get(Number(request.params.idx));
      read(request.body, { reportedChannelId: text, reportedCommentContent: text });
      report(world, channel.channelId, `comment ${idx}`);
      return {};
    });
  }
};
