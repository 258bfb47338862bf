import type dayjs from 'dayjs';
import type { MemberChannelEntry } from '@/api/records/account';
import { havePassed } from './havePassed';

/** How old a channel has to be before it can be deleted, in days. */
const MIN_AGE = 30;

/** The key of the text that tells why a channel can't be deleted now; nothing when it can. */
export function findDeletionBar(
  { channelId, createDate }: Pick<MemberChannelEntry, 'channelId' | 'createDate'>,
  currentChannelId: string | undefined,
  now: dayjs.ConfigType,
) {
  if (channelId !== currentChannelId) return 'accountmanagement.deleteChannelTypeValidation';
  return havePassed(MIN_AGE, createDate, now) ? undefined : 'accountmanagement.deleteChannelTimeValidation';
}
