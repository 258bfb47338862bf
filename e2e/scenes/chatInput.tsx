import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Auth } from '@/api/endpoints/Auth';
import { queryClient } from '@/app/queryClient';
import { Text } from '@/design/Text';
import { ChatEmoticonInput } from '@/features/chat/ChatEmoticonInput';
import { EmoticonPanel } from '@/features/chat/EmoticonPanel';
import { EmoticonToggle } from '@/features/chat/EmoticonToggle';
import { useEmoticonInputLive } from '@/features/chat/emoticonInputs';
import { IsIos } from '@/platform/system';
import { setAccessToken } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { DEMO_PASSWORD } from '@service/world/seed/members';

async function signIn() {
  const { accessToken, userInfo, channel } = await Auth.SignInApi({ email: 'bob@kivo.test', password: DEMO_PASSWORD });
  await setAccessToken(accessToken);
  useUserStore.getState().setUser({ userInfo, channel });
}

function Chat() {
  const input = useEmoticonInputLive({ channelId: 'ann' });
  const [sent, setSent] = useState<string[]>([]);
  const [isConnected, setIsConnected] = useState(true);
  const send = (text: string) => {
    if (isConnected) setSent((texts) => [...texts, text]);
    return isConnected;
  };
  return (
    <View style={[styles.page, { paddingBottom: IsIos ? input.keyboardHeight : 0 }]}>
      <View style={styles.list} onTouchEnd={input.onChatTouch}>
        <Text color="label/labelPrimary" onPress={() => setIsConnected(!isConnected)}>
          {isConnected ? 'Connected' : 'Alone'}
        </Text>
        {sent.map((text, index) => (
          <Text key={index} color="label/labelPrimary">
            {text}
          </Text>
        ))}
      </View>
      <View style={styles.input}>
        <ChatEmoticonInput
          inputRef={input.textAreaRef}
          placeholder="Start Chatting"
          isGemButton
          isGemActive
          isEmoticonKeyboard={input.isEmoticonKeyboard}
          onInputPress={input.onInputPress}
          onChange={input.onChangeEmoticon}
          onChatSubmit={() => input.submitText(send)}
        >
          <EmoticonToggle {...input} />
        </ChatEmoticonInput>
      </View>
      <EmoticonPanel input={input} channelId="ann" isSubscribed />
    </View>
  );
}

export default function ChatInput() {
  const isSignedIn = useUserStore(({ channel }) => !!channel);
  useEffect(() => void signIn(), []);
  return <QueryClientProvider client={queryClient}>{isSignedIn && <Chat />}</QueryClientProvider>;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1, justifyContent: 'flex-end', padding: 12, gap: 8 },
  input: { padding: 12 },
});
