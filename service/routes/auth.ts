import type { FastifyRequest } from 'fastify';
import type {
  ChannelSuspension,
  SignInResult,
  SocialPlatform,
  SocialSignInResult,
  TokenPair,
} from '@/api/records/account';
import { oneOf, optional, read, text, written } from '../http/fields';
import { bearerOf, membersOnly } from '../http/visitor';
import type { Visitor } from '../http/visitor';
import { toSignInResult, toSuspensionRecord } from '../records/toAccount';
import { addChannel, checkChannelId, checkNickname, getChannel, isActive, ownChannels } from '../world/channels';
import { addMember, findMember, findSocialMember, refuseKnownAddress } from '../world/members';
import type { Member } from '../world/members';
import { hashPassword, isGoodPassword, isPassword } from '../world/passwords';
import type { ProviderAccount } from '../world/Providers';
import { Refusal } from '../world/Refusal';
import type { RefusalCode } from '../world/Refusal';
import { endSessionsElsewhere } from './endSessions';
import type { Routes } from './Service';

const platform = oneOf<SocialPlatform>('google', 'apple', 'facebook', 'line', 'twitter', 'zavaziruv');

/** Refusals of an address that a member has or, in `leftBy`, had before leaving, by the provider of the account. */
const takenBy: Partial<Record<SocialPlatform, RefusalCode>> = {
  google: 'MEM10042',
  apple: 'MEM10043',
  facebook: 'MEM10044',
};
const leftBy: Partial<Record<SocialPlatform, RefusalCode>> = {
  google: 'MEM10045',
  apple: 'MEM10046',
  facebook: 'MEM10047',
};

export const authRoutes: Routes = (api, service) => {
  const { world } = service;
  /** New accounts of providers, whose address needs no code. They wait for the sign-up. */
  const newAccounts = new Map<string, ProviderAccount>();

  const signIn = (member: Member, visitor: Visitor): SignInResult => {
    const { suspension, userNumber } = member;
    if (suspension) throw new Refusal('MEM10029', JSON.stringify(toSuspensionRecord(suspension, visitor.language)));
    const channels = ownChannels(world, userNumber).filter(isActive);
    const channel = channels.find(({ isRepresentative }) => isRepresentative) ?? channels[0]!;
    const tokens = world.sessions.open(userNumber, channel.channelId, visitor);
    return toSignInResult(world, tokens, member, channel, visitor);
  };

  const signUp = (body: unknown, visitor: Visitor, credentials: Pick<Member, 'passwordHash' | 'socialPlatform' | 'socialId'>) => {
    const sent = read(body, { email: written(100), birthday: written(10), channelId: text, nickname: text });
    checkChannelId(world, sent.channelId);
    checkNickname(world, sent.nickname);
    const member = addMember(world, { email: sent.email, birthday: sent.birthday, ...credentials });
    addChannel(world, { channelId: sent.channelId, userNumber: member.userNumber, nickname: sent.nickname });
    return signIn(member, visitor);
  };

  const findAccount = ({ params, body }: FastifyRequest): ProviderAccount => {
    const { accessToken, refreshToken } = read(body, { accessToken: text, refreshToken: optional(text) });
    const account = world.providers.accountOf(read(params, { platform }).platform, accessToken, refreshToken);
    if (!account) throw new Refusal('MEM10012');
    return account;
  };

  api.post('/member/auth/refresh-token', (request): TokenPair =>
    world.sessions.renew(bearerOf(request) ?? '', request.visitor),
  );

  api.post('/member/auth/sign-in', ({ body, visitor }) => {
    const { email, password } = read(body, { email: text, password: text });
    const member = findMember(world, email);
    if (!member || !isPassword(password, member.passwordHash)) throw new Refusal('MEM10001');
    if (member.isWithdrawn) throw new Refusal('MEM10011', { email: member.email });
    return signIn(member, visitor);
  });

  api.post('/member/auth/sign-out', (request) => {
    membersOnly(request).session.isEnded = true;
    return {};
  });

  api.post('/member/auth/sign-up', ({ body, visitor }) => {
    const { email, password } = read(body, { email: written(100), password: text });
    const claim = { purpose: 'sign-up', email, clientId: visitor.clientId } as const;
    refuseKnownAddress(world, email);
    if (!isGoodPassword(password)) throw new Refusal('MEM10008');
    world.codes.demand(claim);
    const result = signUp(body, visitor, { passwordHash: hashPassword(password) });
    world.codes.spend(claim);
    return result;
  });

  api.post('/member/auth/social/:platform', (request): SocialSignInResult => {
    const account = findAccount(request);
    const own = findSocialMember(world, account);
    const member = own ?? (account.email ? findMember(world, account.email) : undefined);
    if (!member) {
      const socialToken = world.newSecret();
      newAccounts.set(socialToken, account);
      return { socialToken, socialEmail: account.email };
    }
    const { email, isWithdrawn, socialPlatform } = member;
    if (isWithdrawn) throw new Refusal((socialPlatform && leftBy[socialPlatform]) ?? 'MEM10011', { email });
    if (!own) {
      throw new Refusal((socialPlatform && takenBy[socialPlatform]) ?? 'MEM10002', { email });
    }
    return signIn(member, request.visitor);
  });

  api.post('/member/auth/social/sign-up', ({ body, visitor }) => {
    const { email, socialToken } = read(body, { email: written(100), socialToken: text });
    const account = newAccounts.get(socialToken);
    if (!account) throw new Refusal('MEM10012');
    const claim = { purpose: 'sign-up', email, clientId: visitor.clientId } as const;
    const isProven = account.email?.toLowerCase() === email.toLowerCase();
    refuseKnownAddress(world, email);
    if (findSocialMember(world, account)) throw new Refusal(takenBy[account.platform] ?? 'MEM10002');
    if (!isProven) world.codes.demand(claim);
    const result = signUp(body, visitor, { socialPlatform: account.platform, socialId: account.id });
    newAccounts.delete(socialToken);
    world.codes.spend(claim);
    return result;
  });

  api.post('/member/auth/check', (request) => {
    const { member } = membersOnly(request);
    const { email, password } = read(request.body, { email: text, password: text });
    const isOwn = email.toLowerCase() === member.email.toLowerCase();
    if (!isOwn || !isPassword(password, member.passwordHash)) throw new Refusal('MEM10001');
    return {};
  });

  api.post('/member/auth/social/:platform/check', (request) => {
    const { member } = membersOnly(request);
    const account = findAccount(request);
    if (findSocialMember(world, account) !== member) throw new Refusal('MEM10012');
    return {};
  });

  /** An address is not given out again after a withdrawal, unless an administrator frees it. */
  api.delete<{ Params: { userNumber: string } }>('/member/auth/user/test/:userNumber', (request) => {
    if (!membersOnly(request).member.isAdmin) throw new Refusal('API1003');
    const member = world.members.get(Number(request.params.userNumber));
    if (member?.isWithdrawn) Object.assign(member, { email: '', socialId: undefined });
    return {};
  });

  api.post('/member/reset-password', ({ body, visitor }) => {
    const { email, resetPassword } = read(body, { email: text, resetPassword: text });
    const claim = { purpose: 'reset-password', email, clientId: visitor.clientId } as const;
    world.codes.demand(claim);
    const member = findMember(world, email);
    if (!member || member.isWithdrawn || member.socialPlatform) throw new Refusal('MEM10003');
    if (!isGoodPassword(resetPassword)) throw new Refusal('MEM10008');
    member.passwordHash = hashPassword(resetPassword);
    endSessionsElsewhere(service, member.userNumber, visitor.clientId);
    world.codes.spend(claim);
    return {};
  });

  api.post('/channel/check-channelid', ({ body }) => {
    checkChannelId(world, read(body, { channelId: text }).channelId);
    return { isValid: true };
  });

  api.post('/channel/check-nickname', ({ body, visitor }) => {
    checkNickname(world, read(body, { nickname: text }).nickname, visitor.signedIn?.channel);
    return { isValid: true };
  });

  api.get<{ Params: { channelId: string } }>('/channel/block/info/:channelId', (request): ChannelSuspension => {
    const { member } = membersOnly(request);
    const { nickname, suspension, userNumber } = getChannel(world, request.params.channelId);
    if (userNumber !== member.userNumber) throw new Refusal('API1003');
    if (!suspension) throw new Refusal('API1002');
    return { ...toSuspensionRecord(suspension, request.visitor.language), nickname };
  });
};
