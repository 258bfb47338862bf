import type { CommunityPostPage } from '@/api/records/community';
import { flag, number, oneOf, optional, otherwise, read, text, typed } from '../http/fields';
import { readPaging, toCountedPage } from '../http/paging';
import { dropPicture, keepPicture, readFile, replacePicture } from '../http/upload';
import { membersOnly, ownIdOf } from '../http/visitor';
import type { SignedIn } from '../http/visitor';
import { toDateText } from '../records/toDateText';
import { visitChannel } from '../world/channels';
import { addPost, getPost, openPost, pinPost, postLikes, postsOf } from '../world/posts';
import type { Post } from '../world/posts';
import { Refusal } from '../world/Refusal';
import { report } from '../world/reports';
import type { Routes } from './Service';

interface Numbered {
  Params: { postIdx: string };
}

const LONGEST_POST = 5000;

export const postRoutes: Routes = (api, { world }) => {
  const ownPost = ({ channel }: SignedIn, postIdx: string): Post => {
    const post = getPost(world, Number(postIdx));
    if (post.channelId !== channel.channelId) throw new Refusal('API1003');
    return post;
  };

  api.get('/channel/post', ({ query, visitor }): CommunityPostPage => {
    const { channelId, sort } = read(query, {
      channelId: text,
      sort: otherwise(oneOf('recently', 'like'), 'recently'),
    });
    visitChannel(world, channelId, ownIdOf(visitor));
    const posts = postsOf(world, channelId, sort === 'like' ? 'liked' : 'latest');
    return toCountedPage('communityPosts', posts, readPaging(query), (post) => ({
      postIdx: post.postIdx,
      content: post.content,
      attachImgLink: post.picture && visitor.address(post.picture),
      createDate: toDateText(post.createdAt),
      likeCnt: postLikes(world, post),
      commentCnt: world.postComments.under(post.postIdx, 'latest').length,
      isFixed: post.isPinned,
      isLikePost: world.postLikes.has(ownIdOf(visitor), post.postIdx),
    }));
  });

  api.post('/channel/post', (request) => {
    const { channel } = membersOnly(request);
    const { content, isFixed } = read(request.body, {
      content: typed(LONGEST_POST),
      isFixed: otherwise(flag, false),
    });
    const file = readFile(request.body);
    const picture = file ? keepPicture(world, file) : undefined;
    const post = addPost(world, { channelId: channel.channelId, content, picture });
    pinPost(world, post, isFixed);
    return { postIdx: post.postIdx };
  });

  /** Changes only what is sent. */
  api.put<Numbered>('/channel/post/:postIdx', (request) => {
    const post = ownPost(membersOnly(request), request.params.postIdx);
    const sent = read(request.body, { content: optional(typed(LONGEST_POST)), isFixed: optional(flag) });
    const file = readFile(request.body);
    if (file !== undefined) post.picture = replacePicture(world, post.picture, file);
    post.content = sent.content ?? post.content;
    if (sent.isFixed !== undefined) pinPost(world, post, sent.isFixed);
    return { postIdx: post.postIdx };
  });

  api.delete<Numbered>('/channel/post/:postIdx', (request) => {
    const { postIdx, picture } = ownPost(membersOnly(request), request.params.postIdx);
    world.posts.delete(postIdx);
    dropPicture(world, picture);
    return {};
  });

  api.post<Numbered>('/channel/post/:postIdx/like', (request) => {
    const { channelId } = membersOnly(request).channel;
    const { postIdx } = openPost(world, Number(request.params.postIdx), channelId);
    world.postLikes.add(channelId, postIdx, world.now());
    return {};
  });

  api.delete<Numbered>('/channel/post/:postIdx/like', (request) => {
    world.postLikes.remove(membersOnly(request).channel.channelId, Number(request.params.postIdx));
    return {};
  });

  api.post<Numbered>('/channel/post/:postIdx/report', (request) => {
    const { channel } = membersOnly(request);
    const { postIdx } = getPost(world, Number(request.params.postIdx));
    read(request.body, { reportReasonIdx: number, reportedCommentContent: text });
    report(world, channel.channelId, `post ${postIdx}`);
    return {};
  });
};
