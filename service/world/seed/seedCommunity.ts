import type { Comments } from '../Comments';
import { addPost } from '../posts';
import type { World } from '../World';
import { channelSeeds, crowd } from './channels';
import { commentSeeds, postSeeds, recipes, replySeeds } from './community';
import type { Random } from './createRandom';
import { DAY } from '../times';

interface Talk {
  contentIdx: number;
  /** The channel whose video or post it is: only others write below it. */
  channelId: string;
  language: string;
  /** Number of comments; some have replies. */
  count: number;
  since: number;
}

export function seedCommunity(world: World, random: Random) {
  seedTies(world, random);

  for (const { vodNo: contentIdx, channelId, createdAt, languageCode, views, refusal } of world.videos.values()) {
    const count = contentIdx === 101 ? 14 : Math.min(9, Math.ceil(views / 3000));
    const talk = { contentIdx, channelId, language: languageCode, count, since: createdAt };
    if (!refusal) seedComments(world.videoComments, talk, world.now(), random);
  }

  for (const [channelId, texts] of Object.entries(postSeeds)) {
    const { language } = channelSeeds.find((channel) => channel.channelId === channelId)!;
    texts.forEach((content, index) => {
      const createdAt = world.now() - (index * (index + 3) * 0.5 + 0.3) * DAY;
      const picture = index % 5 === 1 ? `/pictures/stream/${channelId}.webp` : undefined;
      const otherLikes = Math.floor((random.next() + 0.2) * 400);
      const isPinned = content === recipes;
      const { postIdx } = addPost(world, { channelId, content, picture, createdAt, isPinned, otherLikes });
      const count = channelId === 'ann' && index === 0 ? 13 : 2;
      const talk = { contentIdx: postIdx, channelId, language, count, since: createdAt };
      seedComments(world.postComments, talk, world.now(), random);
    });
  }
}

function seedTies(world: World, random: Random) {
  for (const from of crowd) {
    const others = crowd.filter((id) => id !== from);
    const followed = others.filter(() => random.next() < 0.25);
    followed.forEach((to) => world.follows.add(from, to, world.now() - random.next() * 90 * DAY));
    for (let count = 0; count < 4; count += 1) {
      const gems = random.pick([5, 20, 50, 100, 200]);
      const age = random.next();
      const to = random.pick(others);
      // The first ones are recent: whoever has sponsors has some this week, too.
      const days = world.gifts.filter((gift) => gift.to === to).length < 3 ? 6 : 25;
      world.gifts.push({ from, to, gems, message: '', at: world.now() - age * days * DAY });
    }
  }
}

export function seedComments(comments: Comments, talk: Talk, now: number, random: Random) {
  const { contentIdx, language, count, since } = talk;
  const between = (earliest: number) => earliest + random.next() * (now - earliest);
  const texts = commentSeeds[language] ?? commentSeeds.EN!;
  const replies = replySeeds[language] ?? replySeeds.EN!;
  const viewers = crowd.filter((id) => id !== talk.channelId);

  for (let number = 0; number < count; number += 1) {
    const { idx, channelId, createdAt } = comments.write({
      contentIdx,
      channelId: random.pick(viewers),
      text: texts[number] ?? random.pick(texts),
      createdAt: between(since),
      otherLikes: Math.floor(random.next() ** 3 * 60),
    });
    const others = viewers.filter((id) => id !== channelId);
    for (let left = Math.floor(random.next() * 3); left > 0; left -= 1) {
      const reply = { channelId: random.pick(others), text: random.pick(replies), createdAt: between(createdAt) };
      comments.answer(idx, reply);
    }
  }
}
