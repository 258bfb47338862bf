import { StyleSheet } from 'react-native';

/** The forms in which an owner edits the channel. */
export const formStyles = StyleSheet.create({ body: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 } });
