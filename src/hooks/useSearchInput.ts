import { useState } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { useLater } from './useLater';

/** How long typing must pause before a search follows it. These searches cost more than those of `useInput`. */
const SEARCH_DELAY = 1000;

/** The text of an input, and the search that follows once typing has paused for a second. */
export function useSearchInput(initialText: string) {
  const [initial] = useState(initialText);
  const [keyword, setKeyword] = useState(initial);
  const [currentSearch, setCurrentSearch] = useState(initial);
  const later = useLater();

  const onChange = ({ nativeEvent: { text } }: Pick<TextInputChangeEvent, 'nativeEvent'>) => {
    setKeyword(text);
    later(() => setCurrentSearch(text), SEARCH_DELAY);
  };

  const onReset = () => {
    setKeyword(initial);
    setCurrentSearch(initial);
    /** Cancels the search that still waits for a pause in the typing. */
    later(() => undefined, 0);
  };

  return { keyword, currentSearch, onChange, onReset };
}
