const toParts = (seconds: number) =>
  [seconds / 3600, (seconds % 3600) / 60, seconds % 60].map((part) => `${Math.floor(part)}`.padStart(2, '0'));

/** Hours show only from one hour on: "01:05", "01:00:00". */
export function formatVideoDuration(seconds: number): string {
  const [hours, ...rest] = toParts(seconds);
  return seconds < 3600 ? rest.join(':') : [hours, ...rest].join(':');
}

export const formatTimeStampVideoDuration = (milliseconds: number): string =>
  formatVideoDuration(Math.floor(milliseconds / 1000));

/** The time since a start, always with hours. A start in the future, or one that can't be read, gives zero. */
export const formatElapsedTime = (milliseconds: number): string =>
  toParts(milliseconds > 0 ? Math.floor(milliseconds / 1000) : 0).join(':');
