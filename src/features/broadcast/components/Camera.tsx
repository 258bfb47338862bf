import type { Ref } from 'react';
import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { CustomCameraView } from '@/native/CustomCameraView';
import type { Size } from '@/platform/window/types';

interface CameraProps extends Pick<ViewProps, 'onLayout'> {
  /** The native view, whose handle the studio needs. */
  ref?: Ref<View>;
  size: Size;
  topPadding: number;
}

/** The preview of the stream. */
export const Camera = ({ ref, size, topPadding, onLayout }: CameraProps) => (
  <View style={[styles.box, size, { marginTop: topPadding }]}>
    <CustomCameraView ref={ref} onLayout={onLayout} style={size} />
  </View>
);

const styles = StyleSheet.create({ box: { position: 'absolute', overflow: 'hidden', backgroundColor: '#000' } });
