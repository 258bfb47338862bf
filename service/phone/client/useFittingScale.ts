import type { RefObject } from 'react';
import { useLayoutEffect, useState } from 'react';

/** What the phone's body and some air around it need beside the screen. */
const MARGIN = 56;

/** How much the phone must shrink to be seen whole. */
export function useFittingScale(
  stage: RefObject<HTMLElement | null>,
  { width, height }: { width: number; height: number },
  isSideways: boolean,
): number {
  const [room, setRoom] = useState({ width: Infinity, height: window.innerHeight });

  useLayoutEffect(() => {
    const observer = new ResizeObserver(([entry]) => entry && setRoom(entry.contentRect));
    if (stage.current) observer.observe(stage.current);
    return () => observer.disconnect();
  }, [stage]);

  const [across, down] = isSideways ? [height, width] : [width, height];
  return Math.min(1, room.width / (across + MARGIN), room.height / (down + MARGIN));
}
