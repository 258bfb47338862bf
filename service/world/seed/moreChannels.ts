import { categorySeeds } from './categories';
import { channelSeeds } from './channels';
import type { ChannelSeed } from './channels';
import { moreCategories } from './moreCategories';
import { voices } from './voices';

const faces: ChannelSeed['face'][] = ['cat', 'dog', 'fox', 'owl', 'leaf', 'moon', 'wave', 'robot', 'bear'];

const COOKING = 3;

/** One stream in each of the later categories, enough for a second page in one, and the rest spread over the others. */
const streamed = [
  ...moreCategories,
  ...Array.from({ length: 10 }, () => categorySeeds.find(({ idx }) => idx === COOKING)!),
  ...categorySeeds.filter(({ regions, idx }) => !regions && idx !== COOKING),
];

/** The people of all languages in turn: the first of each language, then the second of each, and so on. */
const people = Object.entries(voices).flatMap(([language, voice]) =>
  voice.people.map(([channelId, nickname], turn) => ({
    channelId,
    nickname,
    turn,
    language: language as ChannelSeed['language'],
  })),
);
people.sort((a, b) => a.turn - b.turn);

/** Small channels, all of them live, so that lists of streams have several pages. */
export const moreChannels: ChannelSeed[] = people.map(({ turn, ...person }, index) => {
  const { region, about, titles } = voices[person.language];
  const category = streamed[index]!;
  const [ground, main, accent] = channelSeeds[(index * 7) % channelSeeds.length]!.colours;
  return {
    ...person,
    region,
    message: about,
    followers: 900 - index * 17,
    face: faces[index % faces.length]!,
    colours: [ground, accent, main],
    stream: {
      title: titles[turn % titles.length]!.replace('{}', category.name),
      categoryIdx: category.idx,
      viewers: 48 - index,
      likes: 60 - index,
      minutesAgo: 12 + ((index * 37) % 240),
    },
  };
});
