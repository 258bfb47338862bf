const source = `
  let pause;
  let last = 0;
  let timer;
  onmessage = ({ data }) => {
    pause = data ?? pause;
    clearTimeout(timer);
    timer = setTimeout(() => {
      last = performance.now();
      postMessage(null);
    }, last + pause - performance.now());
  };
`;

/**
 * Calls `onTick` so many times a second, in a tab in the background too: there a page's own timers and animation frames
 * slow down or stop, those of a worker don't. The next call is asked for after the last one: on a slow computer they
 * become fewer, where they would otherwise pile up and leave the page no time for anything else.
 */
export function createTicker(onTick: () => void, rate: number) {
  const address = URL.createObjectURL(new Blob([source], { type: 'text/javascript' }));
  const worker = new Worker(address);
  URL.revokeObjectURL(address);
  const setRate = (ticks: number) => worker.postMessage(1000 / ticks);
  worker.onmessage = () => {
    onTick();
    worker.postMessage(null);
  };
  setRate(rate);
  return { setRate, stop: () => worker.terminate() };
}
