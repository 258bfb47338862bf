import { useEffect, useState } from 'react';
import { addBroadcastEventListener } from '@/native/BroadcastModule';
import { BROAD_EVENT_TYPE_PIP_STATUS_CHANGED, BROAD_EVENT_TYPE_SCREEN_SIZE_CHANGED } from '@/native/events';
import { IsAndroid, pixelRatio } from '@/platform/system';
import type { Size } from '@/platform/window/types';

const toUnits = (length: number | string = 0) =>
  IsAndroid ? Math.round(parseInt(String(length), 10) / pixelRatio) : Number(length);

/** Whether the studio goes on in a small window, as on Android, and how large that is. */
export function useStudioWindow() {
  const [isSmall, setIsSmall] = useState(false);
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });

  useEffect(
    () =>
      addBroadcastEventListener(({ type, payload }) => {
        if (type === BROAD_EVENT_TYPE_PIP_STATUS_CHANGED) setIsSmall(payload.enterPip === true);
        if (type !== BROAD_EVENT_TYPE_SCREEN_SIZE_CHANGED) return;
        setSize({ width: toUnits(payload.width), height: toUnits(payload.height) });
      }),
    [],
  );

  return { isSmall: isSmall && IsAndroid, size };
}
