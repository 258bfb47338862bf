import type { TFunction } from 'i18next';
import type { StreamListParams } from '@/api/endpoints/StreamApi';
import type { VodListParams } from '@/api/endpoints/VodApi';
import type { VideoFileType } from '@/api/records/video';
import type { SortOption } from '../sheets/BottomSheetSort';

/** What a list of cards asks the server for. `page` is where it begins; the query counts on from there. */
export type ListQueryParams = StreamListParams | VodListParams;

const start = { limit: 10, page: 1, sort: 'viewer' } as const;

/** The running streams, of one category or of all. */
export const getLiveParams = (categoryIdx?: number): StreamListParams => ({ ...start, categoryIdx });

/** Replays or clips of any age, of one category or of all. */
export const getVodParams = (type: VideoFileType, categoryIdx?: number): VodListParams => ({
  ...start,
  type,
  dateRange: '',
  categoryIdx,
});

export const getLiveSorts = (t: TFunction): SortOption<'viewer' | 'popular'>[] => [
  { label: t('common.viewer'), value: 'viewer' },
  { label: t('common.popular'), value: 'popular' },
];

export const getVodSorts = (t: TFunction): SortOption<'viewer' | 'popular' | 'latest'>[] => [
  ...getLiveSorts(t),
  { label: t('common.latest'), value: 'latest' },
];

export const getDateRanges = (t: TFunction): SortOption<NonNullable<VodListParams['dateRange']>>[] => [
  { label: t('vod.all'), value: '' },
  { label: t('vod.oneDay'), value: '1d' },
  { label: t('vod.oneWeek'), value: '1w' },
  { label: t('vod.oneMonth'), value: '1m' },
  { label: t('vod.oneYear'), value: '1y' },
];
