import dayjs from 'dayjs';
import type { MemberChannelEntry } from '@/api/records/account';

/** How old a channel has to be before it can be deleted, in days. */
const MIN_AGE = 30;

/** The key of the text that tells why a channel can't be deleted now; nothing when it can. */
export function findDeletionBar(
  { channelId, createDate }: Pick<MemberChannelEntry, 'channelId' | 'createDate'>,
  currentChannelId: string | undefined,
  now: dayjs.ConfigType,
) {
  if (channelId !== currentChannelId) return 'accountmanagement.deleteChannelTypeValidation';
  // In hours: the library counts days by the calendar, and a change of the clocks would shift the limit.
  const isOld = dayjs(now).diff(dayjs(createDate), 'hour') >= MIN_AGE * 24;
  return isOld ? undefined : 'accountmanagement.deleteChannelTimeValidation';
}
