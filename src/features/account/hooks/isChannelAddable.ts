import type dayjs from 'dayjs';
import { havePassed } from './havePassed';

const MAX_CHANNELS = 3;
const REST_DAYS = 30;

/** Whether a member with so many active channels may open another one. The first addition needs no waiting. */
export function isChannelAddable(count: number, lastCreatedDate: string | undefined, now: dayjs.ConfigType): boolean {
  if (count === 1) return true;
  return count < MAX_CHANNELS && havePassed(REST_DAYS, lastCreatedDate, now);
}
