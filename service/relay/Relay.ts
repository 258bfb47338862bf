import type { WebSocket } from 'ws';
import type {
  ChannelOptions,
  GemsAdditional,
  RelayResult,
  SubscribeAdditional,
} from '@/features/chat/relay/protocol';
import { toChatText } from './chatText';
import { flood } from './flood';
import type { FloodOptions } from './flood';
import { Room } from './Room';
import { Session } from './Session';
import type { RelayWorld } from './world';

interface Viewing {
  channelId: string;
  viewerId: string;
}

/**
 * The chat relay. It watches nothing: whoever changes the world calls the function that tells the channel's room, and
 * the relay takes names, roles, options and rankings from the world as they are then.
 */
export class Relay {
  private readonly sessions = new Set<Session>();
  private readonly rooms = new Map<string, Room>();
  private stoppedUntil = 0;

  constructor(private readonly world: RelayWorld) {}

  get isStopped() {
    return Date.now() < this.stoppedUntil;
  }

  connect(socket: WebSocket, country: string, clientType: string) {
    const session = new Session(this, socket, country, clientType);
    this.sessions.add(session);
    socket.on('close', () => {
      session.leave();
      this.sessions.delete(session);
    });
  }

  /** Drops the connections on which nobody answers any more. To be called every few seconds. */
  checkConnections() {
    this.sessions.forEach((session) => session.checkAlive());
  }

  /** The member behind a token, empty text for a visitor, nothing when the token is not valid. */
  identify(token: string): string | undefined {
    return token ? this.world.memberOf(token) : '';
  }

  /** The room of a channel, made when first needed; nothing for a channel that does not exist. */
  findRoom(channelId: string): Room | undefined {
    if (!this.world.options(channelId)) return undefined;
    const room = this.rooms.get(channelId) ?? new Room(channelId, this.world);
    this.rooms.set(channelId, room);
    return room;
  }

  clients(channelId: string): Pick<Session, 'clientId' | 'viewerId'>[] {
    return [...(this.rooms.get(channelId)?.sessions ?? [])].map(({ clientId, viewerId }) => ({ clientId, viewerId }));
  }

  /** Says something as a member, by the rules of the channel. */
  sendChat({ channelId, viewerId, text }: Viewing & { text: string }): RelayResult {
    return this.findRoom(channelId)?.chat(viewerId, text) ?? -2004;
  }

  /** Says something in the streamer's name that stands out from the chat. */
  sendNotice({ channelId, text, kind }: { channelId: string; text: string; kind: 'notice' | 'warning' }) {
    const room = this.findRoom(channelId);
    room?.say(room.viewerInfo(channelId), text, kind === 'notice' ? 1 : 2);
  }

  /** Tells of changed texts, the pinned message, the title and the like. An emptied text must be handed over as "". */
  changeOptions(channelId: string, options: Partial<Omit<ChannelOptions, 'iceStatus' | 'isLive'>>) {
    this.rooms.get(channelId)?.tell('CHANNEL_OPTION', { options });
  }

  freeze(channelId: string, isFrozen: boolean) {
    this.rooms.get(channelId)?.tell('ICE_MODE', { status: isFrozen ? 1 : 0 });
  }

  startStream(channelId: string, title: string) {
    const room = this.rooms.get(channelId);
    room?.forgetVisitors();
    room?.tell('CHANNEL_LIVE_STATUS', { status: true, endedReason: 0 });
    room?.tell('CHANNEL_OPTION', { options: { isLive: true, title } });
  }

  endStream(channelId: string, reason: 'ended' | 'forced' | 'suspended' = 'ended') {
    const room = this.rooms.get(channelId);
    const endedReason = ({ ended: 0, forced: 1, suspended: 2 } as const)[reason];
    room?.tell('CHANNEL_LIVE_STATUS', { status: false, endedReason });
    room?.tell('CHANNEL_OPTION', { options: { isLive: false } });
  }

  giftGems({ channelId, viewerId, count, message }: Viewing & { count: number; message: string }) {
    const room = this.rooms.get(channelId);
    if (!room) return;
    const additional: GemsAdditional = { message: toChatText(message) ?? '' };
    room.tell('GEMS', { count, additional: JSON.stringify(additional), viewerInfo: room.viewerInfo(viewerId) });
    room.tell('SPONSER_WEEKLY_RANKING', { viewerInfos: this.world.ranking(channelId, 'weekly') });
    room.tell('SPONSER_MONTHLY_RANKING', { viewerInfos: this.world.ranking(channelId, 'monthly') });
  }

  subscribe({ channelId, viewerId, ...additional }: Viewing & SubscribeAdditional) {
    const room = this.rooms.get(channelId);
    room?.tell('SUBSCRIBE', { additional: JSON.stringify(additional), viewerInfo: room.viewerInfo(viewerId) });
  }

  banFromChat({ channelId, viewerId, isBanned }: Viewing & { isBanned: boolean }) {
    const room = this.rooms.get(channelId);
    room?.tell('BLOCK_CHAT_MESSAGE', { action: isBanned, viewerInfo: room.viewerInfo(viewerId) });
  }

  changeManager({ channelId, viewerId, isManager }: Viewing & { isManager: boolean }) {
    const room = this.rooms.get(channelId);
    room?.tell('UPDATE_LEVEL', { action: isManager, viewerInfo: room.viewerInfo(viewerId) });
  }

  /** Puts a member out of a channel on whose blacklist they now stand. */
  blacklist({ channelId, viewerId }: Viewing) {
    this.rooms.get(channelId)?.putOut(viewerId);
  }

  /** Tells a member that they may no longer watch, whichever channel they are watching. */
  suspendViewing(viewerId: string) {
    const concerned = [...this.sessions].filter((session) => session.viewerId === viewerId);
    concerned.forEach((session) => session.tellBan(1));
  }

  /** Lets a member go on under another of their channels, wherever they are. */
  changeViewer(viewerId: string, next: string) {
    const concerned = [...this.sessions].filter((session) => session.viewerId === viewerId);
    concerned.forEach((session) => session.goOnAs(next));
  }

  /** Tells a device that its member was signed out, or suspended, and takes it for a visitor from now on. */
  signOut(clientId: string, isSuspended = false) {
    const concerned = [...this.sessions].filter((session) => session.clientId === clientId);
    concerned.forEach((session) => session.signOut(isSuspended));
  }

  flood(options: FloodOptions): Promise<number> {
    const room = this.findRoom(options.channelId);
    return room ? flood(room, this.world, options) : Promise.resolve(0);
  }

  /** Drops everybody and lets nobody in for a while. */
  stop(seconds: number) {
    this.stoppedUntil = Date.now() + seconds * 1000;
    this.sessions.forEach((session) => session.drop());
  }
}
