import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { backKey } from '@/platform/backKey';
import { addOpenSheet, closeTopSheet } from './openSheets';
import type { SheetHandle, SheetProps } from './Sheet';

interface Options extends Pick<SheetProps, 'onDismiss'> {
  ref?: Ref<SheetHandle>;
  takesBackKey: boolean;
}

/**
 * Where a sheet is. From the press on it is `opening`, a tenth of a second before it moves. It is `unwanted` when somebody
 * closes it before that: the library can't close it yet, so it goes as soon as it has come. It is `returning` when somebody
 * opens it while it leaves: the library takes it away all the same, so it comes back afterwards.
 */
type Stage = 'closed' | 'opening' | 'unwanted' | 'open' | 'leaving' | 'returning';

/** What a sheet that is on its way becomes when somebody closes it. */
const withoutWish: Partial<Record<Stage, Stage>> = { opening: 'unwanted', returning: 'leaving' };

/** Opens a sheet of the library. It is built when it is first opened, since most screens have several that nobody opens. */
export function useOpenings({ ref, takesBackKey, onDismiss }: Options) {
  const modal = useRef<BottomSheetModal>(null);
  const stage = useRef<Stage>('closed');
  const stopWaiting = useRef<() => void>(undefined);
  const isSentAway = useSharedValue(false);
  const [openings, setOpenings] = useState(0);
  const open = () => setOpenings((count) => count + 1);

  useImperativeHandle(ref, () => {
    const isLeaving = () => stage.current === 'leaving' || stage.current === 'returning';
    const dropWish = () => (stage.current = withoutWish[stage.current] ?? stage.current);

    /** Counts the sheet as open until it moves into sight. From then on `SheetContent` does that. */
    function startWaiting() {
      stopWaiting.current?.();
      const removals: (() => void)[] = [addOpenSheet(dropWish)];
      if (takesBackKey) removals.push(backKey.addHandler(closeTopSheet));
      stopWaiting.current = () => {
        removals.forEach((remove) => remove());
        stopWaiting.current = undefined;
      };
    }

    function leave(way: 'close' | 'dismiss') {
      const isInSight = !['closed', 'opening', 'unwanted'].includes(stage.current);
      dropWish();
      // The library would never open a sheet again that it was told to close before.
      if (!isInSight) return;
      // At once, since somebody may open it again before it moves.
      stage.current = 'leaving';
      isSentAway.set(true);
      modal.current?.[way]();
    }

    return {
      present() {
        if (stage.current === 'open') return open();
        stage.current = isLeaving() ? 'returning' : 'opening';
        startWaiting();
        if (stage.current === 'opening') open();
      },
      /** Does nothing on the way out: a field that gets the focus there would bring its sheet back. */
      expand() {
        if (!isLeaving()) modal.current?.expand();
      },
      close: () => leave('close'),
      dismiss: () => leave('dismiss'),
    };
  }, [takesBackKey, isSentAway]);

  useEffect(() => {
    if (openings > 0) modal.current?.present();
  }, [openings]);

  useEffect(() => () => stopWaiting.current?.(), []);

  return {
    modal,
    isBuilt: openings > 0,
    isSentAway,
    /** To be called when the sheet has begun to move into sight, also when a finger catches one that leaves. */
    onEnter(close: () => void) {
      const isUnwanted = stage.current === 'unwanted';
      stage.current = 'open';
      stopWaiting.current?.();
      if (isUnwanted) close();
    },
    /** To be called whenever the sheet sets out to close. It may come twice, and after the sheet has gone. */
    onLeave() {
      if (stage.current === 'open') stage.current = 'leaving';
    },
    onDismiss() {
      isSentAway.set(false);
      stage.current = stage.current === 'opening' || stage.current === 'returning' ? 'opening' : 'closed';
      // The caller may open the sheet again in its own `onDismiss`.
      onDismiss?.();
      if (stage.current === 'opening') return open();
      stage.current = 'closed';
      stopWaiting.current?.();
    },
  };
}
