import { useBroadcastStore } from './state/useBroadcastStore';

/** From the press on "Go live" until the stream has ended. Nothing else may open over the studio then. */
export function isOnAir(): boolean {
  const { startCount, startBroadcast } = useBroadcastStore.getState();
  return startCount > 0 || startBroadcast;
}
