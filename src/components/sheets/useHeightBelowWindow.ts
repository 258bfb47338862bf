import { useState } from 'react';

/**
 * For a sheet of several positions, whose content is as high as the highest one has room for. The part that now lies below
 * the window is to be left free, so that all can be scrolled into sight. `heights` are those of the positions.
 */
export function useHeightBelowWindow(heights: number[]) {
  const [position, setPosition] = useState(0);
  const highest = heights.at(-1) ?? 0;
  return {
    heightBelowWindow: highest - (heights[position] ?? highest),
    /** To be called when the sheet has moved to another position. */
    followSheet: (index: number) => setPosition(Math.max(index, 0)),
  };
}
