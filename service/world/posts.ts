import { visitChannel } from './channels';
import { Refusal } from './Refusal';
import type { World } from './World';

export interface Post {
  postIdx: number;
  channelId: string;
  content: string;
  /** Path of the attached picture. */
  picture?: string;
  createdAt: number;
  isPinned: boolean;
  otherLikes: number;
}

export function getPost(world: World, postIdx: number): Post {
  const post = world.posts.get(postIdx);
  if (!post) throw new Refusal('CHA30060');
  return post;
}

/** The post as somebody may read it: where its channel is open to them. */
export function openPost(world: World, postIdx: number, visitorId: string | undefined): Post {
  const post = getPost(world, postIdx);
  visitChannel(world, post.channelId, visitorId);
  return post;
}

export const postLikes = (world: World, { postIdx, otherLikes }: Post): number =>
  otherLikes + world.postLikes.count(postIdx);

export function addPost(world: World, post: Pick<Post, 'channelId' | 'content'> & Partial<Post>): Post {
  const added = { postIdx: world.nextNumber(), createdAt: world.now(), isPinned: false, otherLikes: 0, ...post };
  world.posts.set(added.postIdx, added);
  return added;
}

/** The pinned post stands first in every order. */
export function postsOf(world: World, channelId: string, order: 'latest' | 'liked'): Post[] {
  const posts = [...world.posts.values()].filter((post) => post.channelId === channelId);
  return posts.sort(
    (a, b) =>
      Number(b.isPinned) - Number(a.isPinned) ||
      (order === 'liked' ? postLikes(world, b) - postLikes(world, a) : 0) ||
      b.createdAt - a.createdAt ||
      b.postIdx - a.postIdx,
  );
}

/** One post at a time is pinned; the new one replaces the old. */
export function pinPost(world: World, post: Post, isPinned: boolean) {
  if (isPinned) postsOf(world, post.channelId, 'latest').forEach((other) => (other.isPinned = false));
  post.isPinned = isPinned;
}
