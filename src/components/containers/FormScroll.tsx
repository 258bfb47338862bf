import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HandScrollView, hasKeyboardRoom } from '@/platform/scroll';
import { useKeyboardStore } from '@/stores/useKeyboardStore';
import { MiniPlayerSpacer } from './MiniPlayerSpacer';

/** What a form asks and tells, one below the other. It scrolls, and keeps the focused input above the keyboard. */
export function FormScroll({ children }: { children: ReactNode }) {
  const height = useKeyboardStore((state) => state.keyboardHeight);
  return (
    <>
      <HandScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.body}
      >
        {children}
        <MiniPlayerSpacer />
      </HandScrollView>
      {/* Forms reach down to the window's edge. */}
      {!hasKeyboardRoom && <View style={{ height }} />}
    </>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 16, paddingVertical: 24, gap: 16 } });
