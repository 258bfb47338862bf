import { AppRegistry } from 'react-native';
import { phone } from '../browser/phone';

/**
 * A page has no native host: it starts the registered component in its own root element. A push that wakes a closed
 * application runs only its scripts.
 */
export function mountApplication(name: string): void {
  if (phone.getState().appState === 'background') return;
  const rootTag = document.getElementById('root');
  // A field may take the focus while its screen is still sliding in. The browser would scroll there at once.
  rootTag?.style.setProperty('overflow', 'clip');
  // A phone selects no text when it is pressed twice. Fields and the editor still do.
  document.body.style.setProperty('-webkit-user-select', 'none');
  AppRegistry.runApplication(name, { rootTag });
}
