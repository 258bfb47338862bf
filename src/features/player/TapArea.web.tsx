import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { MOUSE_DRAG } from '@/platform/browser/mouseDrag';
import type { TapAreaProps } from './TapArea.types';

/** Listens in the capture phase, since a button within stops its click from bubbling up. */
export function TapArea({ onTap, onDrag, ...rest }: TapAreaProps) {
  const area = useRef<View>(null);
  const tap = useEffectEvent(onTap);
  const drag = useEffectEvent(() => onDrag?.());

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    const removals = new AbortController();
    const options = { capture: true, passive: true, signal: removals.signal };
    element.addEventListener('click', () => tap(), options);
    for (const type of ['wheel', 'touchmove', MOUSE_DRAG]) element.addEventListener(type, () => drag(), options);
    return () => removals.abort();
  }, []);

  return <View {...rest} ref={area} />;
}
