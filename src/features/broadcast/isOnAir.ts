import { useBroadcastStore } from './state/useBroadcastStore';

/** From the press on "Go live" until the stream has ended. Nothing else may open over the studio then. */
export function isOnAir(): boolean {
  const { startPress, startCount, startBroadcast } = useBroadcastStore.getState();
  return startPress !== undefined || startCount > 0 || startBroadcast;
}
