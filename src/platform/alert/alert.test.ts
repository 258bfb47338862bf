import { fireEvent, screen } from '@testing-library/dom';
import { backKey } from '../backKey';
import { showAlert } from '.';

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
