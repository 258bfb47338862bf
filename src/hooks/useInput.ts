import { useEffect, useRef, useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';

/** How long typing must pause before a search follows it. */
const SEARCH_DELAY = 300;

type TextEvent = Pick<TextInputChangeEvent, 'nativeEvent'>;

/** The text of an input, and the text to search for, which follows the typing at a distance. */
export function useInput(initialText: string) {
  const [initial] = useState(initialText);
  const [inputValue, setInputValue] = useState(initial);
  const [searchValue, setSearchValue] = useState(initial);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = () => clearTimeout(pending.current);
  useEffect(() => cancel, []);

  const onChange = ({ nativeEvent }: TextEvent) => setInputValue(nativeEvent.text);

  const onDebounceChange = ({ nativeEvent: { text } }: TextEvent) => {
    cancel();
    setInputValue(text);
    pending.current = setTimeout(() => setSearchValue(text), SEARCH_DELAY);
  };

  const onReset = () => {
    cancel();
    setInputValue('');
    setSearchValue(initial);
  };

  return { inputValue, searchValue, onChange, onDebounceChange, onReset };
}
