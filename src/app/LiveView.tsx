import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, Text, TextInput, View } from 'react-native';
import { DevuDaviSDK } from '@/features/chat/relay/DevuDaviSDK';
import { device } from '@/platform/device';
import { settings } from '@/platform/settings';
import { Video } from '@/platform/video';

interface Message {
  id: string;
  author: string;
  text: string;
}

function useChat(channelId: string) {
  const [messages, setMessages] = useState<Message[]>([]);
  const relay = useRef<DevuDaviSDK>(null);

  useEffect(() => {
    const sdk = new DevuDaviSDK({
      nexusUrl: settings.NEXUS_BASE_URL,
      disableInit: false,
      clientType: 3,
      country: 'US',
      debug: false,
    });
    relay.current = sdk;
    sdk.on(DevuDaviSDK.Events.NEXUS_SOCKET_OPEN, async () => {
      const clientId = await device.getUniqueId();
      await sdk.channel.in(channelId, { clientId, token: '', viewerId: '' });
    });
    sdk.on(DevuDaviSDK.Events.CHAT_MESSAGE, (_, { data }) => {
      const message = { id: data.logIdentity, author: data.viewerInfo.chatNickname, text: data.chatMessage };
      setMessages((shown) => [...shown.slice(-99), message]);
    });
    sdk.connect();
    return () => sdk.close();
  }, [channelId]);

  return { messages, send: (text: string) => relay.current?.channel.chat(text) };
}

/** A live stream above the list, beside its chat. */
export function LiveView({ channelId }: { channelId: string }) {
  const { messages, send } = useChat(channelId);
  const [text, setText] = useState('');

  return (
    <View style={styles.view}>
      <Video
        source={{ uri: `${settings.API_BASE_URL}/media/live/${channelId}/master.m3u8` }}
        style={styles.video}
        muted
      />
      <FlatList
        data={messages}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.chat}
        renderItem={({ item }) => (
          <Text style={styles.message}>
            <Text style={styles.author}>{item.author} </Text>
            {item.text}
          </Text>
        )}
      />
      <TextInput
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => {
          send(text);
          setText('');
        }}
        placeholder="Say something"
        placeholderTextColor="#757b8a"
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  video: { width: '100%', aspectRatio: 16 / 9, backgroundColor: '#0c0d0e' },
  chat: { padding: 12, gap: 8 },
  author: { color: '#9196a1' },
  message: { color: '#fcfcfd', fontSize: 15 },
  input: { margin: 12, padding: 12, borderRadius: 8, backgroundColor: '#2f3137', color: '#fcfcfd', fontSize: 15 },
});
