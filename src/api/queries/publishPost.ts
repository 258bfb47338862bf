import { useUserStore } from '@/stores/useUserStore';
import { Post } from '../endpoints/Post';
import { settleWrite } from '../settleWrite';

/** Line breaks of a text may come back from the server as others than those that were typed. */
const toWords = (text = '') => text.replace(/\s+/g, ' ').trim();

/** Publishes a post, and never twice: if the answer is lost, the channel's latest posts tell whether it is there. */
export async function publishPost(fields: Parameters<typeof Post.createPost>[0]): Promise<unknown> {
  const channelId = useUserStore.getState().channel?.channelId;
  // A guest has no channel. The server refuses the post, and its answer says why.
  if (!channelId) return Post.createPost(fields);
  const readPosts = async () => (await Post.getChannelPost({ channelId })).communityPosts ?? [];
  return settleWrite({
    what: ['post', channelId, fields.content],
    look: async () => (await readPosts()).map(({ postIdx }) => postIdx),
    send: () => Post.createPost(fields),
    findOut: async (known) =>
      (await readPosts()).find(
        ({ postIdx, content }) => !known.includes(postIdx) && toWords(content) === toWords(fields.content),
      ),
  });
}
