import type { PostCommentPage, PostCommentReplyPage } from '@/api/records/community';
import { oneOf, otherwise, read, text, written } from '../http/fields';
import { readPaging, toCountedPage } from '../http/paging';
import { membersOnly, ownIdOf } from '../http/visitor';
import type { Visitor } from '../http/visitor';
import { toDateText } from '../records/toDateText';
import type { Comment } from '../world/Comments';
import { getPost, openPost } from '../world/posts';
import { report } from '../world/reports';
import { addCommentActions } from './commentActions';
import type { Routes } from './Service';

interface Numbered {
  Params: { idx: string };
}

const LONGEST_COMMENT = 5000;

/** Comments on community posts. A path's number may name a comment or, for a like or a deletion, a reply. */
export const postCommentRoutes: Routes = (api, { world }) => {
  const { postComments } = world;

  const toShared = ({ channelId, text: content, createdAt }: Comment, visitor: Visitor) => {
    const { nickname, picture } = world.channels.get(channelId)!;
    const channelProfileImg = visitor.address(picture);
    return { channelId, nickname, channelProfileImg, content, createDate: toDateText(createdAt) };
  };

  const open = (postIdx: number, visitorId: string | undefined) => openPost(world, postIdx, visitorId);

  addCommentActions(api, world, {
    comments: postComments,
    hostOf: (postIdx) => getPost(world, postIdx).channelId,
    open,
    paths: {
      remove: ['/channel/post/comment/:idx'],
      like: ['/channel/post/comment/:idx/like'],
      pin: '/channel/post/comment/:idx/fix',
    },
  });

  api.get<Numbered>('/channel/post/:idx/comment', ({ params, query, visitor }): PostCommentPage => {
    const { sort } = read(query, { sort: otherwise(oneOf('recently', 'like'), 'recently') });
    const { postIdx } = open(Number(params.idx), ownIdOf(visitor));
    const comments = postComments.under(postIdx, sort === 'like' ? 'liked' : 'latest');
    return toCountedPage('postComments', comments, readPaging(query), (comment) => ({
      ...toShared(comment, visitor),
      commentIdx: comment.idx,
      likeCnt: postComments.countLikes(comment),
      replyCnt: postComments.answersTo(comment.idx).length,
      isFixed: comment.isPinned,
      isLikeComment: postComments.likes.has(ownIdOf(visitor), comment.idx),
    }));
  });

  api.post<Numbered>('/channel/post/:idx/comment', (request) => {
    const { channel } = membersOnly(request);
    const { postIdx } = open(Number(request.params.idx), channel.channelId);
    const { content } = read(request.body, { content: written(LONGEST_COMMENT) });
    postComments.write({ contentIdx: postIdx, channelId: channel.channelId, text: content });
    return {};
  });

  api.get<Numbered>('/channel/post/comment/:idx/reply', ({ params, query, visitor }): PostCommentReplyPage => {
    const { idx: commentIdx, contentIdx } = postComments.get(Number(params.idx));
    open(contentIdx, ownIdOf(visitor));
    return toCountedPage('postCommentReplies', postComments.answersTo(commentIdx), readPaging(query, 6), (reply) => ({
      ...toShared(reply, visitor),
      replyIdx: reply.idx,
      commentIdx,
      likeCnt: postComments.countLikes(reply),
      isLikeReply: postComments.likes.has(ownIdOf(visitor), reply.idx),
    }));
  });

  api.post<Numbered>('/channel/post/comment/:idx/reply', (request) => {
    const { channel } = membersOnly(request);
    open(postComments.get(Number(request.params.idx)).contentIdx, channel.channelId);
    const { content } = read(request.body, { content: written(LONGEST_COMMENT) });
    postComments.answer(Number(request.params.idx), { channelId: channel.channelId, text: content });
    return {};
  });

  /** A reply is reported under its comment's number, so author and text say what was reported. */
  api.post<Numbered>('/channel/post/comment/:idx/report', (request) => {
    const { channel } = membersOnly(request);
    const { idx } = postComments.get(Number(request.params.idx));
    const sent = read(request.body, { reportedChannelId: text, reportedCommentContent: text });
    report(world, channel.channelId, `comment ${idx} ${sent.reportedChannelId} ${sent.reportedCommentContent}`);
    return {};
  });
};
