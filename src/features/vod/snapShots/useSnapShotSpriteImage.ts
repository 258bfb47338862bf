import { useState } from 'react';
import type { SnapShotBoundaryInfo } from '@/api/records/snapShots';
import { getSnapShotUrl } from './snapShots';
import type { SnapShotSource } from './useSnapShotInfo';
import { useSnapShotInfo } from './useSnapShotInfo';

/** One picture of a video: that of the moment set last. */
export function useSnapShotSpriteImage(source: SnapShotSource) {
  const { data, isError, isSuccess } = useSnapShotInfo<SnapShotBoundaryInfo>('boundaries', source);
  const [progressBarImagesUrl, setUrl] = useState('');
  const setProgressBarSpriteImagesUrl = (seconds: number) => {
    if (data) setUrl(getSnapShotUrl(data, seconds));
  };
  return { progressBarImagesUrl, setProgressBarSpriteImagesUrl, isError, isSuccess };
}
