import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { BottomSheetFooter } from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/buttons/Button';
import { useTheme } from '@/design/useTheme';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { useInsets } from '@/stores/useDeviceStyleStore';

interface FooterButton {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

function Footer({ text, disabled, onPress, ...rest }: FooterButton & BottomSheetFooterProps) {
  const { theme } = useTheme();
  const { bottom } = useInsets();
  const backgroundColor = theme['container/ctnBgQuaternary'];
  return (
    <BottomSheetFooter {...rest}>
      <View style={[styles.footer, { paddingBottom: bottom || 12, backgroundColor }]}>
        <Button size="48" width="100%" text={text} disabled={disabled} onPress={onPress} />
      </View>
    </BottomSheetFooter>
  );
}

/** One button pinned to the bottom of a sheet, to be handed to it as its `footerComponent`. */
export function useFooterButton({ text, disabled = false, onPress }: FooterButton) {
  const handlers = useStableHandlers({ onPress });
  // A new renderer would build the footer anew, and a press on the old one would be lost.
  return useCallback(
    (props: BottomSheetFooterProps) => <Footer {...props} {...handlers} text={text} disabled={disabled} />,
    [handlers, text, disabled],
  );
}

const styles = StyleSheet.create({ footer: { paddingTop: 12, paddingHorizontal: 16 } });
