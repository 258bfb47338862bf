import { fireEvent, render } from '@testing-library/react';
import type { ThumbCardItem } from '@/api/records/browse';
import { ThumbCard } from './ThumbCard';
import { toCardProps } from './thumbCardList';

const cooking = { idx: 3, name: 'Cooking' };
const video = {
  idx: 7,
  type: 'replay',
  channelId: 'ann',
  nickname: 'Ann',
  profileUrl: 'https://kivo.test/ann.png',
  title: 'Ramen',
  thumbnailUrl: 'https://kivo.test/ramen.png',
  viewer: 1200,
  totalVideoDuration: 65_000,
  categoryInfo: cooking,
  tagInfo: { isAdult: false, categoryTagList: [{ idx: 1, name: 'Recipes' }], languageTag: 'English' },
  createDate: '',
} as unknown as ThumbCardItem;
const stream = { ...video, type: 'live' } as const;

it('shows the picture, the kind, the length and the views of a video', () => {
  const { getByLabelText, getByText } = render(<ThumbCard section="column" {...toCardProps(video, 0, {})} />);
  expect(getByLabelText(/Ramen, Ann$/).querySelector('img')?.src).toContain(video.thumbnailUrl);
  getByText('Replay');
  getByText('01:05');
  getByText('1.2K');
});

it('tells which part of a card was pressed', () => {
  const pressed: unknown[][] = [];
  const hear = (part: string) => (...told: unknown[]) => void pressed.push([part, ...told]);
  const { getByLabelText, getAllByLabelText, getByText } = render(
    <ThumbCard
      section="column"
      {...toCardProps(stream, 0, {})}
      onPress={hear('picture')}
      onProfilePress={hear('profile')}
      onNicknamePress={hear('name')}
      onTitlePress={hear('title')}
      onCategoryPress={hear('category')}
      onLanguageTagPress={hear('language')}
      onTagPress={hear('tag')}
      onMorePress={hear('menu')}
    />,
  );
  const parts = [
    getByLabelText(/Ramen, Ann$/),
    getAllByLabelText('Ann')[0]!,
    ...['Ann', 'Ramen', 'Cooking', 'English', 'Recipes'].map((text) => getByText(text)),
    getByLabelText('More'),
  ];
  parts.forEach((part) => fireEvent.click(part));
  const channel = ['live', 'ann', stream.profileUrl, 'Ann'];
  expect(pressed).toEqual([
    ['picture', 'ann', 7, 'live'],
    ['profile', ...channel],
    ['name', ...channel],
    ['title', 'ann', 7, 'live'],
    ['category', cooking],
    ['language', 'English'],
    ['tag', 'Recipes'],
    ['menu', 7, 'ann', 'live'],
  ]);
});
