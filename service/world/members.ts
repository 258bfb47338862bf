import type { SocialPlatform } from '@/api/records/account';
import type { TextKey } from '../texts/say';
import type { ProviderAccount } from './Providers';
import { Refusal } from './Refusal';
import type { World } from './World';

/** Why and until when the service keeps out a member or a channel. */
export interface Suspension {
  /** 99999 means for good. */
  days: number;
  until: number;
  reason: TextKey;
}

export interface Member {
  userNumber: number;
  email: string;
  /** Missing for an account that signs in with a provider. */
  passwordHash?: string;
  socialPlatform?: SocialPlatform;
  /** The provider's own id of the account. */
  socialId?: string;
  birthday: string;
  signedUpAt: number;
  /** 1 an ordinary member, 2 one who may watch hidden videos. */
  userRole: number;
  isAdmin: boolean;
  languageCode: string;
  regionCode: string;
  gems: number;
  /** Refuses every sign-in. */
  suspension?: Suspension;
  isWithdrawn: boolean;
  hasAgreedToStream: boolean;
}

const ADULT = 19;

export function isAdult({ birthday }: Member, now: number): boolean {
  const [year = 0, month = 1, day = 1] = birthday.split('-').map(Number);
  return Date.UTC(year + ADULT, month - 1, day) <= now;
}

/** The account with this address, a withdrawn one only when there is no other. */
export function findMember(world: World, email: string): Member | undefined {
  const wanted = email.trim().toLowerCase();
  const found = [...world.members.values()].filter((member) => member.email.toLowerCase() === wanted);
  return found.find(({ isWithdrawn }) => !isWithdrawn) ?? found[0];
}

export function getMember(world: World, email: string): Member {
  const member = findMember(world, email);
  if (!member) throw new Refusal('MEM10003');
  return member;
}

/** The member who signs in with this account of a provider, whatever its address is by now. */
export const findSocialMember = (world: World, { platform, id }: Pick<ProviderAccount, 'platform' | 'id'>) =>
  [...world.members.values()].find(({ socialPlatform, socialId }) => socialPlatform === platform && socialId === id);

/** An address serves one account, and is not given out again after a withdrawal. */
export function refuseKnownAddress(world: World, email: string) {
  const member = findMember(world, email);
  if (member) throw new Refusal(member.isWithdrawn ? 'MEM10011' : 'MEM10002');
}

export function addMember(
  world: World,
  member: Pick<Member, 'email' | 'birthday'> & Partial<Omit<Member, 'userNumber'>>,
): Member {
  const userNumber = world.nextNumber();
  const added: Member = {
    userNumber,
    socialId: member.socialPlatform && `${member.socialPlatform}-${userNumber}`,
    signedUpAt: world.now(),
    userRole: 1,
    isAdmin: false,
    languageCode: 'en-US',
    regionCode: 'GLOBAL',
    gems: 0,
    isWithdrawn: false,
    hasAgreedToStream: false,
    ...member,
  };
  world.members.set(added.userNumber, added);
  return added;
}
