import { fireEvent, screen } from '@testing-library/dom';
import { showAlert } from '.';

const title = () => screen.getByRole('alertdialog').getAttribute('aria-label');

it('shows one alert at a time, each until it is answered', async () => {
  const pressed: string[] = [];
  const press = (name: string) => () => pressed.push(name);
  showAlert({ title: 'First', buttons: [{ text: 'No', style: 'cancel', onPress: press('no') }, { text: 'Yes' }] });
  showAlert({ title: 'Second', buttons: [{ text: 'Confirm', onPress: press('confirm') }] });
  await screen.findByText('First');
  expect(screen.queryByText('Second')).toBeNull();

  fireEvent.keyDown(screen.getByText('Yes'), { key: 'Escape' });
  await screen.findByText('Second');
  expect(pressed).toEqual(['no']);

  fireEvent.keyDown(screen.getByText('Confirm'), { key: 'Escape' });
  expect(title()).toBe('Second');
  fireEvent.click(screen.getByText('Confirm'));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(pressed).toEqual(['no', 'confirm']);
});
