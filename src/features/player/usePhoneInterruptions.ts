import { useEffect, useEffectEvent } from 'react';
import {
  EVENT_CALL_TYPE_OFFHOOK,
  NATIVE_EVENT_TYPE_PHONE_CALL_STATE_CHANGED,
  NATIVE_EVENT_TYPE_SCREEN_STATE_CHANGED,
} from '@/native/events';
import type { NativeEvent } from '@/native/events';
import { addKivoEventListener, KivoNativeModule } from '@/native/KivoNativeModule';
import { PHONE_LOCK_CHECKS } from './limits';

const isInterruption = ({ type, payload }: NativeEvent) =>
  (type === NATIVE_EVENT_TYPE_SCREEN_STATE_CHANGED && payload.isLocked) ||
  (type === NATIVE_EVENT_TYPE_PHONE_CALL_STATE_CHANGED && payload.state === EVENT_CALL_TYPE_OFFHOOK);

/** Tells a player when the phone is locked or a call begins. */
export function usePhoneInterruptions(onInterruption: () => void) {
  const interrupt = useEffectEvent(onInterruption);

  useEffect(() => {
    KivoNativeModule.getEventWhenScreenLocked?.(true, ...PHONE_LOCK_CHECKS);
    const removeListener = addKivoEventListener((event) => {
      if (isInterruption(event)) interrupt();
    });
    return () => {
      KivoNativeModule.getEventWhenScreenLocked?.(false, ...PHONE_LOCK_CHECKS);
      KivoNativeModule.releaseCallCatcher?.();
      removeListener();
    };
  }, []);
}
