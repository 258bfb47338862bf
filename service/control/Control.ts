import type { SocialPlatform } from '@/api/records/account';
import type { VersionPolicy } from '@/api/records/common';
import type { PushMessage } from '@/platform/messaging/types';
import type { ScriptUpdate } from '@/platform/updates/types';
import type { PushHub } from '../push/PushHub';
import { streamStarted } from '../push/streamStarted';
import type { LiveChannel } from '../push/streamStarted';
import type { FloodOptions } from '../relay/flood';
import { goOffAir, goOnAir } from '../relay/onAir';
import type { EndReason } from '../relay/onAir';
import type { Relay } from '../relay/Relay';
import { getChannel } from '../world/channels';
import type { Channel } from '../world/channels';
import { noteGift } from '../world/items';
import { findMember, getMember } from '../world/members';
import type { Mail } from '../world/OneTimeCodes';
import type { ProviderAccount } from '../world/Providers';
import { liveStreams, runningStream, titleOf } from '../world/streams';
import { DAY, SECOND } from '../world/times';
import type { World } from '../world/World';
import { Faults } from './Faults';
import type { DelayOrder, LossOrder, RefusalOrder } from './Faults';
import { RequestLog } from './RequestLog';
import type { LoggedRequest } from './RequestLog';

interface PushOrder {
  /** Whose live start is told; without it `message` is sent. */
  channelId?: string;
  message?: PushMessage;
  /** One device by its `client-id`; everybody who has a push token without it. */
  clientId?: string;
}

/** Makes anything happen on purpose. `/control/<name>` does the same from outside. */
export class Control {
  readonly faults = new Faults();
  readonly log = new RequestLog();
  private readonly air: Parameters<typeof goOnAir>[0];

  constructor(
    private readonly world: World,
    private readonly relay: Relay,
    private readonly push: PushHub,
  ) {
    this.air = { world, relay, push };
  }

  /** The live channels, most watched first. */
  channels(): LiveChannel[] {
    return liveStreams(this.world).map(({ channel }) => toLiveChannel(this.world, channel));
  }

  /** The requests that the API has answered, oldest first. */
  requests({ path }: { path?: string } = {}): LoggedRequest[] {
    return this.log.list(path);
  }

  clearRequests() {
    this.log.clear();
  }

  /** The mailboxes, with the one-time codes. */
  mails({ email }: { email?: string } = {}): Mail[] {
    return this.world.codes.outbox.filter((mail) => !email || mail.email === email);
  }

  refuse(order: RefusalOrder) {
    this.faults.refuse(order);
  }

  /** Loses the answer to a request that is done all the same: the connection ends within the answer. */
  loseAnswer(order: LossOrder) {
    this.faults.lose(order);
  }

  slow(order: DelayOrder) {
    this.faults.slow(order);
  }

  clearFaults() {
    this.faults.clear();
  }

  /** Treats all access tokens that are out as expired. */
  expireTokens() {
    this.world.sessions.expireAccess();
  }

  /** How long access tokens live from now on. */
  setTokenLife({ seconds }: { seconds: number }) {
    this.world.sessions.accessLife = seconds * SECOND;
  }

  setCountry({ countryCode }: { countryCode: string }) {
    this.world.countryCode = countryCode;
  }

  setVersionPolicy(policy: Partial<VersionPolicy>) {
    Object.assign(this.world.versionPolicy, policy);
  }

  /** Announces a new script bundle to every application that asks. */
  publishUpdate(update: ScriptUpdate) {
    this.world.scriptUpdate = update;
  }

  sendPush({ channelId, message = {}, clientId }: PushOrder) {
    const sent = channelId ? streamStarted(toLiveChannel(this.world, getChannel(this.world, channelId))) : message;
    const tokens = [...this.world.pushTokens].filter(([device]) => !clientId || device === clientId);
    tokens.forEach(([, token]) => this.push.send(token, sent));
    return { devices: tokens.length };
  }

  /** Starts a stream and tells the followers. */
  startStream({ channelId }: { channelId: string }) {
    if (!runningStream(this.world, channelId)) goOnAir(this.air, channelId, { usualViewers: 1 });
  }

  endStream({ channelId, reason }: { channelId: string; reason?: EndReason }) {
    goOffAir(this.air, channelId, reason);
  }

  /** How long a stream must last to leave a replay. */
  setShortestReplay({ seconds }: { seconds: number }) {
    this.world.shortestReplay = seconds * SECOND;
  }

  sendChat(chat: { channelId: string; viewerId: string; text: string }) {
    return { result: this.relay.sendChat(chat) };
  }

  /** A line of the streamer that stands out from the chat. */
  sendNotice(notice: { channelId: string; text: string; kind: 'notice' | 'warning' }) {
    this.relay.sendNotice(notice);
  }

  /** Tells a member that they may no longer watch, whichever channel they are watching. */
  suspendViewing({ viewerId }: { viewerId: string }) {
    this.relay.suspendViewing(viewerId);
  }

  /** Gives gems that are taken from nobody's purse. */
  giftGems({ message = '', ...gift }: { channelId: string; viewerId: string; count: number; message?: string }) {
    noteGift(this.world, { from: gift.viewerId, to: gift.channelId, gems: gift.count, message });
    this.relay.giftGems({ ...gift, message });
  }

  /** Who is connected to a channel's chat. */
  chatClients({ channelId }: { channelId: string }) {
    return this.relay.clients(channelId);
  }

  async flood(options: FloodOptions) {
    return { messages: await this.relay.flood(options) };
  }

  stopRelay({ seconds }: { seconds: number }) {
    this.relay.stop(seconds);
  }

  /** Suspends a member's account, who is then refused with "API1004" wherever they are signed in. 0 days lifts it. */
  suspendMember({ email, days }: { email: string; days: number }) {
    const member = getMember(this.world, email);
    const until = this.world.now() + days * DAY;
    member.suspension = days > 0 ? { days, until, reason: 'suspension.spam' } : undefined;
    if (days > 0)
      this.world.sessions.of(member.userNumber).forEach(({ clientId }) => this.relay.signOut(clientId, true));
  }

  /** Lets a member, signed in or not, sign in with a provider from now on. */
  setProvider({ email, platform }: { email: string; platform: SocialPlatform }) {
    const member = getMember(this.world, email);
    Object.assign(member, { socialPlatform: platform, socialId: `${platform}-${member.userNumber}` });
  }

  /** Fills or empties a member's purse. */
  setGems({ email, gems }: { email: string; gems: number }) {
    getMember(this.world, email).gems = gems;
  }

  /** The phones' store knows nothing of the next receipts. What was paid stays paid. */
  doubtReceipts({ times = 1 }: { times?: number } = {}) {
    this.world.store.doubts = times;
  }

  /** A token such as a sign-in provider gives for an account, to be sent with the social sign-in. */
  providerToken({ platform, email }: Required<Pick<ProviderAccount, 'platform' | 'email'>>) {
    const member = findMember(this.world, email);
    const id = (member?.socialPlatform === platform && member.socialId) || email;
    return { accessToken: this.world.providers.give({ platform, id, email }) };
  }
}

const toLiveChannel = (world: World, channel: Channel): LiveChannel => ({
  channelId: channel.channelId,
  nickname: channel.nickname,
  title: titleOf(world, channel),
});
