import { fireEvent, screen, waitFor } from '@testing-library/dom';
import { Alert } from 'react-native';
import { backKey } from '../backKey';
import { phone } from '../browser/phone';
import { showAlert } from '.';
import type { ShowAlert } from './types';

it('shows one alert at a time, each until one of its buttons is pressed', async () => {
  const pressed: string[] = [];
  const press = (name: string) => () => pressed.push(name);
  backKey.addHandler(() => Boolean(press('back')()));
  showAlert({ title: 'First', buttons: [{ text: 'No', style: 'cancel', onPress: press('no') }, { text: 'Yes' }] });
  showAlert({ title: 'Second', buttons: [{ text: 'Confirm', onPress: press('confirm') }] });
  await screen.findByText('First');

  fireEvent.keyDown(document.body, { key: 'Escape' });
  fireEvent.keyUp(document.body, { key: 'Escape' });
  expect(screen.queryByText('Second')).toBeNull();
  fireEvent.click(screen.getByText('No'));
  fireEvent.click(await screen.findByText('Confirm'));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(pressed).toEqual(['no', 'confirm']);
});

it('leaves a phone that is in another window its alerts for the return', async () => {
  const phoneSide = jest.requireActual<{ showAlert: ShowAlert }>('./index.ts');
  const shown = jest.spyOn(Alert, 'alert').mockImplementation();
  phone.setState({ appState: 'background' });
  phoneSide.showAlert({ title: 'Update', buttons: [{ text: 'Update' }] });
  await Promise.resolve();
  expect(shown).not.toHaveBeenCalled();
  phone.setState({ appState: 'active' });
  await waitFor(() => expect(shown).toHaveBeenCalledTimes(1));
});
