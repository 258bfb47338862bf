import { RelayConnection } from './RelayConnection';
import { RelayRefusal } from './RelayRefusal';
import type {
  ChatEventPayload,
  RelayCredentials,
  RelayEvent,
  RelayEventData,
  RelayEventName,
  RelayResult,
  RelayVersion,
} from './protocol';

interface Options {
  nexusUrl: string;
  /** True keeps `connect` from opening a socket. */
  disableInit: boolean;
  /** 1 a computer, 2 an iPhone, 3 an Android phone. */
  clientType: number;
  /** Two letters. */
  country: string;
  /** Writes the names of all events to the developer log. */
  debug: boolean;
  /** Needed where the JavaScript engine has no `WebSocket`. */
  WebSocket?: typeof WebSocket;
}

/** What happens to the socket itself. The relay sends everything else. */
interface SocketEventData {
  NEXUS_SOCKET_OPEN: Record<string, never>;
  /** An open connection was lost; an ERROR follows at once. */
  NEXUS_SOCKET_CLOSE: Record<string, never>;
}

type EventName = RelayEventName | keyof SocketEventData;

/** `type` of an ERROR is the kind of the error, of all others the event's own name. */
type Payload<Name extends EventName> = Name extends 'ERROR'
  ? { type: string; result: RelayResult; data: RelayEventData['ERROR'] }
  : Name extends RelayEventName
    ? ChatEventPayload<Name>
    : { type: Name; result: 0; data: Record<string, never> };

type Handler<Name extends EventName> = (event: Name, payload: Payload<Name>) => void;

const version: RelayVersion = 2;

const events = {
  ERROR: 'ERROR',
  NEXUS_SOCKET_OPEN: 'NEXUS_SOCKET_OPEN',
  NEXUS_SOCKET_CLOSE: 'NEXUS_SOCKET_CLOSE',
  CHANNEL_IN: 'CHANNEL_IN',
  CHANNEL_OUT: 'CHANNEL_OUT',
  CHANNEL_IN_OTHERS: 'CHANNEL_IN_OTHERS',
  CHANNEL_OUT_OTHERS: 'CHANNEL_OUT_OTHERS',
  CHAT_MESSAGE: 'CHAT_MESSAGE',
  CHANNEL_OPTION: 'CHANNEL_OPTION',
  CHANNEL_LIVE_STATUS: 'CHANNEL_LIVE_STATUS',
  BLOCK_CHAT_MESSAGE: 'BLOCK_CHAT_MESSAGE',
  ICE_MODE: 'ICE_MODE',
  UPDATE_LEVEL: 'UPDATE_LEVEL',
  GEMS: 'GEMS',
  SUBSCRIBE: 'SUBSCRIBE',
  CHANNEL_VIEWERS: 'CHANNEL_VIEWERS',
  CHANNEL_VIEWER_STATS: 'CHANNEL_VIEWER_STATS',
  SPONSER_WEEKLY_RANKING: 'SPONSER_WEEKLY_RANKING',
  SPONSER_MONTHLY_RANKING: 'SPONSER_MONTHLY_RANKING',
  CHANNEL_BAN: 'CHANNEL_BAN',
  CHANGE_CHAT_NICKNAME: 'CHANGE_CHAT_NICKNAME',
  DAZUDU_CHAT: 'DAZUDU_CHAT',
} as const satisfies { [Name in EventName]: Name };

/**
 * The client of the chat relay: one socket, one place in one channel's chat. It reports a lost socket and leaves it to
 * its owner when to `connect` again; after that the channel must be entered again too. Once closed it is silent.
 */
export class DevuDaviSDK {
  static readonly Events = events;
  static readonly ErrorTypes = { NEXUS_SOCKET_ERROR: 'NEXUS_SOCKET_ERROR' } as const;

  private readonly handlers = new Map<EventName, Handler<never>[]>();
  private connection?: RelayConnection;
  private isClosed = false;

  constructor(private readonly options: Options) {}

  on<Name extends EventName>(event: Name, handler: Handler<Name>) {
    this.handlers.set(event, [...(this.handlers.get(event) ?? []), handler]);
  }

  /** Opens the socket. NEXUS_SOCKET_OPEN or an ERROR tells the outcome. An open socket stays as it is. */
  connect() {
    const { nexusUrl, country, clientType, disableInit, WebSocket: Socket = WebSocket } = this.options;
    if (this.isClosed || disableInit || this.connection?.isOpen) return;
    this.connection?.close();
    const address = `${nexusUrl}?version=${version}&country=${encodeURIComponent(country)}&clientType=${clientType}`;
    this.connection = new RelayConnection(address, Socket, {
      onOpen: () => this.emit(events.NEXUS_SOCKET_OPEN, { type: events.NEXUS_SOCKET_OPEN, result: 0, data: {} }),
      onEvent: this.receive,
      onLost: this.lose,
    });
  }

  /** Counts an open connection as lost at once, for callers who know that it is dead before its silence is noticed. */
  drop() {
    this.connection?.drop();
  }

  /** Ends the connection for good, without a further event. */
  close() {
    this.isClosed = true;
    this.connection?.close();
  }

  readonly channel = {
    isIn: () => this.connection?.isIn ?? false,

    /** Resolves once in the channel's chat, having left any other. Rejects when refused or disconnected. */
    in: async (channelId: string, credentials: RelayCredentials) => {
      const result = (await this.connection?.enter(channelId, credentials)) ?? 'lost';
      if (result !== 0) throw new RelayRefusal(`The chat of ${channelId} was not entered`, result);
    },

    /** Resolves once out. From the call on nothing is heard of the channel. A lost connection is out too. */
    out: async () => {
      await this.connection?.leave();
    },

    /**
     * Sends one text of at most 200 units. It comes back as a CHAT_MESSAGE, a refusal as an ERROR. Resolves with what
     * became of it: 0 when the relay has taken it, 'lost' when the connection ended before the answer.
     */
    chat: async (text: string) => (await this.connection?.ask({ type: 'chat', text })) ?? 'lost',

    getViewerStats: () => this.connection?.send({ type: 'getViewerStats' }),
    getViewers: () => this.connection?.send({ type: 'getViewers' }),

    /**
     * Goes on as somebody else after a sign-in or a sign-out; rejects when the relay doubts the token. Without a
     * connection there is nothing to change, since the next entry brings its own credentials.
     */
    changeToken: async (credentials: RelayCredentials) => {
      const result = (await this.connection?.ask({ type: 'changeToken', ...credentials })) ?? 'lost';
      if (result !== 0 && result !== 'lost') throw new RelayRefusal('The relay refused the new token', result);
    },
  };

  private receive = (event: RelayEvent) => this.emit(event.type, event as Payload<typeof event.type>);

  private lose = (wasOpen: boolean) => {
    const { NEXUS_SOCKET_CLOSE, ERROR } = events;
    if (wasOpen) this.emit(NEXUS_SOCKET_CLOSE, { type: NEXUS_SOCKET_CLOSE, result: 0, data: {} });
    this.emit(ERROR, { type: DevuDaviSDK.ErrorTypes.NEXUS_SOCKET_ERROR, result: -1000, data: {} });
  };

  private emit<Name extends EventName>(event: Name, payload: Payload<Name>) {
    if (this.options.debug) console.warn(`Chat relay: ${event}`);
    for (const handler of (this.handlers.get(event) ?? []) as Handler<Name>[]) {
      if (this.isClosed) return;
      // Events arrive many at a time; one that a screen cannot take must not cost the others.
      try {
        handler(event, payload);
      } catch (error) {
        console.error(`Chat relay: a handler of ${event} failed`, error);
      }
    }
  }
}
