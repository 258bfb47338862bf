import { RunAfterAppReady } from '@/navigation/RunAfterAppReady';
import { storage } from '@/platform/storage';
import { updates } from '@/platform/updates';

const KEY = 'scriptTrial';
const DAY = 24 * 60 * 60 * 1000;

/** A release that was installed and has not shown its first screen yet. */
interface Trial {
  label: string;
  startedAt?: number;
}

const keep = (trial: Trial) => storage.set(KEY, JSON.stringify(trial));

async function read(): Promise<Trial | null> {
  const text = await storage.get(KEY);
  return text ? JSON.parse(text) : null;
}

export const installTrial = (label: string) => keep({ label });

/**
 * Once the first screen of a new release stands, tells the update service that the release works. If the release was
 * started before and never got that far, the service has gone back to the one before it, which runs now.
 */
export async function startTrial() {
  const trial = await read();
  if (!trial || trial.startedAt) return;
  await keep({ ...trial, startedAt: Date.now() });
  RunAfterAppReady(() => {
    void updates.notifyReady();
    void storage.remove(KEY);
  });
}

/** Whether a release failed within the last day. */
export async function hasJustFailed(label: string): Promise<boolean> {
  const trial = await read();
  return trial?.label === label && Date.now() - (trial.startedAt ?? 0) < DAY;
}
