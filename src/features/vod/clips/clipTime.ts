const pad = (number: number) => `${number}`.padStart(2, '0');

/** "05 : 30". There are no hours: an hour is "60 : 00". */
export function toTimeFormat(milliseconds: number): string {
  const seconds = Math.floor(milliseconds / 1000);
  return `${pad(Math.floor(seconds / 60))} : ${pad(seconds % 60)}`;
}

/** Whether a text is a time as people type it: "5:30", "05.30", "1:05.30" or the seconds alone. */
export const checkTimeFormat = (text: string): boolean =>
  /^(?:(?:(?:1|[1-9]\d*):)?(?:\d|[0-5]\d).)?(?:\d|[0-5]\d)$/.test(text);

/** The minutes and seconds of a text; nothing when it has no two numbers. */
export function timeToSecond(text: string): number | undefined {
  const [minutes, seconds] = text.split(/[:.]/).map(Number);
  const time = minutes! * 60 + (seconds ?? NaN);
  return Number.isNaN(time) ? undefined : time;
}
