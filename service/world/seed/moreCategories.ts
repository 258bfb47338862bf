import { categorySeeds } from './categories';
import type { CategorySeed } from './categories';

/** Crafts that also have a category for those who want to learn them. */
const taught = [2, 3, 4, 5, 14, 18, 19, 20, 21, 23, 26];

const games: [name: string, like: number][] = [
  ['Card Games', 13],
  ['Party Games', 24],
  ['Racing Games', 8],
];

const like = (idx: number) => categorySeeds.find((category) => category.idx === idx)!;

/** Categories that look like a known one in other colours, so that lists of them have several pages. */
export const moreCategories: CategorySeed[] = [
  ...taught.map((idx) => [`${like(idx).name.split(' ')[0]} Workshop`, idx] as const),
  ...games,
].map(([name, idx], index) => {
  const { scene, tags, followers, colours } = like(idx);
  const [sky, main, accent] = colours;
  return {
    idx: categorySeeds.length + 1 + index,
    name,
    pathName: name.toLowerCase().replace(' ', '-'),
    tags: [...new Set([...tags.slice(0, 2), 'Beginners'])],
    scene,
    colours: [accent, main, sky],
    followers: Math.round(followers / 40),
  };
});

export const allCategories = [...categorySeeds, ...moreCategories];
