import type { LoginHistoryEntry, MeInfo, SavedLocale, UnregisterReason } from '@/api/records/account';
import { flag, number, optional, read, text, written } from '../http/fields';
import { membersOnly } from '../http/visitor';
import { toMeInfo } from '../records/toAccount';
import { toDateText } from '../records/toDateText';
import { toDevice } from '../records/toDevice';
import { say } from '../texts/say';
import type { TextKey } from '../texts/say';
import { ownChannels } from '../world/channels';
import { refuseKnownAddress } from '../world/members';
import { hashPassword, isGoodPassword, isPassword } from '../world/passwords';
import { Refusal } from '../world/Refusal';
import type { Session } from '../world/Sessions';
import { closeChannel } from './closeChannel';
import { endSessions, endSessionsElsewhere } from './endSessions';
import type { Routes } from './Service';

const leaveReasons: TextKey[] = ['leave.time', 'leave.content', 'leave.problems', 'leave.privacy', 'leave.other'];

export const memberRoutes: Routes = (api, service) => {
  const { world, relay } = service;

  api.get('/member/me', (request): MeInfo => {
    const { member, channel } = membersOnly(request);
    return toMeInfo(world, member, channel, request.visitor);
  });

  api.patch('/member/me', (request): SavedLocale => {
    const { member, session } = membersOnly(request);
    const { userLangCode, userRegionCode, email } = read(request.body, {
      userLangCode: optional(written(10)),
      userRegionCode: optional(written(10)),
      email: optional(written(100)),
    });
    if (email) {
      const claim = { purpose: 'change', email, clientId: request.visitor.clientId } as const;
      refuseKnownAddress(world, email);
      world.codes.demand(claim);
      member.email = email;
      world.codes.spend(claim);
      endSessionsElsewhere(service, member.userNumber, session.clientId);
    }
    member.languageCode = userLangCode ?? member.languageCode;
    member.regionCode = userRegionCode ?? member.regionCode;
    return { userLangCode: member.languageCode, userRegionCode: member.regionCode };
  });

  api.put('/member/password', (request) => {
    const { member, session } = membersOnly(request);
    const { currentPassword, changePassword } = read(request.body, { currentPassword: text, changePassword: text });
    if (!isPassword(currentPassword, member.passwordHash)) throw new Refusal('MEM10009');
    if (!isGoodPassword(changePassword)) throw new Refusal('MEM10008');
    member.passwordHash = hashPassword(changePassword);
    endSessionsElsewhere(service, member.userNumber, session.clientId);
    return {};
  });

  api.delete('/member/me', (request) => {
    const { member, session } = membersOnly(request);
    const { isTermsTerminationAccepted } = read(request.body, { isTermsTerminationAccepted: flag });
    if (!isTermsTerminationAccepted) throw new Refusal('API1000');
    member.isWithdrawn = true;
    ownChannels(world, member.userNumber).forEach((channel) => closeChannel(service, channel));
    endSessions(relay, world.sessions.of(member.userNumber), session.clientId);
    return {};
  });

  api.get('/member/unregister/reason', ({ visitor }): { getUnregisterReason: UnregisterReason[] } => ({
    getUnregisterReason: leaveReasons.map((key, index) => ({
      idx: index + 1,
      code: index + 1,
      question: say(key, visitor.language),
    })),
  }));

  api.get('/member/client', (request): { clientEnvInfo: LoginHistoryEntry[] } => {
    const { member } = membersOnly(request);
    const latestOfDevice = new Map<string, Session>();
    for (const session of world.sessions.of(member.userNumber)) {
      if (!latestOfDevice.has(session.clientId)) latestOfDevice.set(session.clientId, session);
    }
    return { clientEnvInfo: [...latestOfDevice.values()].map(toLoginHistoryEntry) };
  });

  /** Signs a device out, with all that was ever signed in on it. */
  api.post('/member/client/logout', (request) => {
    const { member } = membersOnly(request);
    const { clientIdx } = read(request.query, { clientIdx: number });
    const own = world.sessions.of(member.userNumber);
    const chosen = own.find(({ idx }) => idx === clientIdx);
    if (!chosen) throw new Refusal('API1002');
    const onDevice = own.filter(({ clientId }) => clientId === chosen.clientId);
    endSessions(relay, onDevice);
    return {};
  });
};

const toLoginHistoryEntry = (session: Session): LoginHistoryEntry => ({
  idx: session.idx,
  clientId: session.clientId,
  recentlyAccessDate: toDateText(session.lastSeen),
  countryCode: session.countryCode,
  isAllow: !session.isEnded,
  ...toDevice(session.userAgent),
});
