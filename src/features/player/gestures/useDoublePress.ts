import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useLater } from '@/hooks/useLater';

type Press = (event: GestureResponderEvent) => void;

/** Two taps in this time are one double tap. */
const DOUBLE_TAP_TIME = 500;

/** What a single tap does waits only so long for a second one: a slow double tap sees it happen. */
const SINGLE_TAP_TIME = 250;

/** Tells single from double taps, for whoever wants to know of both. */
export function useDoublePress(onPress: Press, onDoublePress: Press | undefined): Press {
  const later = useLater();
  const last = useRef(-Infinity);

  return (event) => {
    if (!onDoublePress) return onPress(event);
    const isSecond = event.timeStamp - last.current <= DOUBLE_TAP_TIME;
    last.current = isSecond ? -Infinity : event.timeStamp;
    later(() => (isSecond ? onDoublePress : onPress)(event), isSecond ? 0 : SINGLE_TAP_TIME);
  };
}
