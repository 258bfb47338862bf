import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BasicContainer } from '../containers/BasicContainer';
import { NonContents } from '../empty/NonContents';
import { NavigationBarModal } from '../headers/NavigationBarModal';

interface BrokenScreenProps {
  onRetry: () => void;
  /** Stands in for the screen's own way out, which broke with it. */
  onBack?: () => void;
}

/** Stands for a screen that broke, or whose code didn't arrive. */
export function BrokenScreen({ onRetry, onBack }: BrokenScreenProps) {
  const { t } = useTranslation();
  return (
    <BasicContainer style={StyleSheet.absoluteFill}>
      {onBack && <NavigationBarModal onBackClick={onBack} />}
      <View style={styles.message}>
        <NonContents
          text={t('vod.settingAlarmAgainTryToastMsg')}
          buttonText={t('membership.resend')}
          onClickButton={onRetry}
        />
      </View>
    </BasicContainer>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, justifyContent: 'center' },
});
