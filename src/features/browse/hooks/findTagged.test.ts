import type { CategoryInfo } from '@/api/records/category';
import { findTagged, putTagFirst } from './findTagged';

const category = (...tags: string[]) =>
  ({ categoryTagList: tags.map((name, idx) => ({ idx, name })) }) as unknown as CategoryInfo;

it('finds a tag within longer ones, whatever its case, and shows the exact one first', () => {
  const found = findTagged([category('Cosy', 'Action RPG', 'Zen', 'rpg'), category('Music'), category()], 'rpg');
  expect(putTagFirst(found, 'rpg').map(({ categoryTagList }) => categoryTagList.map(({ name }) => name))).toEqual([
    ['rpg', 'Action RPG', 'Cosy', 'Zen'],
  ]);
});
