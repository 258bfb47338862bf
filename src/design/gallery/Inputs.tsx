import type { ReactNode } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { IcoGem, IcoKeyboard, IcoSmile } from '../icons';
import { EditorTextArea } from '../inputs/EditorTextArea';
import { EmojiTextArea } from '../inputs/EmojiTextArea';
import type { InputBoxProps } from '../inputs/InputBox';
import { InputBox } from '../inputs/InputBox';
import { InputLabelGroup } from '../inputs/InputLabelGroup';
import type { TextAreaProps } from '../inputs/TextArea';
import { TextArea } from '../inputs/TextArea';
import { Section } from './Section';

const Field = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text type="caption/cp_xs_r" color="label/labelTertiary">
      {name}
    </Text>
    {children}
  </View>
);

function Box({ name, value: start = '', ...rest }: InputBoxProps & { name: string }) {
  const [value, setValue] = useState(start);
  return (
    <Field name={name}>
      <InputBox editable placeholder="Placeholder" {...rest} value={value} onChangeText={setValue} />
    </Field>
  );
}

function Area({ name, value: start = '', ...rest }: TextAreaProps & { name: string }) {
  const [value, setValue] = useState(start);
  return (
    <Field name={name}>
      <TextArea placeholder="Placeholder" {...rest} value={value} onChangeText={setValue} />
    </Field>
  );
}

function ChatInput() {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <EmojiTextArea
      placeholder="Send a message"
      icon={IcoSmile}
      isFocused={isFocused}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
    />
  );
}

const lines = 'First line\nSecond line\nThird line';

export const Inputs = () => (
  <>
    <Section title="InputBox">
      <Box name="56" value="Text" />
      <Box name="48, always with a clear button" size="48" value="Text" alwayShowDeleteIcon />
      <Box name="40, rounded" size="40" rounded />
      <Box name="Error" inputType="error" value="Text" />
      <Box name="Success" inputType="success" value="Text" />
      <Box name="Secure" secureText value="Password" />
      <Box name="With the time left" isTimebox timeDisplay="02:59" value="123456" />
      <Box name="Can't be edited" editable={false} value="Text" />
      <Box name="With an icon">
        <Icon icon={IcoGem} size={20} style={styles.icon} />
      </Box>
      <Field name="InputLabelGroup">
        <InputLabelGroup labelText="Nickname" isInfoIcon textCounter={0} maxLength={200} editable />
        <InputLabelGroup labelText="Nickname" isInfoIcon textCounter={0} maxLength={200} />
      </Field>
    </Section>
    <Section title="TextArea, EmojiTextArea, EditorTextArea">
      <Area name="44" icon={IcoSmile} />
      <Area name="44, grown" icon={IcoKeyboard} value={lines} />
      <Area name="48, outline" size="48" type="outline" value={`${lines}\n${lines}\n${lines}`} />
      <Area name="104" size="104" icon={IcoSmile} value={lines} />
      <Area name="none" size="none" value={lines} />
      <Field name="EmojiTextArea">
        <ChatInput />
        <EmojiTextArea placeholder="Not now" editable={false} icon={IcoSmile} />
      </Field>
      <Field name="EditorTextArea">
        <EditorTextArea placeholder="Several lines" />
      </Field>
    </Section>
  </>
);

const styles = StyleSheet.create({ field: { width: 280, gap: 6 }, icon: { marginRight: 8 } });
