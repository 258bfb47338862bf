import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useFooterButton } from '@/components/sheets/useFooterButton';
import { useSheetPlace } from '@/components/sheets/useSheetPlace';
import { Text } from '@/design/Text';

interface Props {
  ref?: Ref<SheetHandle>;
  contents: string;
  onClickButton: () => void;
}

/** What the streamer asks of everybody who chats. */
export function BottomSheetLiveChatRuleInfo({ ref, contents, onClickButton }: Props) {
  const { t } = useTranslation();
  const { horizontalMode, style } = useSheetPlace();
  const renderFooter = useFooterButton({
    text: t('live.bottomSheetLiveChatRuleInfoButtonText'),
    onPress: onClickButton,
  });
  return (
    <BottomSheet
      ref={ref}
      snapPoints={[horizontalMode ? '90%' : '55%']}
      style={style}
      footerComponent={renderFooter}
    >
      <View style={styles.content}>
        <Text type="heading/h_lg_sb" color="label/labelPrimary" style={styles.title}>
          {t('live.bottomSheetLiveChatRuleInfoTitle')}
        </Text>
        <BottomSheetScrollView enableFooterMarginAdjustment contentContainerStyle={styles.text}>
          <Text type="body/b_md_r" color="label/labelSecondary">
            {contents}
          </Text>
        </BottomSheetScrollView>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  title: { paddingHorizontal: 16, paddingVertical: 8 },
  text: { paddingHorizontal: 16, paddingBottom: 12 },
});
