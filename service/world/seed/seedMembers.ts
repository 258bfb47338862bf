import { addChannel } from '../channels';
import { addMember } from '../members';
import type { Suspension } from '../members';
import { hashPassword } from '../passwords';
import type { World } from '../World';
import { channelSeeds } from './channels';
import type { ChannelSeed } from './channels';
import { DEMO_PASSWORD, memberSeeds, suspendedChannels } from './members';
import type { MemberSeed } from './members';
import { DAY } from '../times';

const FOREVER = 99999;

export function seedMembers(world: World) {
  const special = memberSeeds.flatMap(({ channelIds }) => channelIds);
  const ordinary: MemberSeed[] = channelSeeds
    .filter(({ channelId }) => !special.includes(channelId))
    .map(({ channelId }) => ({ channelIds: [channelId] }));
  const passwordHash = hashPassword(DEMO_PASSWORD);

  for (const { channelIds, suspendedFor, ...seed } of [...memberSeeds, ...ordinary]) {
    const { userNumber, isWithdrawn } = addMember(world, {
      email: `${channelIds[0]}@kivo.test`,
      birthday: '1994-08-21',
      signedUpAt: world.now() - 400 * DAY,
      passwordHash: seed.socialPlatform ? undefined : passwordHash,
      suspension: suspendedFor ? toSuspension(world, suspendedFor) : undefined,
      ...seed,
    });
    const own = channelSeeds.filter(({ channelId }) => channelIds.includes(channelId));
    own.sort((a, b) => channelIds.indexOf(a.channelId) - channelIds.indexOf(b.channelId));
    own.forEach((channel) => seedChannel(world, userNumber, channel, isWithdrawn));
  }
}

export function seedChannel(world: World, userNumber: number, seed: ChannelSeed, isGone = false) {
  const { channelId, nickname, message, followers, language, region, stream } = seed;
  const isSuspended = suspendedChannels.includes(channelId);
  addChannel(world, {
    channelId,
    userNumber,
    nickname,
    message,
    picture: `/pictures/profile/${channelId}.webp`,
    cover: stream && `/pictures/stream/${channelId}.webp`,
    otherFollowers: followers,
    createdAt: world.now() - 400 * DAY,
    status: isGone ? 'CHANNEL_STATUS_INACTIVE' : isSuspended ? 'CHANNEL_STATUS_BLACK' : 'CHANNEL_STATUS_ACTIVE',
    suspension: isSuspended ? toSuspension(world, 30) : undefined,
    announcement: {
      title: stream?.title ?? '',
      categoryIdx: stream?.categoryIdx ?? 1,
      adultContentFlag: stream?.isAdult ?? false,
      languageCode: language,
      streamRegion: region,
    },
  });
}

export const toSuspension = (world: World, days: number): Suspension => ({
  days,
  until: world.now() + (days === FOREVER ? 100 * 365 : days) * DAY,
  reason: 'suspension.spam',
});
