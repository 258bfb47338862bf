import { createSequence } from '@/platform/sequence';

/** How a chat is entered and left. Both reject when that fails. */
interface Door {
  /** In the chat of any channel. */
  isIn: () => boolean;
  /** `isWanted` tells after a wait whether to go on. */
  enter: (channelId: string, isWanted: () => boolean) => Promise<void>;
  leave: () => Promise<void>;
}

/** One view's wish to be in a channel's chat. */
export interface Visit {
  channelId: string;
}

/**
 * The viewer's one place in the chats of all channels. Views say what they want, and the latest of them gets it; when it
 * ends, the one before it is served again. Entries and exits follow one by one, and each looks at what is wanted by
 * then. So two entries are never under way together, and nobody stays in a chat whose view closed while it was being
 * entered.
 */
export class Room {
  /** The latest comes last. */
  private visits: Visit[] = [];
  /** Where the viewer is, or was before the connection was lost or the entry refused. */
  private place?: string;
  private readonly inTurn = createSequence();

  constructor(private readonly door: Door) {}

  isIn(channelId: string): boolean {
    return this.door.isIn() && this.place === channelId;
  }

  /** Begins a visit, or goes on with it after a lost connection. Rejects when the entry fails. */
  enter(visit: Visit): Promise<void> {
    if (!this.visits.includes(visit)) this.visits.push(visit);
    return this.inTurn(this.settle);
  }

  end(visit: Visit): Promise<void> {
    this.visits = this.visits.filter((other) => other !== visit);
    return this.inTurn(this.settle);
  }

  private getWanted = () => this.visits.at(-1)?.channelId;

  private settle = async () => {
    const { door, getWanted } = this;
    if (this.place !== undefined && this.place !== getWanted()) {
      await door.leave();
      this.place = undefined;
    }
    const wanted = getWanted();
    if (wanted === undefined || door.isIn()) return;
    this.place = wanted;
    await door.enter(wanted, () => wanted === getWanted());
  };
}
