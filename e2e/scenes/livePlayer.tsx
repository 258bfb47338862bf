import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/buttons/Button';
import { Toast } from '@/design/toast/Toast';
import { LivePortal } from '@/features/live/LivePortal';
import { useLiveViewControls } from '@/features/live/useLiveViewControls';
import { VideoView } from '@/features/live/VideoView';

/** The live view, opened by a press on a channel's name. */
export default function LivePlayerScene() {
  const { handleOpenLiveView } = useLiveViewControls();
  return (
    <>
      <View style={styles.page}>
        {['ann', 'mia'].map((channelId) => (
          <Button key={channelId} text={channelId} onPress={() => handleOpenLiveView(channelId)} />
        ))}
      </View>
      <VideoView onLive={handleOpenLiveView} />
      <LivePortal />
      <Toast />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, gap: 8 } });
