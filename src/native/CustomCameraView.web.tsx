import type { Ref } from 'react';
import { useCallback } from 'react';
import type { ViewProps } from 'react-native';
import { View } from 'react-native';
import { getStudioPreview } from './studio/getStudioPreview';

/** Shows what the browser's studio draws. */
export function CustomCameraView({ ref, ...props }: ViewProps & { ref?: Ref<View> }) {
  const show = useCallback((view: View | null) => {
    (view as unknown as HTMLElement | null)?.append(getStudioPreview());
  }, []);
  return (
    <View {...props} ref={ref}>
      <View ref={show} style={{ flex: 1 }} />
    </View>
  );
}
