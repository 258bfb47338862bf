import { useState } from 'react';
import { useAppState } from '@/hooks/useAppState';
import { IsAndroid } from '@/platform/system';
import { usePipState } from '@/stores/usePipStore';
import type { FloatingView } from './state/createFloatingView';

/**
 * Whether a player would be heard without being seen: the viewer has left the application on Android while the sign-in
 * covered the player, or an alert stood in place of its picture. Until they return there is no small window for it,
 * even if the picture comes back.
 */
export function useIsPutAway({ useMedia }: FloatingView, hasAlert: boolean) {
  const { isCustomPip } = usePipState();
  const { appState } = useAppState();
  const isPipMode = useMedia((state) => state.isPipMode);
  const [isHidden, setIsHidden] = useState(false);
  const isAway = IsAndroid && appState === 'background';
  const isHiddenNow = !isCustomPip || hasAlert || (isAway && isHidden);
  // In the small window the viewer sees an alert as well as the picture after it.
  if (!isPipMode && isHiddenNow !== isHidden) setIsHidden(isHiddenNow);
  return isAway && isHidden;
}
