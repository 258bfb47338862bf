import { ApiVideoLiveStreamView } from '@api.video/react-native-livestream';
import type { Ref } from 'react';
import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { BROADCAST_QUALITY, toBitsPerSecond } from '../studioQuality';
import { phoneStream, reportFailure } from './phoneStudio';
import { usePhoneCamera } from './usePhoneCamera';

/** Shows the camera's picture, and sends it as the stream. */
export function PhoneCameraView({ ref, ...props }: ViewProps & { ref?: Ref<View> }) {
  const { isOpen, side, isMuted, quality } = usePhoneCamera();
  const { width, height, bitrate } = BROADCAST_QUALITY[quality];
  return (
    <View {...props} ref={ref}>
      {isOpen && (
        <ApiVideoLiveStreamView
          ref={phoneStream}
          style={StyleSheet.absoluteFill}
          camera={side}
          isMuted={isMuted}
          video={{ fps: 30, resolution: { width, height }, bitrate: toBitsPerSecond(bitrate), gopDuration: 2 }}
          enablePinchedZoom={false}
          onConnectionFailed={reportFailure}
          onDisconnect={reportFailure}
        />
      )}
    </View>
  );
}
