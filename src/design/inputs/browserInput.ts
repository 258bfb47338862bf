import type { TextInputProps } from 'react-native';

/** What a browser must be told of a text input. A phone knows it by itself. */
export const getBrowserInput = (_input: TextInputProps): object => ({});
