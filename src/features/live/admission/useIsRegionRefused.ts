import { useState } from 'react';
import { useGetVideoCategoryDetail } from '@/api/queries/categories';

const REFUSED_IN_REGION = 'CHA43005';

/** Whether the category is refused in the viewer's region. Only the server's permission ends that, no lost answer. */
export function useIsRegionRefused(channelId: string, categoryIdx?: number) {
  const { error, isSuccess } = useGetVideoCategoryDetail({ categoryIdx, id: channelId, staleTime: 0 });
  const [isRefused, setIsRefused] = useState(false);
  const isRefusedNow = !isSuccess && (isRefused || error?.code === REFUSED_IN_REGION);
  if (isRefusedNow !== isRefused) setIsRefused(isRefusedNow);
  return isRefusedNow;
}
