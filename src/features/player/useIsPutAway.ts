import { useAppState } from '@/hooks/useAppState';
import { IsAndroid } from '@/platform/system';
import { usePipState } from '@/stores/usePipStore';

/**
 * Whether the viewer has left the application on Android while the sign-in covered the player. The player gets no small
 * window then, and would be heard without being seen.
 */
export function useIsPutAway() {
  const { isCustomPip } = usePipState();
  const { appState } = useAppState();
  return IsAndroid && !isCustomPip && appState === 'background';
}
