import type { TextInputProps } from 'react-native';

/** What a page must be told of a text input. A phone knows it by itself. */
export const getPageInput = (_input: TextInputProps): object => ({});
