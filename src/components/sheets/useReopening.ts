import type { Ref } from 'react';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { SheetHandle, SheetProps } from './Sheet';

interface Options extends Pick<SheetProps, 'onDismiss'> {
  ref?: Ref<SheetHandle>;
}

/**
 * Brings back a sheet that is asked for while it is on its way out. The library takes such a sheet away all the same, and
 * with it what somebody has just pressed for.
 */
export function useReopening({ ref, onDismiss }: Options) {
  const modal = useRef<SheetHandle>(null);
  const isLeaving = useRef(false);
  const isWanted = useRef(false);
  const [returns, setReturns] = useState(0);

  useImperativeHandle(
    ref,
    () => ({
      ...modal.current!,
      present() {
        isWanted.current = isLeaving.current;
        modal.current?.present();
      },
    }),
    [],
  );

  // Only now that it is gone does the library open it anew.
  useEffect(() => {
    if (returns > 0) modal.current?.present();
  }, [returns]);

  return {
    modal,
    /** To be called whenever the sheet sets out to close. */
    onLeave() {
      isLeaving.current = true;
      isWanted.current = false;
    },
    onDismiss() {
      isLeaving.current = false;
      onDismiss?.();
      if (isWanted.current) setReturns((count) => count + 1);
      isWanted.current = false;
    },
  };
}
