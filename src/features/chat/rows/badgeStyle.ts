import { StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  badge: { width: 18, height: 18, borderRadius: 4, verticalAlign: 'middle' },
  gap: { width: 4 },
});

/** A badge stands in a line of text or in a row of its own. */
export const badgeStyle = styles.badge;

/** For a view behind the badge: in a text a phone knows no margins. */
export const badgeGap = styles.gap;
