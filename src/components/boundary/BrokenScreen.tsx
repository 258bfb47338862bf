import { StyleSheet, View } from 'react-native';
import { BasicContainer } from '../containers/BasicContainer';
import { NavigationBarModal } from '../headers/NavigationBarModal';
import { BrokenMessage } from './BrokenMessage';

interface BrokenScreenProps {
  onRetry: () => void;
  /** Stands in for the screen's own way out, which broke with it. */
  onBack?: () => void;
}

/** Stands for a screen that broke, or whose code didn't arrive. */
export const BrokenScreen = ({ onRetry, onBack }: BrokenScreenProps) => (
  <BasicContainer style={StyleSheet.absoluteFill}>
    {onBack && <NavigationBarModal onBackClick={onBack} />}
    <View style={styles.message}>
      <BrokenMessage onRetry={onRetry} />
    </View>
  </BasicContainer>
);

const styles = StyleSheet.create({
  message: { flex: 1, justifyContent: 'center' },
});
