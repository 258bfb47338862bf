import { createSequence } from '../sequence';
import { openDialog } from './dialog';
import type { ShowAlert } from './types';

const inTurn = createSequence();

export const showAlert: ShowAlert = (alert) => {
  void inTurn(() => openDialog(alert));
};
