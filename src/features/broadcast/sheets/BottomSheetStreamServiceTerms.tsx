import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetProps } from '@/components/sheets/Sheet';
import { useFooterButton } from '@/components/sheets/useFooterButton';
import { Text } from '@/design/Text';

interface Props extends Pick<SheetProps, 'ref' | 'onDismiss'> {
  /** The member agrees. */
  onClickButton: () => void;
}

const TEXTS = Array.from({ length: 14 }, (_, index) => index + 1);

/** A welcome, then paragraphs, then the list of what violates the guidelines. */
const LAST_WELCOME = 2;
const FIRST_OF_LIST = 6;

/** The agreement that everybody accepts before their first stream. */
export function BottomSheetStreamServiceTerms({ onClickButton, ...sheet }: Props) {
  const { t } = useTranslation();
  const footer = useFooterButton({ text: t('broadcast.serviceAgreementButtonText'), onPress: onClickButton });
  return (
    <BottomSheet {...sheet} snapPoints={['80%']} footerComponent={footer}>
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <Text type="heading/h_lg_sb" color="label/labelPrimary" style={styles.title}>
          {t('broadcast.serviceAgreementTitle')}
        </Text>
        {TEXTS.map((number) => (
          <Text
            key={number}
            type="label/lb_sm_r"
            color="label/labelSecondary"
            style={[number <= LAST_WELCOME && styles.centred, number >= FIRST_OF_LIST && styles.entry]}
          >
            {number >= FIRST_OF_LIST && '• '}
            {t(`broadcast.serviceAgreementContent${number}`)}
          </Text>
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  /** The padding below lets the last line scroll up above the button. */
  content: { gap: 12, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 120 },
  title: { paddingBottom: 4 },
  centred: { textAlign: 'center' },
  entry: { paddingLeft: 8 },
});
