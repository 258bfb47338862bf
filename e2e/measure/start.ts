import type { Page } from '@playwright/test';
import { getQuantile } from '../getQuantile';

const RUNS = 9;

const toSeconds = (time: number) => (time / 1000).toFixed(2);

/** The time at which the page first shows a picture that the service sent, in milliseconds after the start. */
const waitForPicture = () =>
  new Promise<number>((resolve) => {
    new PerformanceObserver((list) => {
      const pictures = (list.getEntries() as (PerformanceEntry & { url: string })[]).filter(({ url }) => url);
      if (pictures[0]) resolve(pictures[0].startTime);
    }).observe({ type: 'largest-contentful-paint', buffered: true });
  });

/** Waits until the service has compressed a new build, which it does while it already serves it. */
async function waitUntilWarm(phone: Page) {
  const scripts = await phone.evaluate(() => Array.from(document.scripts, ({ src }) => src));
  const answers = await Promise.all(scripts.map((address) => fetch(address, { cache: 'no-store' })));
  if (answers.every(({ headers }) => headers.has('content-encoding'))) return;
  await phone.waitForTimeout(200);
  await waitUntilWarm(phone);
}

/** From a cold start to the first picture of the Home tab, on a machine that is four times slower than this one. */
export default async function measureStart(phone: Page) {
  await phone.goto('/');
  await waitUntilWarm(phone);
  const address = phone.url();
  await phone.goto('about:blank');

  const times: number[] = [];
  const scripts: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const context = await phone.context().browser()!.newContext({ viewport: phone.viewportSize() });
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await devtools.send('Network.enable');

    const types = new Map<string, string>();
    let size = 0;
    devtools.on('Network.responseReceived', ({ requestId, type }) => types.set(requestId, type));
    devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
      if (types.get(requestId) === 'Script') size += encodedDataLength;
    });
    await page.goto(address);
    times.push(await page.evaluate(waitForPicture));
    scripts.push(size);
    await context.close();
  }
  return {
    'first picture': `after ${toSeconds(getQuantile(times, 0.5))} s (median of ${times.map(toSeconds).join(', ')})`,
    // Some starts already fetch the players' scripts, which come after the first screen.
    JavaScript: `${Math.round(getQuantile(scripts, 0.5) / 1024)} KB, compressed`,
  };
}
