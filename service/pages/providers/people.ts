import { randomInt } from 'node:crypto';
import type { SocialPlatform } from '@/api/records/account';
import { findMember } from '../../world/members';
import type { Member } from '../../world/members';
import type { ProviderAccount } from '../../world/Providers';
import type { World } from '../../world/World';

export interface Person {
  name: string;
  /** What the application will learn of the person's address. */
  note: string;
  account: ProviderAccount;
}

interface Group {
  title: string;
  people: Person[];
}

/** Everybody who can be chosen at a provider's page. */
export function peopleAt(world: World, platform: SocialPlatform): Group[] {
  const members = [...world.members.values()].filter((member) => member.socialPlatform === platform && member.socialId);
  const toPerson = (member: Member): Person => ({
    name: nameOf(world, member),
    note: member.email,
    account: { platform, id: member.socialId!, email: member.email },
  });
  const stranger = (name: string, note: string, email?: string): Person => ({
    name,
    note,
    account: { platform, id: `${platform}-new-${randomInt(2 ** 40)}`, email },
  });
  const newAddress = `new${randomInt(100_000)}@kivo.test`;
  const elsewhere = [...world.members.values()].find(
    (member) => member.socialPlatform && member.socialPlatform !== platform && !isOut(member),
  );

  return [
    { title: 'Members who sign in this way', people: members.filter((member) => !isOut(member)).map(toPerson) },
    {
      title: 'People who are new to KIVO',
      people: [
        stranger('Somebody new', newAddress, newAddress),
        stranger('Somebody new who hides the address', 'no e-mail address'),
      ],
    },
    {
      title: 'People who will be refused',
      people: [
        ...['ann@kivo.test', elsewhere?.email]
          .filter((email) => email !== undefined && findMember(world, email)?.socialPlatform !== platform)
          .map((email) => stranger('Somebody whose address is in use', email!, email)),
        ...members.filter(({ isWithdrawn }) => isWithdrawn).map((member) => ({ ...toPerson(member), name: 'Deleted' })),
        ...members
          .filter(({ suspension, isWithdrawn }) => suspension && !isWithdrawn)
          .map((member) => ({ ...toPerson(member), name: 'Suspended' })),
      ],
    },
  ];
}

const isOut = ({ isWithdrawn, suspension }: Member) => isWithdrawn || suspension !== undefined;

const nameOf = (world: World, { userNumber }: Member) =>
  [...world.channels.values()].find((channel) => channel.userNumber === userNumber)?.nickname ?? 'No channel';
