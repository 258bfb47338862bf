import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { signIn } from '@/api/testSignIn';
import { KeyboardSpacer } from '@/components/containers/KeyboardSpacer';
import { Text } from '@/design/Text';
import { ChatEmoticonInput, EmoticonPanel, EmoticonToggle, useEmoticonInputLive } from '@/features/chat/chatInput';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useIsSignedIn } from '@/stores/useUserStore';

function Chat() {
  const { bottom } = useInsets();
  const input = useEmoticonInputLive({ channelId: 'ann' });
  const [sent, setSent] = useState<string[]>([]);
  const [isConnected, setIsConnected] = useState(true);
  const [lose, setLose] = useState<() => void>();
  const line = useRef<Promise<boolean>>(undefined);
  const send = (text: string) => {
    if (!isConnected || line.current) return isConnected && line.current!;
    setSent((texts) => [...texts, text]);
    return Promise.resolve(true);
  };
  /** The line takes texts and gives no answer, until it is known to be lost. */
  const die = () => {
    line.current = new Promise((resolve) => setLose(() => () => resolve(false)));
  };
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <View style={styles.list} onTouchEnd={input.onChatTouch}>
        <Text color="label/labelPrimary" onPress={() => setIsConnected(!isConnected)}>
          {isConnected ? 'Connected' : 'Alone'}
        </Text>
        <Text color="label/labelPrimary" onPress={lose ?? die}>
          {lose ? 'Lose the line' : 'Let the line die'}
        </Text>
        <Text color="label/labelPrimary" onPress={() => void signIn('tom')}>
          Change hands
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
      <KeyboardSpacer />
      <EmoticonPanel
        input={input}
        channelId="ann"
        isSubscribed
        style={{ marginBottom: -Math.min(bottom, input.panelHeight) }}
      />
    </View>
  );
}

export default function ChatInput() {
  const isSignedIn = useIsSignedIn();
  useEffect(() => void signIn('bob'), []);
  return isSignedIn && <Chat />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1, justifyContent: 'flex-end', padding: 12, gap: 8 },
  input: { padding: 12 },
});
