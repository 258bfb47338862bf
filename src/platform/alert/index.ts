import { Alert } from 'react-native';
import { createSequence } from '../sequence';
import type { ShowAlert } from './types';

const inTurn = createSequence();

export const showAlert: ShowAlert = ({ title, message, buttons }) => {
  void inTurn(
    () =>
      new Promise<void>((close) => {
        const closing = buttons.map(({ onPress, ...button }) => ({
          ...button,
          onPress: () => {
            close();
            onPress?.();
          },
        }));
        Alert.alert(title, message, closing, { cancelable: false, onDismiss: close });
      }),
  );
};
