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
    const leave = (way: 'close' | 'dismiss' | 'forceClose') => (configs?: Parameters<SheetHandle['close']>[0]) =>
      modal.current ? modal.current[way](configs) : setIsWanted(false);
    return {
      present: () => (modal.current ? modal.current.present() : setIsWanted(true)),
      close: leave('close'),
      dismiss: leave('dismiss'),
      forceClose: leave('forceClose'),
      expand: (configs) => modal.current?.expand(configs),
      collapse: (configs) => modal.current?.collapse(configs),
      snapToIndex: (index, configs) => modal.current?.snapToIndex(index, configs),
      snapToPosition: (position, configs) => modal.current?.snapToPosition(position, configs),
    };
  }, []);

  useLayoutEffect(() => {
    if (isWanted) modal.current?.present();
  }, [isWanted]);

  return { modal, isWanted };
}
