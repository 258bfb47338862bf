import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { backKey } from '@/platform/backKey';
import { InsetsProvider, useSafeAreaInsets } from '@/platform/insets';
import { LiveNow } from './LiveNow';
import { LiveView } from './LiveView';

function Home() {
  const { top, bottom } = useSafeAreaInsets();
  const [channelId, setChannelId] = useState<string>();

  useEffect(() => {
    if (!channelId) return;
    return backKey.addHandler(() => {
      setChannelId(undefined);
      return true;
    });
  }, [channelId]);

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.content}>
        <LiveNow onOpen={(stream) => setChannelId(stream.channelId)} />
        {channelId && <LiveView channelId={channelId} />}
      </View>
    </View>
  );
}

export function App() {
  return (
    <InsetsProvider>
      <Home />
    </InsetsProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#17191c' },
  content: { flex: 1 },
});
