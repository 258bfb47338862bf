import { Alert } from 'react-native';
import { appState } from '../appState';
import { nextReturn } from '../appState/nextReturn';
import { createSequence } from '../sequence';
import type { ShowAlert, SystemAlert } from './types';

const inTurn = createSequence();

const show = ({ title, message, buttons }: SystemAlert) =>
  new Promise<void>((close) => {
    const closing = buttons.map(({ onPress, ...button }) => ({
      ...button,
      onPress: () => {
        close();
        onPress?.();
      },
    }));
    Alert.alert(title, message, closing, { cancelable: false, onDismiss: close });
  });

export const showAlert: ShowAlert = (alert) => {
  void inTurn(async () => {
    // Android loses an alert that comes while another window covers the application, and never answers it.
    if (appState.get() !== 'active') await nextReturn();
    await show(alert);
  });
};
