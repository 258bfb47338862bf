import type { TextInput } from 'react-native';

/** In a browser the handle of an input is its element. */
export function writeText(input: TextInput | null, text: string) {
  if (input) (input as unknown as HTMLInputElement).value = text;
}
