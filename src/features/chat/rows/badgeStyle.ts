import { StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  badge: { width: 18, height: 18, marginRight: 4, borderRadius: 4, verticalAlign: 'middle' },
});

/** A badge stands in a line of text or in a row of its own. */
export const badgeStyle = styles.badge;
