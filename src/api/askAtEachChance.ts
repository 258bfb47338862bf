import { onlineManager } from '@tanstack/react-query';
import { appState } from '@/platform/appState';

/** Comes when the network is back, or the member: in a dead spot many phones still call themselves connected. */
const nextChance = () =>
  new Promise<void>((resolve) => {
    const end = () => {
      removals.forEach((remove) => remove());
      resolve();
    };
    const removals = [
      onlineManager.subscribe((isOnline) => isOnline && end()),
      appState.addListener((state) => state === 'active' && end()),
    ];
  });

/**
 * For what a start asks once, since a phone often starts without a network. Rejects if the first attempt fails, and then
 * goes on asking at each chance until one succeeds.
 */
export async function askAtEachChance(ask: () => Promise<void>): Promise<void> {
  // The network may be back before the failure is known.
  const chance = nextChance();
  try {
    await ask();
  } catch (error) {
    void chance.then(() => askAtEachChance(ask)).catch(() => undefined);
    throw error;
  }
}
