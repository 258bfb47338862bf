import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/buttons/Button';
import { InputBox } from '@/design/inputs/InputBox';
import { useInput } from '@/hooks/useInput';
import { keyboard } from '@/platform/keyboard';

interface SearchInputProps {
  placeholder: string;
  buttonText: string;
  onSubmit: (text: string) => void;
  /** Ends the search when the field is cleared. With it the button needs a text, and the search key clears the text. */
  onReset?: () => void;
}

/** A field and its button. The list follows when one of them sends the text, not while it is typed. */
export function SearchInput({ placeholder, buttonText, onSubmit, onReset }: SearchInputProps) {
  const input = useInput('');
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <InputBox
          bottmSheetMode
          size="48"
          aria-label={placeholder}
          placeholder={placeholder}
          returnKeyType="search"
          submitBehavior="submit"
          value={input.inputValue}
          onChange={input.onChange}
          onClear={() => {
            input.onReset();
            onReset?.();
          }}
          onSubmitEditing={() => {
            onSubmit(input.inputValue);
            if (onReset) input.onReset();
          }}
        />
      </View>
      <Button
        size="48"
        text={buttonText}
        onPress={() => {
          if (onReset && !input.inputValue) return;
          keyboard.dismiss();
          onSubmit(input.inputValue);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { flex: 1 },
});
