import { AppRegistry } from 'react-native';

/** A page has no native host: it starts the registered component in its own root element. */
export function mountApplication(name: string): void {
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
