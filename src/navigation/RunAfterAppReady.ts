import { navigationRef } from './container';

/** Runs the task once the first screen stands; at once if it does already. */
export function RunAfterAppReady(task: () => void) {
  if (navigationRef.isReady()) {
    task();
    return;
  }
  const removeListener = navigationRef.addListener('ready', () => {
    removeListener();
    task();
  });
}
