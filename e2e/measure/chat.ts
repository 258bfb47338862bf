import type { Page } from '@playwright/test';
import type { RunningService } from '@service/server';
import { getQuantile } from '../getQuantile';
import { openScene } from '../mount/openScene';

const channelId = 'ann';

interface Watch {
  frames: number[];
  /** Frames in which the list showed nothing. */
  empty: number;
  updates: number;
  /** From the arrival of each message that was drawn to the frame that showed it. */
  delays: number[];
}

type Watched = typeof window & { arrivals: { number: number; time: number }[]; watch: Watch };

/** Notes when each chat of a flood arrives. Its text ends in its number; of a relay message the last one is noted. */
function noteArrivals() {
  const arrivals: Watched['arrivals'] = [];
  const Socket = window.WebSocket;
  window.WebSocket = class extends Socket {
    constructor(address: string | URL) {
      super(address);
      this.addEventListener('message', ({ data }) => {
        const number = parseInt(data.slice(data.lastIndexOf(' #') + 2), 10);
        if (number) arrivals.push({ number, time: performance.now() });
      });
    }
  };
  Object.assign(window, { arrivals });
}

function watchFrames(row: Element) {
  const { arrivals } = window as Watched;
  let list = row;
  while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
  const rows = list.firstElementChild!.children;
  const watch: Watch = { frames: [], empty: 0, updates: 0, delays: [] };
  const toNumber = (row?: Element) => Number(/ #(\d+)/.exec(row?.textContent ?? '')?.[1] ?? 0);
  let last = performance.now();
  let shown = 0;
  const look = () => {
    const now = performance.now();
    watch.frames.push(now - last);
    last = now;
    if (!rows.length) watch.empty += 1;
    const newest = toNumber(rows[rows.length - 1]);
    if (newest !== shown) {
      watch.updates += 1;
      for (let number = Math.max(shown + 1, toNumber(rows[0])); number <= newest; number += 1) {
        const arrival = arrivals.find((arrival) => arrival.number >= number);
        if (arrival) watch.delays.push(now - arrival.time);
      }
      arrivals.splice(0, arrivals.findIndex(({ number }) => number >= newest));
      shown = newest;
    }
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  Object.assign(window, { watch });
}

/**
 * A thousand messages a second for ten seconds, on a machine that is four times slower than this one. `open` leads to
 * the chat.
 */
export async function measureFlood(page: Page, service: RunningService, open: () => Promise<void>) {
  await page.addInitScript(noteArrivals);
  await open();
  await page.getByText('Welcome to the chat!').waitFor();
  await service.control.flood({ channelId, perSecond: 200, seconds: 1 });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const readBusyTime = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
  await page.getByText('#200').evaluate(watchFrames);
  const busyBefore = await readBusyTime();
  const { messages } = await service.control.flood({ channelId, perSecond: 1000, seconds: 10 });
  const busy = (await readBusyTime()) - busyBefore;
  const { frames, empty, updates, delays } = await page.evaluate(() => (window as Watched).watch);

  await page.getByText(`#${messages}`).waitFor();
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, -100);
  await page.getByText(`#${messages - 99}`).waitFor({ state: 'attached' });
  const kept = await page.getByText(/ #\d+/).count();

  const time = frames.reduce((sum, frame) => sum + frame, 0);
  const at = (values: number[], part: number) => Math.round(getQuantile(values, part));
  return {
    'frames a second': ((frames.length / time) * 1000).toFixed(1),
    'frame time': `${at(frames, 0.95)} ms in 95 of 100, ${at(frames, 1)} ms at worst`,
    'main thread': `busy for ${Math.round((busy / time) * 100_000)} %`,
    'from arrival to drawing': `${at(delays, 0.95)} ms in 95 of 100`,
    list: `changed ${updates} times, empty in ${empty} frames, shows ${kept} messages afterwards`,
  };
}

/** The flood in the chat's list alone, without the application around it. */
const measureChat = (page: Page, service: RunningService) =>
  measureFlood(page, service, () => openScene(page, 'chatList'));

export default measureChat;
