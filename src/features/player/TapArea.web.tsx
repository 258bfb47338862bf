import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { TapAreaProps } from './TapArea.types';

/** A button within keeps a click to itself, so it is caught on its way there. */
export function TapArea({ onTap, ...rest }: TapAreaProps) {
  const area = useRef<View>(null);
  const tap = useEffectEvent(onTap);

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    const listener = () => tap();
    element.addEventListener('click', listener, true);
    return () => element.removeEventListener('click', listener, true);
  }, []);

  return <View {...rest} ref={area} />;
}
