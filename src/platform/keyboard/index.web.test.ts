import { keyboard } from './index';

/** Like some browsers, the test's page tells nobody that a field which vanishes has lost the focus. */
it('goes with the field that vanishes, but never during a press', async () => {
  const field = document.body.appendChild(document.createElement('input'));
  field.focus();
  expect(keyboard.isVisible()).toBe(true);

  window.dispatchEvent(new Event('pointerdown'));
  field.remove();
  await Promise.resolve();
  expect(keyboard.isVisible()).toBe(true);
  window.dispatchEvent(new Event('pointerup'));
  document.body.append(field);
  field.focus();
  field.remove();
  await Promise.resolve();
  expect(keyboard.isVisible()).toBe(false);
});

it.each([
  ['takes the focus', (field: HTMLElement) => field.addEventListener('focusin', () => field.remove())],
  ['brings the keyboard', (field: HTMLElement) => keyboard.addShowListener(() => field.remove())],
])('goes with a field that vanishes as it %s', async (_, prepare) => {
  const field = document.body.appendChild(document.createElement('input'));
  prepare(field);
  field.focus();
  expect(field.isConnected).toBe(false);
  await Promise.resolve();
  expect(keyboard.isVisible()).toBe(false);
});
