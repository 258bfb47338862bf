import { useAppState } from '@/hooks/useAppState';
import { IsAndroid } from '@/platform/system';
import { usePipState } from '@/stores/usePipStore';

/**
 * Whether somebody has left an Android application whose player stands behind the sign-in. It has no small window then,
 * and would be heard without being seen.
 */
export function useIsPutAway() {
  const { isCustomPip } = usePipState();
  const { appState } = useAppState();
  return IsAndroid && !isCustomPip && appState === 'background';
}
