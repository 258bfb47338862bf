import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { IsIos } from '@/platform/system';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { BottomSheet } from './BottomSheet';
import type { SheetHandle } from './Sheet';
import { useBottomRoom } from './useBottomRoom';
import { useFooterButton } from './useFooterButton';
import { useSheetSides } from './useSheetSides';

interface BottomSheetInfoProps {
  ref?: Ref<SheetHandle>;
  title?: string;
  /** One paragraph each, to stand within a `Text`. */
  description?: ReactNode[];
  showFooterButton?: boolean;
  buttonText?: string;
  onClickButtom?: () => void;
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
  const bottomRoom = useBottomRoom();
  const sides = { paddingHorizontal: horizontalMode ? 56 : 16 };

  const renderFooter = useFooterButton({
    text: buttonText,
    hierarchy: 'tertiary',
    paddingBottom: IsIos ? 34 : undefined,
    onPress: () => onClickButtom?.(),
  });

  return (
    <BottomSheet
      ref={ref}
      style={useSheetSides()}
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
          contentContainerStyle={{ ...styles.lines, ...sides, paddingBottom: showFooterButton ? 16 : bottomRoom }}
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
  lines: { paddingTop: 12 },
  line: { flex: 1 },
});
