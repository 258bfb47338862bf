import type { ScriptUpdate, Updates } from './types';

const LABEL_KEY = 'phone.scriptLabel';

/** The release that runs, or that will run after the restart. */
const installedLabel = () => localStorage.getItem(LABEL_KEY);

let isPending = false;

/** The service announces a release in its manifest; the page that it serves is always the newest. */
async function check(): Promise<ScriptUpdate | null> {
  const response = await fetch('/updates/manifest.json');
  if (!response.ok) return null;
  const update: ScriptUpdate | null = await response.json();
  return update && update.label !== installedLabel() ? update : null;
}

export const updates: Updates = {
  check,
  async sync(onStatus) {
    onStatus('downloading');
    const update = await check();
    if (!update) return;
    localStorage.setItem(LABEL_KEY, update.label);
    isPending = true;
    onStatus('installed');
  },
  async restartIfPending() {
    if (isPending) window.location.reload();
  },
};
