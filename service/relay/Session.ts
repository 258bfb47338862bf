import type { WebSocket } from 'ws';
import type {
  ChatViewerInfo,
  RelayEventData,
  RelayEventName,
  RelayFrame,
  RelayRequest,
  RelayResult,
} from '@/features/chat/relay/protocol';
import type { Relay } from './Relay';
import { toEvent, toIdentity } from './Room';
import type { Room } from './Room';
import { toRequest } from './toRequest';

type Request<Type extends RelayRequest['type']> = Extract<RelayRequest, { type: Type }>;

/** Bytes that may wait to be sent: far more than a client that keeps up ever has waiting. */
const MAX_BACKLOG = 8_000_000;

/** One connected device: who is behind it, and in which room it sits. */
export class Session {
  clientId = '';
  /** The member's own channel; empty for a visitor. */
  viewerId = '';
  room?: Room;
  private wasHeard = true;

  constructor(
    private readonly relay: Relay,
    private readonly socket: WebSocket,
    readonly country: string,
    readonly clientType: string,
  ) {
    socket.on('message', (data) => this.receive(String(data)));
    socket.on('pong', () => (this.wasHeard = true));
  }

  private receive(text: string) {
    const request = toRequest(text);
    switch (request?.type) {
      case 'in':
        return this.enter(request);
      case 'out':
        this.leave();
        return this.answer(request, 0);
      case 'changeToken':
        return this.changeToken(request);
      case 'ping':
        return this.answer(request, 0);
      case 'chat':
        return this.chat(request);
      case 'getViewers':
        return this.room && this.tell('CHANNEL_VIEWERS', { viewerInfos: this.room.viewers() });
      case 'getViewerStats':
        return this.room && this.tell('CHANNEL_VIEWER_STATS', { viewerStats: this.room.viewerStats() });
      default:
        return this.refuse(-1000);
    }
  }

  /** Passes on a message for the whole room. Who has stopped reading misses some, or the memory would fill up. */
  deliver(message: Buffer) {
    if (this.socket.bufferedAmount < MAX_BACKLOG) this.socket.send(message, { binary: false });
  }

  tell<Name extends RelayEventName>(type: Name, data: RelayEventData[Name], result: RelayResult = 0) {
    this.send(toEvent(type, data, result));
  }

  leave() {
    this.room?.leave(this);
    this.room = undefined;
  }

  /** Puts the viewer out of the channel, on whose blacklist they stand. */
  putOut() {
    this.tellBan(0);
    this.leave();
    this.tell('CHANNEL_OUT', {});
  }

  tellBan(banType: RelayEventData['CHANNEL_BAN']['banType']) {
    if (this.room) this.tell('CHANNEL_BAN', { banType, viewerInfo: this.viewerInfo(this.room) });
  }

  signOut(isSuspended: boolean) {
    this.tellBan(isSuspended ? 1 : 2);
    this.viewerId = '';
  }

  /** Stays in the room as somebody else, or as a visitor, unless the room is closed to them. */
  goOnAs(viewerId: string) {
    this.viewerId = viewerId;
    if (!this.room || !viewerId) return;
    if (this.room.isClosedTo(viewerId)) this.putOut();
    else this.welcome(this.room);
  }

  /** Ends a connection on which nobody has answered since the last call. */
  checkAlive() {
    if (!this.wasHeard) return this.drop();
    this.wasHeard = false;
    this.socket.ping();
  }

  drop() {
    this.socket.terminate();
  }

  private enter(request: Request<'in'>) {
    this.leave();
    const viewerId = this.relay.identify(request.token);
    const room = this.relay.findRoom(request.channelId);
    if (viewerId === undefined) return this.answer(request, -2003);
    if (!room) return this.answer(request, -2004);
    this.clientId = request.clientId;
    this.viewerId = viewerId;
    this.room = room;
    if (room.isClosedTo(viewerId)) {
      this.answer(request, -2006);
      return this.putOut();
    }
    this.answer(request, 0);
    this.welcome(room);
    this.tell('CHANNEL_OPTION', { options: room.options ?? {} });
    room.enter(this);
  }

  private changeToken(request: Request<'changeToken'>) {
    const viewerId = this.relay.identify(request.token);
    if (viewerId === undefined) return this.answer(request, -2003);
    this.answer(request, 0);
    this.goOnAs(viewerId);
  }

  /** Tells a viewer who they are here: their application learns from it whether they manage the channel. */
  private welcome(room: Room) {
    const viewerInfo = this.viewerInfo(room);
    this.tell('CHANNEL_IN', { logIdentity: toIdentity(viewerInfo), viewerInfo });
  }

  /** The viewer as this device is told of them. Nobody else is told the device's id. */
  private viewerInfo(room: Room): ChatViewerInfo {
    return { ...room.viewerInfo(this.viewerId), clientId: this.clientId };
  }

  private chat(request: Request<'chat'>) {
    const { room, viewerId } = this;
    const result = room ? room.chat(viewerId, request.text) : -2004;
    if (result !== 0) this.refuse(result, room && toIdentity(room.viewerInfo(viewerId)));
    this.answer(request, result);
  }

  private refuse(result: RelayResult, logIdentity?: string) {
    this.tell('ERROR', { logIdentity }, result);
  }

  private answer({ id }: { id: number }, result: RelayResult) {
    this.send({ type: 'ANSWER', id, result });
  }

  private send(frame: RelayFrame) {
    this.socket.send(JSON.stringify([frame]));
  }
}
