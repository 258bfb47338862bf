const source = `
  let timer;
  onmessage = ({ data }) => {
    clearInterval(timer);
    timer = setInterval(postMessage, data, 0);
  };
`;

/**
 * Calls `onTick` so many times a second, in a tab in the background too: there a page's own timers and animation frames
 * slow down or stop, those of a worker don't.
 */
export function createTicker(onTick: () => void, rate: number) {
  const address = URL.createObjectURL(new Blob([source], { type: 'text/javascript' }));
  const worker = new Worker(address);
  URL.revokeObjectURL(address);
  const setRate = (ticks: number) => worker.postMessage(1000 / ticks);
  worker.onmessage = onTick;
  setRate(rate);
  return { setRate, stop: () => worker.terminate() };
}
