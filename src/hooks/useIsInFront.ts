import { useIsFocused } from '@react-navigation/native';
import { useIsPlayerInFront } from '@/stores/useCoverStore';

/** Neither another page nor a player covers the caller's screen, and the back key is meant for it. */
export function useIsInFront(): boolean {
  const isPlayerInFront = useIsPlayerInFront();
  return useIsFocused() && !isPlayerInFront;
}
