import type { Page } from '@playwright/test';
import type { RunningService } from '@service/server';
import { openScene } from '../mount/openScene';

const MINUTES = 10;

/** What a crowded chat leaves in memory: a thousand messages a second for ten minutes. */
export default async function measureChatMemory(page: Page, service: RunningService) {
  await openScene(page, 'chatList');
  await page.getByText('Welcome to the chat!').waitFor();
  const devtools = await page.context().newCDPSession(page);
  const findings: Record<string, string> = {};
  for (let minute = 1; minute <= MINUTES; minute += 1) {
    await service.control.flood({ channelId: 'ann', perSecond: 1000, seconds: 60 });
    await devtools.send('HeapProfiler.collectGarbage');
    const { usedSize } = await devtools.send('Runtime.getHeapUsage');
    findings[`after ${minute} min`] = `${(usedSize / 1e6).toFixed(1)} MB`;
  }
  return findings;
}
