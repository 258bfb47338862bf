import type { RelayCredentials, RelayEvent, RelayFrame, RelayRequest, RelayResult } from './protocol';

/** A request that wants an answer, without the number that it is given when it is sent. */
type Question = RelayRequest extends infer Request
  ? Request extends { id: number }
    ? Omit<Request, 'id'>
    : never
  : never;

interface Listener {
  onOpen(): void;
  onEvent(event: RelayEvent): void;
  /** The socket failed or closed unasked; `wasOpen` tells a lost connection from one that never came about. */
  onLost(wasOpen: boolean): void;
}

/** Milliseconds between two checks. A phone that changes its network can leave a dead socket open. */
const SILENCE_LIMIT = 15_000;

/** A message that cannot be read is passed over: the next ones may be sound, and a phone must not fall over it. */
function toFrames(message: unknown): RelayFrame[] {
  try {
    const frames: unknown = JSON.parse(String(message));
    return Array.isArray(frames) ? frames.filter(Boolean) : [];
  } catch {
    console.warn('Chat relay: unreadable message');
    return [];
  }
}

/**
 * One connection to the relay, from its opening to its end. It has one life: who wants to connect again makes a new
 * one. After `close()`, or once lost, it calls nobody.
 */
export class RelayConnection {
  private readonly socket: WebSocket;
  private readonly waiting = new Map<number, (result: RelayResult | 'lost') => void>();
  private lastId = 0;
  /** The request to enter or leave that the relay hasn't answered yet. Events until then are of the channel before. */
  private move?: number;
  private wasOpen = false;
  private hasEnded = false;
  private hasEntered = false;
  private wasHeard = true;
  private watch?: ReturnType<typeof setInterval>;

  constructor(
    address: string,
    Socket: typeof WebSocket,
    private readonly listener: Listener,
  ) {
    this.socket = new Socket(address);
    this.socket.onopen = this.open;
    this.socket.onmessage = this.receive;
    this.socket.onerror = this.lose;
    this.socket.onclose = this.lose;
  }

  get isOpen() {
    return this.wasOpen && !this.hasEnded;
  }

  /** Whether this connection is in a channel's chat. */
  get isIn() {
    return this.hasEntered && this.move === undefined && this.isOpen;
  }

  async enter(channelId: string, credentials: RelayCredentials) {
    const result = await this.ask({ type: 'in', channelId, ...credentials });
    this.hasEntered = result === 0;
    return result;
  }

  async leave() {
    await this.ask({ type: 'out' });
    this.hasEntered = false;
  }

  send(request: RelayRequest) {
    if (this.isOpen) this.socket.send(JSON.stringify(request));
  }

  /** The relay's answer, or 'lost' when the connection ends first. */
  ask(question: Question): Promise<RelayResult | 'lost'> {
    if (!this.isOpen) return Promise.resolve('lost');
    const id = ++this.lastId;
    if (question.type === 'in' || question.type === 'out') this.move = id;
    return new Promise((resolve) => {
      this.waiting.set(id, resolve);
      this.send({ ...question, id } as RelayRequest);
    });
  }

  drop() {
    if (this.isOpen) this.lose();
  }

  close() {
    if (this.hasEnded) return;
    this.hasEnded = true;
    clearInterval(this.watch);
    this.socket.close();
    this.waiting.forEach((resolve) => resolve('lost'));
    this.waiting.clear();
  }

  private open = () => {
    if (this.hasEnded) return;
    this.wasOpen = true;
    this.watch = setInterval(this.checkSilence, SILENCE_LIMIT);
    this.listener.onOpen();
  };

  private receive = ({ data }: MessageEvent) => {
    this.wasHeard = true;
    for (const frame of toFrames(data)) {
      if (this.hasEnded) return;
      if (frame.type === 'ANSWER') this.answer(frame.id, frame.result);
      else if (this.move === undefined) this.listener.onEvent(frame);
      if (frame.type === 'CHANNEL_OUT') this.hasEntered = false;
    }
  };

  private answer(id: number, result: RelayResult) {
    if (id === this.move) this.move = undefined;
    this.waiting.get(id)?.(result);
    this.waiting.delete(id);
  }

  private lose = () => {
    if (this.hasEnded) return;
    this.close();
    this.listener.onLost(this.wasOpen);
  };

  private checkSilence = () => {
    if (!this.wasHeard) return this.lose();
    this.wasHeard = false;
    void this.ask({ type: 'ping' });
  };
}
