import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { BottomSheetFooter } from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ButtonProps } from '@/design/buttons/Button';
import { Button } from '@/design/buttons/Button';
import { useTheme } from '@/design/useTheme';
import { useIsCramped } from '@/hooks/useIsCramped';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useKeyboardStore } from '@/stores/useKeyboardStore';

interface FooterButton extends Pick<ButtonProps, 'hierarchy'> {
  text: string;
  disabled?: boolean;
  /** The space below the button, in place of the window's bottom inset. It doesn't count while the keyboard is up. */
  paddingBottom?: number;
  onPress: () => void;
}

function Footer({ text, hierarchy, disabled, paddingBottom, onPress, ...rest }: FooterButton & BottomSheetFooterProps) {
  const { theme } = useTheme();
  const { bottom } = useInsets();
  const isKeyboardUp = useKeyboardStore(({ keyboardHeight }) => keyboardHeight > 0);
  const isCramped = useIsCramped();
  const backgroundColor = theme['container/ctnBgQuaternary'];
  return (
    <BottomSheetFooter {...rest}>
      <View
        style={[
          styles.footer,
          { paddingBottom: isKeyboardUp ? 12 : (paddingBottom ?? (bottom || 12)), backgroundColor },
          isCramped && styles.gone,
        ]}
      >
        <Button size="48" width="100%" hierarchy={hierarchy} text={text} disabled={disabled} onPress={onPress} />
      </View>
    </BottomSheetFooter>
  );
}

/** One button pinned to the bottom of a sheet, to be handed to it as its `footerComponent`. */
export function useFooterButton({ text, hierarchy, disabled = false, paddingBottom, onPress }: FooterButton) {
  const handlers = useStableHandlers({ onPress });
  // A new renderer would build the footer anew, and a press on the old one would be lost.
  return useCallback(
    (props: BottomSheetFooterProps) => (
      <Footer {...props} {...handlers} {...{ text, hierarchy, disabled, paddingBottom }} />
    ),
    [handlers, text, hierarchy, disabled, paddingBottom],
  );
}

const styles = StyleSheet.create({ footer: { paddingTop: 12, paddingHorizontal: 16 }, gone: { display: 'none' } });
