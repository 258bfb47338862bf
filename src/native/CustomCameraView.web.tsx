import type { Ref } from 'react';
import { useCallback } from 'react';
import type { ViewProps } from 'react-native';
import { View } from 'react-native';
import { getStudioCanvas } from './studio/getStudioCanvas';

/** Shows what the browser's studio draws. */
export function CustomCameraView({ ref, ...props }: ViewProps & { ref?: Ref<View> }) {
  const show = useCallback((view: View | null) => {
    (view as unknown as HTMLElement | null)?.append(getStudioCanvas());
  }, []);
  return (
    <View {...props} ref={ref}>
      <View ref={show} style={{ flex: 1 }} />
    </View>
  );
}
