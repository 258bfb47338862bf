import { useEffect, useState } from 'react';
import { orientationService } from '@/platform/orientation';

/** Whether the window is turned to the right, which decides on which side the screen's cut-out is. */
export function useIsLandscapeRight() {
  const [isLandscapeRight, setIsLandscapeRight] = useState(false);
  useEffect(
    () => orientationService.addLockListener((orientation) => setIsLandscapeRight(orientation === 'LANDSCAPE-RIGHT')),
    [],
  );
  return isLandscapeRight;
}
