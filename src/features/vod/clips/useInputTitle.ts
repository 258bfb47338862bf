import { useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';

export function useInputTitle(title: string) {
  const [inputValueTitle, setInputValueTitle] = useState(title);
  return {
    inputValueTitle,
    isTitleBlank: inputValueTitle === '',
    onChangeValueTitle: ({ nativeEvent }: Pick<TextInputChangeEvent, 'nativeEvent'>) =>
      setInputValueTitle(nativeEvent.text),
    onResetValueTitle: () => setInputValueTitle(title),
  };
}
