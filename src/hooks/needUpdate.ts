interface Versions {
  currentVersion: string;
  latestVersion: string;
}

const toNumbers = (version: string) => version.split('.').map((part) => parseInt(part, 10));

/** Whether the first version is the older one. A text that is no version is older than none. */
export function needUpdate({ currentVersion, latestVersion }: Versions): boolean {
  const current = toNumbers(currentVersion);
  for (const [index, latest] of toNumbers(latestVersion).entries()) {
    const installed = current[index] ?? 0;
    if (latest !== installed) return latest > installed;
  }
  return false;
}
