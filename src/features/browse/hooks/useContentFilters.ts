import { useTranslation } from 'react-i18next';
import type { VideoFileType } from '@/api/records/video';
import { getDateRanges, getLiveParams, getLiveSorts, getVodParams, getVodSorts } from './listParams';
import { useListFilters } from './useListFilters';

/** The filters of a list of running streams, of one category or of all. */
export function useLiveFilters(categoryIdx?: number) {
  const { t } = useTranslation();
  return useListFilters({ queryNames: ['stream-list'], start: getLiveParams(categoryIdx), sorts: getLiveSorts(t) });
}

/** The filters of a list of replays or clips, of one category or of all. */
export function useVodFilters(type: VideoFileType, categoryIdx?: number) {
  const { t } = useTranslation();
  return useListFilters({
    queryNames: ['vod-list'],
    start: getVodParams(type, categoryIdx),
    sorts: getVodSorts(t),
    dateRanges: getDateRanges(t),
  });
}
