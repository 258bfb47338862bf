import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useLater } from '@/hooks/useLater';
import { DOUBLE_TAP_TIME, SINGLE_TAP_TIME } from '../limits';

type Press = (event: GestureResponderEvent) => void;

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
