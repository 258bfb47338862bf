import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { BottomSheetFooter, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/buttons/Button';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { IsIos } from '@/platform/system';
import { useDeviceStyleStore, useInsets } from '@/stores/useDeviceStyleStore';
import { BottomSheet } from './BottomSheet';
import type { SheetHandle } from './Sheet';

interface BottomSheetInfoProps {
  ref?: Ref<SheetHandle>;
  title?: string;
  /** One paragraph each. */
  description?: string[];
  showFooterButton?: boolean;
  buttonText?: string;
  onClickButtom?: () => void;
}

interface FooterProps extends BottomSheetFooterProps {
  text: string;
  onPress: () => void;
}

function Footer({ text, onPress, ...rest }: FooterProps) {
  const { theme } = useTheme();
  const { bottom } = useInsets();
  const paddingBottom = IsIos ? 34 : bottom || 12;
  return (
    <BottomSheetFooter {...rest}>
      <Row style={[styles.footer, { paddingBottom, backgroundColor: theme['container/ctnBgQuaternary'] }]}>
        <Button size="48" hierarchy="tertiary" width="100%" text={text} onPress={onPress} />
      </Row>
    </BottomSheetFooter>
  );
}

/** A title, lines of text and, if wanted, one button. */
export function BottomSheetInfo({
  ref,
  title,
  description = [],
  showFooterButton = false,
  buttonText = '',
  onClickButtom,
}: BottomSheetInfoProps) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const sides = { paddingHorizontal: horizontalMode ? 56 : 16 };

  const handlers = useStableHandlers({ onPress: () => onClickButtom?.() });
  // A new renderer would build the footer anew, and a press on the old one would be lost.
  const renderFooter = useCallback(
    (props: BottomSheetFooterProps) => <Footer {...props} {...handlers} text={buttonText} />,
    [handlers, buttonText],
  );

  return (
    <BottomSheet
      ref={ref}
      snapPoints={[horizontalMode ? '55%' : showFooterButton ? '45%' : '35%']}
      footerComponent={showFooterButton ? renderFooter : undefined}
    >
      <View style={styles.content}>
        <View style={[styles.title, sides]}>
          <Text type="heading/h_lg_sb" color="fill/fillPrimary">
            {title}
          </Text>
        </View>
        <BottomSheetScrollView
          enableFooterMarginAdjustment={showFooterButton}
          contentContainerStyle={{ ...styles.lines, ...sides }}
        >
          {description.map((line, index) => (
            <View key={index} style={styles.line}>
              <Text type="label/lb_sm_r" color="label/labelSecondary">
                {line}
              </Text>
            </View>
          ))}
        </BottomSheetScrollView>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  title: { paddingVertical: 8 },
  lines: { paddingTop: 12, paddingBottom: 16 },
  line: { flex: 1 },
  footer: { alignItems: 'center', paddingTop: 12, paddingHorizontal: 16 },
});
