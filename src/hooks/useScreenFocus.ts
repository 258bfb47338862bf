import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

interface ScreenEvents {
  onFocus?: () => void;
  /** Also when the screen is closed. */
  onBlur?: () => void;
}

/** Tells when the screen around the caller comes to the top, and when another one covers it. */
export function useScreenFocus({ onFocus, onBlur }: ScreenEvents) {
  const isFocused = useIsFocused();
  const enter = useEffectEvent(() => onFocus?.());
  const leave = useEffectEvent(() => onBlur?.());
  useEffect(() => {
    if (!isFocused) return;
    enter();
    return leave;
  }, [isFocused]);
}
