import { useTranslation } from 'react-i18next';
import type { ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Icon } from '@/design/Icon';
import { IcoTranslation } from '@/design/icons';
import { darkToken } from '@/design/tokens';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';

/** Lies over the end of a chat row, whose text fades out under it. */
export function ButtonChatTranslation({ onPress }: Pick<PressAreaProps, 'onPress'>) {
  const { t } = useTranslation();
  return (
    <PressArea
      aria-label={t('live.bottomSheetLiveChatSettingTranslationLabel')}
      onPress={onPress}
      style={styles.surface}
    >
      <Icon icon={IcoTranslation} color="#fcfcfd" style={styles.icon} />
    </PressArea>
  );
}

const ground = darkToken['grey/grey150'];
const fade = `linear-gradient(to right, rgba(35, 37, 41, 0), ${ground}, ${ground})`;

const styles = StyleSheet.create({
  surface: {
    width: 56,
    height: '100%',
    alignItems: 'flex-end',
    justifyContent: 'center',
    experimental_backgroundImage: fade,
    /** `experimental_backgroundImage` under the name that a browser knows. */
    backgroundImage: fade,
  } as ViewStyle,
  icon: { marginRight: 8 },
});
