import { createSequence } from '@/platform/sequence';

/** How a chat is entered and left. Neither rejects. */
interface Door {
  /** Whether the viewer is in the chat of any channel. */
  isIn: () => boolean;
  /**
   * Resolves to true when the viewer is in the chat as the member they are, or is banned from it. If not, it is called
   * again after a while. `isWanted` tells after a wait whether to go on.
   */
  enter: (channelId: string, isWanted: () => boolean) => Promise<boolean>;
  /** Leaves the chat. From the call on, nothing that happens there counts. */
  leave: () => Promise<void>;
}

/** One view's wish to be in a channel's chat. */
export interface Visit {
  channelId: string;
  /** The viewer stays in this chat until the visit ends, whatever other chat is opened meanwhile. */
  keepsPlace?: boolean;
}

/** Between one try to enter and the next, in milliseconds: twice as long each time. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/**
 * The viewer's one place in the chats of all channels. Views say what they want, and the latest of them gets it, unless
 * one keeps it; when it ends, the one before it is served again. A chat that is no longer wanted is left at once. Entries
 * follow one by one, each after the last exit, and each looks at what is wanted by then. So two entries are never under
 * way together, and nobody stays in a chat whose view closed while it was being entered.
 */
export class Room {
  /** The latest comes last. */
  private visits: Visit[] = [];
  /** The channel whose chat the viewer is in, or is to be in again after a lost connection or a refused entry. */
  private place?: string;
  private exit?: Promise<void>;
  private isSettled = false;
  private pause = FIRST_PAUSE;
  private retry?: ReturnType<typeof setTimeout>;
  private readonly inTurn = createSequence();

  constructor(private readonly door: Door) {}

  isIn(channelId: string): boolean {
    return this.door.isIn() && this.place === channelId;
  }

  /** Whether what the relay has told since the last exit is of this channel. */
  isOf(channelId: string): boolean {
    return this.place === channelId;
  }

  /** Begins a visit, or goes on with it after a lost connection. */
  enter(visit: Visit): Promise<void> {
    if (!this.visits.includes(visit)) this.visits.push(visit);
    return this.follow();
  }

  end(visit: Visit): Promise<void> {
    this.visits = this.visits.filter((other) => other !== visit);
    return this.follow();
  }

  private getWanted = () => (this.visits.find(({ keepsPlace }) => keepsPlace) ?? this.visits.at(-1))?.channelId;

  private follow() {
    if (this.place !== undefined && this.place !== this.getWanted()) {
      this.place = undefined;
      this.pause = FIRST_PAUSE;
      this.exit = this.door.leave();
    }
    return this.inTurn(this.settle);
  }

  private settle = async () => {
    clearTimeout(this.retry);
    await this.exit;
    const wanted = this.getWanted();
    if (wanted === undefined || (this.place === wanted && this.isSettled && this.door.isIn())) return;
    this.place = wanted;
    const isWanted = () => this.place === wanted;
    this.isSettled = await this.door.enter(wanted, isWanted);
    if (this.isSettled) this.pause = FIRST_PAUSE;
    else if (isWanted()) this.tryLater();
  };

  private tryLater() {
    this.retry = setTimeout(() => void this.inTurn(this.settle), this.pause);
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
  }
}
