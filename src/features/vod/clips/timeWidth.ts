import type { TextStyle } from 'react-native';

/** Makes the field of a time as wide as its text, as a phone does by itself. */
export const timeWidth: TextStyle = {};
