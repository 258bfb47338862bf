import { useState } from 'react';

interface Token {
  value: string;
  isTag: boolean;
}

/**
 * Cuts a text into words, single blanks and tags, which begin with the marker, a single character. Given a list, only
 * what stands in it counts as a tag.
 */
export function tagSplit(text: string, marker: string, tags?: string[]): Token[] {
  const mark = marker.replace(/[\\^$.*+?()[\]{}|-]/, '\\$&');
  const tokens = text.match(new RegExp(`${mark}[^\\s${mark}]*|[^\\s${mark}]+|\\s`, 'g')) ?? [];
  return tokens.map((value) => ({
    value,
    isTag: value.includes(marker) && (tags?.includes(value.replace(marker, '')) ?? true),
  }));
}

/** The text of an input in which "@" begins a tag, whole and in its pieces. */
export function useTagInput({ tags }: { tags?: string[] } = {}) {
  const [inputValue, setInputValue] = useState('');
  const [textArr, setTextArr] = useState<Token[]>([]);

  const onChangeText = (text: string) => {
    setInputValue(text);
    setTextArr(tagSplit(text, '@', tags));
  };

  return { inputValue, textArr, onChangeText };
}
