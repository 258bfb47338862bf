import dayjs from 'dayjs';

/** Whether so many whole days have passed; not for a date that is missing or can't be read. */
export const havePassed = (days: number, since: string | undefined, now: dayjs.ConfigType): boolean =>
  // In hours: the library counts days by the calendar, and a change of the clocks would shift the limit.
  dayjs(now).diff(dayjs(since ?? null), 'hour') >= days * 24;
