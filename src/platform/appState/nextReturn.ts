import { appState } from '.';

/** Resolves when the application comes back to the screen. */
export const nextReturn = () =>
  new Promise<void>((resolve) => {
    const removeListener = appState.addListener((state) => {
      if (state !== 'active') return;
      removeListener();
      resolve();
    });
  });
