import { keepEscape } from '../browser/keepEscape';
import { IsIos } from '../system';
import { dialogStyles } from './dialogStyles';
import type { AlertButton, SystemAlert } from './types';

function createText(tag: string, text: string): HTMLElement {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
}

function addStyles() {
  const styles = createText('style', dialogStyles);
  styles.id = 'system-alert';
  if (!document.getElementById(styles.id)) document.head.append(styles);
}

/**
 * Draws an alert as the played system does, until a button is pressed. The browser's own dialog element keeps it above
 * everything and the focus inside.
 */
export function openDialog({ title, message = '', buttons }: SystemAlert): Promise<void> {
  addStyles();
  const dialog = document.createElement('dialog');
  dialog.className = `alert alert-${IsIos ? 'ios' : 'android'}`;
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);

  return new Promise((resolve) => {
    const open = new AbortController();
    const press = (button: AlertButton) => {
      open.abort();
      dialog.close();
      dialog.remove();
      resolve();
      button.onPress?.();
    };

    const row = document.createElement('footer');
    row.append(
      ...buttons.map((button) => {
        const element = createText('button', button.text);
        element.className = button.style ?? 'default';
        if (buttons.length > 2) element.classList.add('three');
        element.onclick = () => press(button);
        return element;
      }),
    );
    dialog.append(createText('h1', title), createText('p', message), row);

    keepEscape(open.signal);
    document.body.append(dialog);
    dialog.showModal();
  });
}
