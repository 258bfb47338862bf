import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** What a form asks and tells, one below the other. It scrolls, and keeps the focused input above the keyboard. */
export const FormScroll = ({ children }: { children: ReactNode }) => (
  <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ body: { paddingHorizontal: 16, paddingVertical: 24, gap: 16 } });
