import { useUserStore } from '@/stores/useUserStore';
import { Post } from '../endpoints/Post';
import { settleWrite } from '../settleWrite';

/** A form may bring line breaks of another kind than those that were typed. */
const toWords = (text: string) => text.replace(/\s+/g, ' ').trim();

/** Publishes once, also when the answer is lost: the channel's latest posts then tell whether the new one is there. */
export async function publishPost(fields: Parameters<typeof Post.createPost>[0]): Promise<unknown> {
  const channelId = useUserStore.getState().channel?.channelId;
  // The server has the words for a guest.
  if (!channelId) return Post.createPost(fields);
  const readPosts = async () => (await Post.getChannelPost({ channelId })).communityPosts;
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
