import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DescriptionTextList } from '@/components/fields/DescriptionTextList';
import { FormField } from '@/components/fields/FormField';
import { HelperText } from '@/components/fields/HelperText';
import { HelperTextList } from '@/components/fields/HelperTextList';
import { NoticeTextBox } from '@/components/fields/NoticeTextBox';
import { SearchList } from '@/components/fields/SearchList';
import { TextField } from '@/components/fields/TextField';
import { TextFieldBirth } from '@/components/fields/TextFieldBirth';
import { Tooltip } from '@/components/fields/Tooltip';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import type { FieldState } from '@/hooks/useForm';
import { useForm } from '@/hooks/useForm';

const games = ['Chess', 'Checkers', 'Go', 'Draughts', 'Backgammon', 'Cards', 'Dice'].map((name) => ({ name }));
const notices = [
  { title: 'Your channel', contents: ['Its address is free for others after 30 days.', 'Its videos are deleted.'] },
  { title: 'Your gems', contents: ['Gems that remain expire and can not be paid back, whatever was paid for them.'] },
];

const empty: FieldState = { value: '', inputType: 'default', isValidate: true, editable: true, errorMessage: '' };

/** The fields of a one-time code. The button refuses every address. */
function CodeForm() {
  const { form, onChange, onReset } = useForm({ email: empty, code: empty });
  const codeInput = useRef<TextInput>(null);
  return (
    <>
      <FormField
        kind="email"
        field={form.email}
        placeholder="Address"
        hint="The code goes there."
        lines={[{ text: 'One code a minute', status: 'success', isStatus: true }]}
        next={codeInput}
        onChangeText={(value) => onChange({ name: 'email', value })}
        onClear={() => onReset('email')}
        button={
          <Button
            hierarchy="secondary"
            text="Verify"
            onPress={() => onChange({ name: 'email', inputType: 'error', errorMessage: 'Nobody has this address.' })}
          />
        }
      />
      <FormField
        kind="code"
        field={form.code}
        inputRef={codeInput}
        placeholder="Code"
        timeLeft="04:59"
        onChangeText={(value) => onChange({ name: 'code', value })}
      />
    </>
  );
}

export default function Fields() {
  const [birthValue, setBirthValue] = useState({ year: '', month: '', day: '' });
  const [name, setName] = useState('Ann');
  const [exits, setExits] = useState(0);
  const [game, setGame] = useState('');
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TextFieldBirth
        birthValue={birthValue}
        onChangeBirthData={(part, digits) => setBirthValue((current) => ({ ...current, [part]: digits }))}
        onFocusOut={() => setExits((count) => count + 1)}
      >
        <HelperTextList
          textList={[
            { text: 'You must be 14 or older.' },
            { text: 'This day does not exist.', status: 'error', isStatus: true },
            { text: 'Eight letters or more, a digit, and one that is neither', status: 'success', isStatus: true },
            { text: 'Nobody else sees it.', status: 'accent', isStatus: true },
          ]}
        />
      </TextFieldBirth>
      <Text color="label/labelPrimary">{`Left ${exits} times`}</Text>
      <CodeForm />
      <TextField labelText="Nickname" isInfoIcon value={name} onChangeText={setName} editable>
        <HelperText text="Free to use" isIcon />
      </TextField>
      <View style={styles.tooltip}>
        <Tooltip label="Last sign in" isIcoClose />
      </View>
      <SearchList dataSearchList={games} onPressSearchListItem={(item) => setGame(item.name)} />
      <Text color="label/labelPrimary">{`Game: ${game}`}</Text>
      <NoticeTextBox textList={notices} height={160} />
      <DescriptionTextList textList={['One line', 'Another line']} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  tooltip: { flexDirection: 'row' },
});
