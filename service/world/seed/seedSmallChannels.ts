import type { SocialPlatform } from '@/api/records/account';
import { addMember, findMember } from '../members';
import { startStream } from '../streams';
import { DAY, MINUTE } from '../times';
import type { World } from '../World';
import { crowd } from './channels';
import type { Random } from './createRandom';
import { moreChannels } from './moreChannels';
import { seedChannel, toSuspension } from './seedMembers';

/** Members who follow none of the small channels: `seedDemoMembers.ts` says whom they follow. */
const demoMembers = ['ann', 'bob'];

const platforms: SocialPlatform[] = ['google', 'apple', 'facebook', 'twitter', 'line', 'zavaziruv'];

/** The many channels that few watch, each with a member of its own and some regulars for its chat. */
export function seedSmallChannels(world: World, random: Random) {
  // Hashing takes its time, and all have the same password.
  const { passwordHash } = findMember(world, 'ann@kivo.test')!;
  const regulars = crowd.filter((id) => !demoMembers.includes(id));

  for (const [index, channel] of moreChannels.entries()) {
    const { channelId, stream } = channel;
    const email = `${channelId}@kivo.test`;
    const signedUpAt = world.now() - 400 * DAY;
    // The first two rounds sign in with a provider, so that each provider knows several people.
    const socialPlatform = index < 2 * platforms.length ? platforms[index % platforms.length] : undefined;
    const credentials = socialPlatform ? { socialPlatform } : { passwordHash };
    const { userNumber } = addMember(world, { email, birthday: '1998-02-11', signedUpAt, ...credentials });
    seedChannel(world, userNumber, channel);
    for (let count = 0; count < 5; count += 1) world.follows.add(random.pick(regulars), channelId, signedUpAt);

    const { minutesAgo, viewers: usualViewers, likes: otherLikes } = stream!;
    startStream(world, channelId, { startedAt: world.now() - minutesAgo * MINUTE, usualViewers, otherLikes });
  }
}

/** For each provider somebody who has left, and somebody who is kept out. */
export function seedRefusedAccounts(world: World) {
  for (const socialPlatform of platforms) {
    const account = { birthday: '1991-06-30', socialPlatform };
    addMember(world, { ...account, email: `left.${socialPlatform}@kivo.test`, isWithdrawn: true });
    const suspension = toSuspension(world, 7);
    addMember(world, { ...account, email: `suspended.${socialPlatform}@kivo.test`, suspension });
  }
}
