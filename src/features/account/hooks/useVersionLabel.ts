import { useEffect, useState } from 'react';
import { SCRIPT_VERSION_KEY } from '@/hooks/scriptUpdate/useScriptUpdateSync';
import { DeviceInfo } from '@/platform/device';
import { storage } from '@/platform/storage';

/** The application's version and the number of the script update, whose label is a "v" and that number. */
async function readVersion(): Promise<string> {
  const version = `v${DeviceInfo.appVersion}`;
  try {
    const kept = await storage.get(SCRIPT_VERSION_KEY);
    return kept ? `${version}.${String(JSON.parse(kept)).slice(1)}` : version;
  } catch (error) {
    console.warn('version', String(error));
    return version;
  }
}

/** The application's version together with that of its scripts; empty until it is read. */
export function useVersionLabel(): string {
  const [label, setLabel] = useState('');
  useEffect(() => void readVersion().then(setLabel), []);
  return label;
}
