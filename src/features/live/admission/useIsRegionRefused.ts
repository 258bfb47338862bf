import { useState } from 'react';
import { useGetVideoCategoryDetail } from '@/api/queries/categories';

const REFUSED_IN_REGION = 'CHA43005';

/** A refusal holds until the server allows the category: that it can't be reached is no permission. */
export function useIsRegionRefused(channelId: string, categoryIdx?: number) {
  const { error, isSuccess } = useGetVideoCategoryDetail({ categoryIdx, id: channelId, staleTime: 0 });
  const [isRefused, setIsRefused] = useState(false);
  const isRefusedNow = !isSuccess && (isRefused || error?.code === REFUSED_IN_REGION);
  if (isRefusedNow !== isRefused) setIsRefused(isRefusedNow);
  return isRefusedNow;
}
