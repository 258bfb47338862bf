import dayjs from 'dayjs';

const MAX_CHANNELS = 3;
const REST_DAYS = 30;

/** Whether a member with so many active channels may open another one. The first addition needs no waiting. */
export function isChannelAddable(count: number, lastCreatedDate: string | undefined, now: dayjs.ConfigType): boolean {
  if (count === 1) return true;
  // In hours: the library counts days by the calendar, and a change of the clocks would shift the limit.
  return count < MAX_CHANNELS && dayjs(now).diff(dayjs(lastCreatedDate ?? null), 'hour') >= REST_DAYS * 24;
}
