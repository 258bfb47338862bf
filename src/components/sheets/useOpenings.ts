import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { backKey } from '@/platform/backKey';
import { addOpenSheet, closeTopSheet } from './openSheets';
import type { SheetHandle, SheetProps } from './Sheet';

interface Options extends Pick<SheetProps, 'onDismiss'> {
  ref?: Ref<SheetHandle>;
  takesBackKey: boolean;
}

/**
 * Opens a sheet of the library. It is built when it is first asked for, since most screens have several that nobody ever
 * opens. One that is asked for while it leaves comes back afterwards: the library takes it away all the same, and with it
 * what somebody has just pressed for.
 *
 * It counts as open from the press on, a tenth of a second before it moves. Until then the library can't close it: one
 * that nobody wants any more goes as soon as it has come.
 */
export function useOpenings({ ref, takesBackKey, onDismiss }: Options) {
  const modal = useRef<BottomSheetModal>(null);
  const place = useRef<'closed' | 'open' | 'leaving'>('closed');
  const isWanted = useRef(false);
  const stopWaiting = useRef<() => void>(undefined);
  const [openings, setOpenings] = useState(0);
  const open = () => setOpenings((count) => count + 1);

  useImperativeHandle(ref, () => {
    function startWaiting() {
      stopWaiting.current?.();
      const removals: (() => void)[] = [addOpenSheet(() => (isWanted.current = false))];
      if (takesBackKey) removals.push(backKey.addHandler(closeTopSheet));
      stopWaiting.current = () => {
        removals.forEach((remove) => remove());
        stopWaiting.current = undefined;
      };
    }
    /** What somebody waits for may end a sheet that they have closed by then: the library would never open it again. */
    function leave(way: 'close' | 'dismiss') {
      isWanted.current = false;
      if (place.current !== 'closed') modal.current?.[way]();
    }
    return {
      present() {
        isWanted.current = true;
        if (place.current !== 'open') startWaiting();
        if (place.current !== 'leaving') open();
      },
      expand: () => modal.current?.expand(),
      close: () => leave('close'),
      dismiss: () => leave('dismiss'),
    };
  }, [takesBackKey]);

  useEffect(() => {
    if (openings > 0) modal.current?.present();
  }, [openings]);

  useEffect(() => () => stopWaiting.current?.(), []);

  return {
    modal,
    isBuilt: openings > 0,
    /** To be called when the sheet has begun to move into sight. */
    onEnter(close: () => void) {
      place.current = 'open';
      // Somebody may also catch a sheet that leaves, and pull it back.
      if (!stopWaiting.current) return;
      stopWaiting.current();
      if (!isWanted.current) close();
    },
    /** To be called whenever the sheet sets out to close. It may come twice, and after the sheet has gone. */
    onLeave() {
      if (place.current !== 'open') return;
      place.current = 'leaving';
      isWanted.current = false;
    },
    onDismiss() {
      place.current = 'closed';
      onDismiss?.();
      if (isWanted.current) open();
      else stopWaiting.current?.();
    },
  };
}
