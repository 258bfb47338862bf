import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { SheetHandle, SheetProps } from './Sheet';

interface Options extends Pick<SheetProps, 'onDismiss'> {
  ref?: Ref<SheetHandle>;
}

/**
 * Opens a sheet of the library. It is built when it is first asked for, since most screens have several that nobody ever
 * opens. One that is asked for while it leaves comes back afterwards: the library takes it away all the same, and with it
 * what somebody has just pressed for.
 */
export function useOpenings({ ref, onDismiss }: Options) {
  const modal = useRef<BottomSheetModal>(null);
  const isLeaving = useRef(false);
  const isWanted = useRef(false);
  const [openings, setOpenings] = useState(0);
  const open = () => setOpenings((count) => count + 1);

  useImperativeHandle(
    ref,
    () => ({
      present() {
        if (isLeaving.current) isWanted.current = true;
        else open();
      },
      expand: () => modal.current?.expand(),
      close: () => modal.current?.close(),
      dismiss: () => modal.current?.dismiss(),
    }),
    [],
  );

  useEffect(() => {
    if (openings > 0) modal.current?.present();
  }, [openings]);

  return {
    modal,
    isBuilt: openings > 0,
    /** To be called whenever the sheet sets out to close. */
    onLeave() {
      isLeaving.current = true;
      isWanted.current = false;
    },
    onDismiss() {
      isLeaving.current = false;
      onDismiss?.();
      if (isWanted.current) open();
      isWanted.current = false;
    },
  };
}
