import type {
  ChatEventPayload,
  ChatMessageData,
  ChatViewerInfo,
  RelayEvent,
  RelayEventData,
  RelayEventName,
  RelayResult,
  ViewerStats,
} from '@/features/chat/relay/protocol';
import { hasForbiddenWord, toChatText } from './chatText';
import { MANAGER, STREAMER } from './levels';
import { Outbox } from './Outbox';
import type { Session } from './Session';
import { SmallTalk } from './SmallTalk';
import { SpamGuard } from './SpamGuard';
import type { RelayWorld } from './world';

type Visitor = Pick<Session, 'clientType' | 'country'>;

/** Part of each message's identity, so that none comes twice after a restart: clients keep their chat through it. */
const start = Date.now().toString(36);
let lastChat = 0;
let lastIdentity = 0;

/** The chat of one channel: who is in it, what they may say, and what everybody hears. */
export class Room {
  readonly sessions = new Set<Session>();
  /** The devices that have watched the stream. Each counts once, however often it comes back. */
  private readonly visitors = new Map<string, Visitor>();
  private readonly spamGuard = new SpamGuard();
  readonly smallTalk: SmallTalk;
  private readonly outbox = new Outbox((message) => this.sessions.forEach((session) => session.deliver(message)));

  constructor(
    readonly channelId: string,
    private readonly world: RelayWorld,
  ) {
    this.smallTalk = new SmallTalk(this, world);
  }

  /** The options of the channel's chat; nothing once the channel has been deleted. */
  get options() {
    return this.world.options(this.channelId);
  }

  enter(session: Session) {
    this.outbox.flush();
    this.sessions.add(session);
    this.count(session);
    if (this.sessions.size === 1) this.smallTalk.start();
  }

  leave(session: Session) {
    this.sessions.delete(session);
    this.smallTalk.known.add(session.viewerId);
    if (!this.sessions.size) this.smallTalk.stop();
  }

  isClosedTo(viewerId: string) {
    return viewerId !== '' && this.world.isBlacklisted(this.channelId, viewerId);
  }

  /** Puts a member out of the channel, and tells everybody in the room. */
  putOut(viewerId: string) {
    [...this.sessions].filter((session) => session.viewerId === viewerId).forEach((session) => session.putOut());
    this.tell('CHANNEL_BAN', { banType: 0, viewerInfo: this.viewerInfo(viewerId) });
  }

  /** Starts the count of the stream's visitors anew, with those who are in the room. */
  forgetVisitors() {
    this.visitors.clear();
    this.sessions.forEach((session) => this.count(session));
  }

  tell<Name extends RelayEventName>(type: Name, data: RelayEventData[Name]) {
    if (this.sessions.size) this.outbox.add(toEvent(type, data));
  }

  viewerInfo(viewerId: string): ChatViewerInfo {
    return viewerId ? this.world.viewerInfo(this.channelId, viewerId) : { viewerId: '', chatNickname: '', level: 0 };
  }

  /** Says what a member wrote, unless a rule of the channel forbids it. */
  chat(viewerId: string, written: string): RelayResult {
    const text = toChatText(written);
    const viewerInfo = this.viewerInfo(viewerId);
    const result = this.check(viewerInfo, text);
    if (text && result === 0) this.world.keepChat(this.channelId, this.say(viewerInfo, text));
    return result;
  }

  /** Says something past all rules. */
  say(viewerInfo: ChatViewerInfo, chatMessage: string, chatType: ChatMessageData['chatType'] = 0): ChatMessageData {
    const chat = { id: ++lastChat, chatType, logIdentity: toIdentity(viewerInfo), chatMessage, viewerInfo };
    this.tell('CHAT_MESSAGE', chat);
    return chat;
  }

  private check({ viewerId, level }: ChatViewerInfo, text?: string): RelayResult {
    if (!viewerId) return -2003;
    if (!text) return -1000;
    const { channelId, world } = this;
    const isInCharge = (level & (STREAMER | MANAGER)) !== 0;
    const isBanned = world.isChatBanned(channelId, viewerId) || this.isClosedTo(viewerId);
    if (isBanned && !(level & STREAMER)) return -2006;
    if (!isInCharge && this.options?.iceStatus) return -2000;
    const conduct = isInCharge ? 'fine' : this.spamGuard.check(viewerId, Date.now());
    if (conduct === 'silenced') return -2005;
    if (conduct === 'warned') return -2001;
    return hasForbiddenWord(text, world.forbiddenWords(channelId)) ? -2002 : 0;
  }

  viewers(): ChatViewerInfo[] {
    return this.memberIds().map((viewerId) => ({ ...this.viewerInfo(viewerId), channelId: this.channelId }));
  }

  viewerStats(): ViewerStats {
    const all = [...this.sessions];
    const members = all.filter(({ viewerId }) => viewerId);
    const guests = all.filter(({ viewerId }) => !viewerId);
    const visitors = [...this.visitors.values()];
    const memberCount = this.memberIds().length;
    return {
      cumulativeTotalViewers: visitors.length + this.world.regulars(this.channelId).viewerIds.length,
      currentTotalViewers: memberCount + guests.length,
      currentLoginViewers: memberCount,
      currentGuestViewers: guests.length,
      cumulativeViewersForClientType: countBy(visitors, 'clientType'),
      cumulativeViewersForCountry: countBy(visitors, 'country'),
      cumulativeViewersForStreamType: {},
      guestViewersForClientType: countBy(guests, 'clientType'),
      guestViewersForCountry: countBy(guests, 'country'),
      guestViewersForStreamType: {},
      loginViewersForClientType: countBy(members, 'clientType'),
      loginViewersForCountry: countBy(members, 'country'),
      loginViewersForStreamType: {},
      totalViewersForClientType: countBy(all, 'clientType'),
      totalViewersForCountry: countBy(all, 'country'),
      totalViewersForStreamType: {},
    };
  }

  /** Every member in the chat once, the regulars included. */
  private memberIds(): string[] {
    const { viewerIds } = this.world.regulars(this.channelId);
    const connected = [...this.sessions].map(({ viewerId }) => viewerId).filter(Boolean);
    return [...new Set([...viewerIds, ...connected])];
  }

  private count({ clientId, viewerId, clientType, country }: Session) {
    this.visitors.set(clientId, { clientType, country });
    this.world.countVisitor(this.channelId, clientId, viewerId);
  }
}

export function toEvent<Name extends RelayEventName>(
  type: Name,
  data: RelayEventData[Name],
  result: RelayResult = 0,
): RelayEvent {
  return { type, result, data } satisfies ChatEventPayload<Name> as RelayEvent;
}

/**
 * Names a message. The application reads the author's channel and nickname from this name, where "_" parts the fields.
 * So a "_" within a nickname is written as the wide "＿", which no nickname may hold itself.
 */
export function toIdentity({ viewerId, chatNickname }: ChatViewerInfo): string {
  return `${viewerId}_${chatNickname.replaceAll('_', '＿')}_${start}-${++lastIdentity}`;
}

function countBy(viewers: Visitor[], key: keyof Visitor) {
  const counts: Record<string, number> = {};
  for (const viewer of viewers) counts[viewer[key]] = (counts[viewer[key]] ?? 0) + 1;
  return counts;
}
