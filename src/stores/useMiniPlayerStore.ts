import { useEffect } from 'react';
import { create } from 'zustand';

interface MiniPlayerState {
  /** How far the mini player reaches up from the window's lower edge; 0 while there is none. */
  reach: number;
  /** How far things reach up that can't be scrolled away from under it. */
  obstacles: number[];
}

/** The mini player lies above all pages, so it gives way to what it would cover for good. */
export const useMiniPlayerStore = create<MiniPlayerState>()(() => ({ reach: 0, obstacles: [] }));

/** Keeps the mini player off what stands at the window's lower edge; at a height of 0 there is nothing. */
export function useMiniPlayerObstacle(height: number) {
  useEffect(() => {
    if (!height) return undefined;
    useMiniPlayerStore.setState(({ obstacles }) => ({ obstacles: [...obstacles, height] }));
    return () =>
      useMiniPlayerStore.setState(({ obstacles }) => {
        const place = obstacles.indexOf(height);
        return { obstacles: obstacles.filter((_, index) => index !== place) };
      });
  }, [height]);
}
