import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { BcInputBox } from '@/features/chat/inputs/BcInputBox';
import { ChatInput } from '@/features/chat/inputs/ChatInput';
import { ChatEmoticonInput } from '@/features/chat/inputs/plainText/ChatEmoticonInput';

const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 15 16"><circle cx="7" cy="8" r="7" fill="#d1ff00"/></svg>',
)}`;

export default function PlainInputs() {
  const [text, setText] = useState('');
  const [told, setTold] = useState<string[]>([]);
  const emojiStringMapRef = useRef({ '1f600': picture });
  const tell = (what: string) => setTold((all) => [...all, what]);
  return (
    <View style={styles.page}>
      {told.map((what, index) => (
        <Text key={index} color="label/labelPrimary">
          {what}
        </Text>
      ))}
      <ChatEmoticonInput
        inputValue={text}
        emojiStringMapRef={emojiStringMapRef}
        onChangeText={setText}
        onClikSendButton={(sent) => tell(`Sent: ${sent}`)}
      />
      <ChatInput type="comment" inputStatusType="comment" onClikSendButton={(sent) => tell(`Commented: ${sent}`)} />
      <ChatInput inputStatusType="login" onPress={() => tell('Asked to sign in')} />
      <BcInputBox placeholder="One line" />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'flex-end', gap: 12, padding: 12 } });
