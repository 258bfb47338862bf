import type { Ref } from 'react';
import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import type { SheetHandle } from './Sheet';

/**
 * Holds a sheet back until it is first asked for. A closed sheet of the library costs as much work as an open one, and
 * most screens have several that nobody ever opens.
 */
export function useFirstOpening(ref: Ref<SheetHandle> | undefined) {
  const modal = useRef<SheetHandle>(null);
  const [isWanted, setIsWanted] = useState(false);

  useImperativeHandle(ref, () => {
    if (isWanted) return modal.current!;
    const stay = () => setIsWanted(false);
    const nothing = () => undefined;
    return {
      present: () => setIsWanted(true),
      close: stay,
      forceClose: stay,
      dismiss: stay,
      expand: nothing,
      collapse: nothing,
      snapToIndex: nothing,
      snapToPosition: nothing,
    };
  }, [isWanted]);

  useLayoutEffect(() => {
    if (isWanted) modal.current?.present();
  }, [isWanted]);

  return { modal, isWanted };
}
