import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { BottomSheetFooter, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { InputSheet } from '@/components/sheets/InputSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { SelectListItem } from '@/design/choices/SelectListItem';
import { useTheme } from '@/design/useTheme';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import type { BroadcastLanguage } from '@/i18n/types';
import { keepFocusAbove } from '@/platform/focus';
import { keyboard } from '@/platform/keyboard';
import { useInsets } from '@/stores/useDeviceStyleStore';

interface FooterActions {
  onCheckClear: () => void;
  onSave: () => void;
  /** There is nothing new to apply. */
  isDisable: boolean;
}

interface BottomSheetLanguageTagProps extends FooterActions {
  bottomSheetRef: Ref<SheetHandle>;
  listData: BroadcastLanguage[];
  onChange: (nativeName: string, value: boolean) => void;
  /** Gets -1 when the sheet has closed. */
  onBottomSheetChange: (index: number) => void;
}

const FOOTER_ROOM = 112;
/** The space below the buttons. An Android's own three buttons need more. */
const LEAST_BOTTOM = 34;

function Footer({ onCheckClear, onSave, isDisable, ...rest }: FooterActions & BottomSheetFooterProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { bottom } = useInsets();
  const ground = { paddingBottom: Math.max(bottom, LEAST_BOTTOM), backgroundColor: theme['container/ctnBgQuaternary'] };
  return (
    <BottomSheetFooter {...rest}>
      <Row style={[styles.footer, ground]}>
        <Button size="48" hierarchy="tertiary" width={92} text={t('common.reset')} onPress={onCheckClear} />
        <View style={styles.apply}>
          <Button size="48" width="100%" text={t('common.apply')} disabled={isDisable} onPress={onSave} />
        </View>
      </Row>
    </BottomSheetFooter>
  );
}

/** The languages of streams and videos, any number of which can be chosen. */
export function BottomSheetLanguageTag({
  bottomSheetRef,
  listData,
  onChange,
  onBottomSheetChange,
  isDisable,
  onCheckClear,
  onSave,
}: BottomSheetLanguageTagProps) {
  const { t } = useTranslation();
  const handlers = useStableHandlers({ onCheckClear, onSave });
  // A new renderer would build the footer anew, and a press on the old one would be lost.
  const renderFooter = useCallback(
    (props: BottomSheetFooterProps) => <Footer {...props} {...handlers} isDisable={isDisable} />,
    [handlers, isDisable],
  );
  return (
    <InputSheet
      ref={bottomSheetRef}
      shares={[50, 80]}
      footerComponent={renderFooter}
      onChange={(index) => {
        keyboard.dismiss();
        onBottomSheetChange(index);
      }}
    >
      {(heightBelowWindow) => (
        <>
          <Text type="heading/h_lg_sb" color="fill/fillPrimary" style={styles.title}>
            {t('common.language')}
          </Text>
          <BottomSheetScrollView
            showsVerticalScrollIndicator={false}
            style={keepFocusAbove(heightBelowWindow + FOOTER_ROOM)}
            contentContainerStyle={{ paddingBottom: heightBelowWindow + FOOTER_ROOM }}
          >
            {listData.map(({ idx, nativeName, value }) => (
              <SelectListItem key={idx} name={nativeName} selected={value} onSelect={onChange} />
            ))}
          </BottomSheetScrollView>
        </>
      )}
    </InputSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 8, paddingHorizontal: 16 },
  footer: { gap: 8, paddingTop: 12, paddingHorizontal: 16 },
  apply: { flex: 1 },
});
