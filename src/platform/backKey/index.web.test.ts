import { renderHook } from '@testing-library/react';
import { backKey, useNavigationBack } from './index';

function press(target: EventTarget = document.body, word: KeyboardEventInit = {}) {
  target.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, ...word }));
  target.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
}

const asked: string[] = [];
const removals: (() => void)[] = [];

const handler = (name: string, isDone = false) => () => {
  asked.push(name);
  return isDone;
};

beforeEach(() => asked.splice(0));
afterEach(() => removals.splice(0).forEach((remove) => remove()));

it('asks screens, then the navigation, then the exit, in whatever order they mount', () => {
  removals.push(backKey.addHandler(handler('screen')), backKey.addLastHandler(handler('exit', true)));
  const routes = ['home', 'channel'];
  const { unmount } = renderHook(() =>
    useNavigationBack({
      canGoBack: () => routes.length > 1,
      goBack: () => void asked.push(`left ${routes.pop()}`),
      getCurrentOptions: () => undefined,
    }),
  );
  removals.push(unmount, backKey.addHandler(handler('sheet')));

  press();
  expect(asked).toEqual(['sheet', 'screen', 'left channel']);
  asked.splice(0);
  press();
  expect(asked).toEqual(['sheet', 'screen', 'exit']);
});

it('stops at the handler that deals with the key, which may remove itself', () => {
  removals.push(backKey.addHandler(handler('screen')));
  const close = backKey.addHandler(() => {
    close();
    return handler('sheet', true)();
  });
  press();
  press();
  expect(asked).toEqual(['sheet', 'screen']);
});

it('first closes the keyboard, and leaves the key to an unfinished word', () => {
  removals.push(backKey.addHandler(handler('screen')));
  const field = document.body.appendChild(document.createElement('input'));
  field.focus();
  // Safari says it by the key's number alone.
  for (const word of [{ isComposing: true }, { keyCode: 229 }]) press(field, word);
  expect(document.activeElement).toBe(field);
  press(field);
  expect(document.activeElement).toBe(document.body);
  expect(asked).toEqual([]);
  press();
  expect(asked).toEqual(['screen']);
});

it('leaves the key to a menu of the browser, also while a dialog is open', () => {
  removals.push(backKey.addHandler(handler('screen')));
  const dialog = (event: Event) => {
    event.stopPropagation();
    asked.push('dialog');
  };
  document.addEventListener('keyup', dialog);
  removals.push(() => document.removeEventListener('keyup', dialog));
  press();
  expect(asked).toEqual(['dialog']);

  // The page hears of such a key that it is held, if it is, and that it is let go.
  press(document.body, { repeat: true });
  document.removeEventListener('keyup', dialog);
  document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  expect(asked).toEqual(['dialog']);
});
