import type {
  AccountSuspension,
  ChannelSwitchResult,
  MemberChannelEntry,
  MeInfo,
  TokenPair,
  UserChannel,
  UserInfo,
} from '@/api/records/account';
import type { Visitor } from '../http/visitor';
import { say } from '../texts/say';
import { followerCount } from '../world/channels';
import type { Channel } from '../world/channels';
import { isRunning } from '../world/items';
import { isAdult } from '../world/members';
import type { Member, Suspension } from '../world/members';
import { DAY } from '../world/times';
import type { World } from '../world/World';
import { toDateText } from './toDateText';

const NICKNAME_REST = DAY;

/** When the nickname may be changed again. */
export const nicknameFreeAt = ({ nicknameChangedAt }: Channel): number =>
  nicknameChangedAt === undefined ? 0 : nicknameChangedAt + NICKNAME_REST;

const toUserInfo = (world: World, member: Member): UserInfo => ({
  userNumber: member.userNumber,
  email: member.email,
  birthday: member.birthday,
  signUpDate: toDateText(member.signedUpAt),
  socialPlatform: member.socialPlatform,
  userRole: member.userRole,
  isAdult: isAdult(member, world.now()),
});

const toUserChannel = (world: World, member: Member, channel: Channel, visitor: Visitor): UserChannel => ({
  channelId: channel.channelId,
  nickname: channel.nickname,
  channelProfileImg: visitor.address(channel.picture),
  channelStatus: channel.status,
  channelMessage: channel.message,
  changeNicknameDate: nicknameFreeAt(channel) > world.now() ? toDateText(nicknameFreeAt(channel)) : undefined,
  isAgreeStreamServiceTerms: member.hasAgreedToStream,
});

export const toMeInfo = (world: World, member: Member, channel: Channel, visitor: Visitor): MeInfo => ({
  user: toUserInfo(world, member),
  channel: toUserChannel(world, member, channel, visitor),
  wallet: member.gems,
});

/** What every sign-in, sign-up and change of channel answers. */
export const toSignInResult = (
  world: World,
  tokens: TokenPair,
  member: Member,
  channel: Channel,
  visitor: Visitor,
): ChannelSwitchResult => ({
  ...tokens,
  userInfo: toUserInfo(world, member),
  channel: toUserChannel(world, member, channel, visitor),
});

export const toSuspensionRecord = ({ days, until, reason }: Suspension, language: string): AccountSuspension => ({
  blockDayType: days,
  blockEndDate: toDateText(until),
  blockReasonContent: say(reason, language),
});

export const toMemberChannel = (world: World, channel: Channel, visitor: Visitor): MemberChannelEntry => ({
  channelId: channel.channelId,
  nickname: channel.nickname,
  channelProfileImg: visitor.address(channel.picture),
  channelStatus: channel.status,
  followerCount: followerCount(world, channel),
  subscriberCount: world.subscriptions.filter(
    (subscription) => subscription.to === channel.channelId && isRunning(subscription, world.now()),
  ).length,
  createDate: toDateText(channel.createdAt),
  isRepresentative: channel.isRepresentative,
});
