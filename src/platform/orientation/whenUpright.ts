import { windowSize } from '../window';

/** How long to wait for a window to turn, in milliseconds, since some never do, such as a computer's. */
const LONGEST_TURN = 300;

const isUpright = ({ width, height } = windowSize.get()) => width <= height;

/** Resolves as soon as a window that turns back stands upright. */
export const whenUpright = () =>
  new Promise<void>((resolve) => {
    if (isUpright()) return resolve();
    const end = () => {
      clearTimeout(timer);
      removeListener();
      resolve();
    };
    const timer = setTimeout(end, LONGEST_TURN);
    const removeListener = windowSize.addListener((size) => isUpright(size) && end());
  });
