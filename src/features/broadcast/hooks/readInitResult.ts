import type { StudioInitResult } from '@/native/types';
import { CALLBACK_REASON_INIT_SUCCESS } from '../state/studioConstants';

interface Outcome {
  isReady: boolean;
  /** Missing where the native studio says nothing of it. */
  isSupported60Fps?: boolean;
}

/** Every reason but success is a failure, and so is an answer that can't be read. */
export function readInitResult(result: StudioInitResult): Outcome {
  if (typeof result === 'boolean') return { isReady: result };
  try {
    const { reason, isSupport60Fps } = JSON.parse(result) as { reason?: number; isSupport60Fps?: boolean };
    return { isReady: reason === CALLBACK_REASON_INIT_SUCCESS, isSupported60Fps: isSupport60Fps === true };
  } catch {
    return { isReady: false };
  }
}
