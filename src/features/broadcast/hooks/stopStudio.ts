import { useSdkStore } from '@/features/chat/useSdkStore';
import { BroadcastModule } from '@/native/BroadcastModule';
import { useBroadcastStore } from '../state/useBroadcastStore';

/**
 * The one way in which a stream stops; `stopType` tells the native studio why. The studio's screen then leaves the
 * chat. Two causes often come together, and a second call changes nothing.
 */
export function stopStudio(stopType: number) {
  try {
    BroadcastModule?.stopBroadcast?.(stopType);
    useBroadcastStore.getState().setStartBroadcast(false);
    useSdkStore.getState().initializeState();
  } catch (error) {
    console.warn('End Broadcast Error', error);
  }
}
