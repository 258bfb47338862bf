import type { TextInput } from 'react-native';

/** Changes what an input shows without drawing it anew. */
export const writeText = (input: TextInput | null, text: string) => input?.setNativeProps({ text });
