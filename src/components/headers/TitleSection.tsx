import { useTranslation } from 'react-i18next';
import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { ButtonText } from '@/design/buttons/ButtonText';
import { IcoArrowRightSm } from '@/design/icons';
import type { TypographyKey } from '@/design/tokens';
import { useIsWide } from '@/stores/useDeviceStyleStore';

type TitleSize = 'sm' | 'md';

interface TitleSectionProps extends ViewProps {
  title?: string;
  size?: TitleSize;
  /** Padding at the sides. */
  margin?: boolean;
  showButton?: boolean;
  onPressSeeAll?: () => void;
}

export const getTitleSectionFont = (size: TitleSize): TypographyKey =>
  size === 'md' ? 'heading/h_2xl_b' : 'heading/h_lg_sb';

export function TitleSection({
  title = '',
  size = 'sm',
  margin = false,
  showButton = true,
  onPressSeeAll,
  style,
  ...rest
}: TitleSectionProps) {
  const { t } = useTranslation();
  const sidePadding = useIsWide() ? 16 : 12;
  const width = !showButton ? '100%' : margin ? '70%' : '80%';
  return (
    <View {...rest} style={[styles.row, margin && { paddingHorizontal: sidePadding }, style]}>
      <Text type={getTitleSectionFont(size)} color="label/labelPrimary" style={[styles.title, { width }]}>
        {title}
      </Text>
      {showButton && (
        <View style={styles.seeAll}>
          <ButtonText
            size="sm"
            hierarchy="tertiary"
            text={t('common.see_all')}
            icon={IcoArrowRightSm}
            onPress={() => onPressSeeAll?.()}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  /** Wider where a language needs it. */
  seeAll: { minWidth: '18%', paddingLeft: 12, flexDirection: 'row', justifyContent: 'flex-end' },
});
