import type { Member } from '../members';

/** The password of every member here. The start prints it. */
export const DEMO_PASSWORD = 'Noodle&Drift7';

export interface MemberSeed extends Partial<Omit<Member, 'suspension' | 'passwordHash'>> {
  /** The first is the default channel. Unless told otherwise the address is `<first channel>@kivo.test`. */
  channelIds: string[];
  /** Days, or 99999 for good. */
  suspendedFor?: number;
}

/** Members who differ from the ordinary. Every other channel of the seed belongs to a grown-up member of its own. */
export const memberSeeds: MemberSeed[] = [
  { channelIds: ['ann', 'annsings'], gems: 1200, hasAgreedToStream: true },
  { channelIds: ['bob', 'bobsgarage'], gems: 340, hasAgreedToStream: true },
  { channelIds: ['kit'], birthday: '2014-05-17' },
  { channelIds: ['ada'], isAdmin: true, userRole: 2 },
  { channelIds: ['omar'], socialPlatform: 'google' },
  { channelIds: ['zoe'], socialPlatform: 'apple' },
  { channelIds: ['sue'], suspendedFor: 7 },
  { channelIds: ['max'], suspendedFor: 99999 },
  { channelIds: ['wes'], isWithdrawn: true },
  { channelIds: [], email: 'ray@kivo.test', socialPlatform: 'google', isWithdrawn: true },
];

/** Channels that the service has blocked. */
export const suspendedChannels = ['zed', 'bobsgarage'];
