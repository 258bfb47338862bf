import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/buttons/Button';
import { Toast } from '@/design/toast/Toast';
import { getVodPlaylist } from '@/features/vod/hooks/getVodPlaylist';
import { useVodViewControls } from '@/features/vod/useVodViewControls';
import { VodPortal } from '@/features/vod/VodPortal';
import { loadCategories } from '@/hooks/categories/loadCategories';
import { Video } from '@/platform/video';

const numbers = [101, 301, 302, 307, 309, 310, 311, 312];

/** The video view, opened by a press on a video's number. "Bare" plays one with nothing around it. */
export default function VideoPlayerScene() {
  const { handleOpenVodView } = useVodViewControls();
  const [isBare, setIsBare] = useState(false);
  useEffect(() => void loadCategories(), []);
  return (
    <>
      <View style={styles.page}>
        {numbers.map((vodNo) => (
          <Button key={vodNo} size="32" text={String(vodNo)} onPress={() => handleOpenVodView(vodNo)} />
        ))}
        <Button size="32" text="Bare" onPress={() => setIsBare(true)} />
        {isBare && <Video source={{ uri: getVodPlaylist('ann', 101) }} style={styles.video} />}
      </View>
      <VodPortal />
      <Toast />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, gap: 8 }, video: { width: '100%', height: 225 } });
