import { screen } from '@testing-library/dom';
import { showBanner } from './banner';

it('shows the last three of many that come at once, the newest below', () => {
  jest.useFakeTimers();
  const titles = ['Ann', 'Bob', 'Cleo', 'Dex', 'Finn'];
  titles.forEach((title) => showBanner({ id: title, title, body: '', data: {} }));
  expect(screen.getAllByRole('button').map((banner) => banner.textContent)).toEqual(['Cleo', 'Dex', 'Finn']);
});
