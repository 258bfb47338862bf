import { useEffect, useState } from 'react';
import { orientationService } from '@/platform/orientation';

/** On which side the window lies: that decides where the screen's cut-out is. */
export function useIsLandscapeRight() {
  const [isLandscapeRight, setIsLandscapeRight] = useState(false);
  useEffect(
    () => orientationService.addLockListener((orientation) => setIsLandscapeRight(orientation === 'LANDSCAPE-RIGHT')),
    [],
  );
  return isLandscapeRight;
}
