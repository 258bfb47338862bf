import { createSequence } from '@/platform/sequence';

/** How a chat is entered and left. Both reject when that fails. */
interface Door {
  /** In the chat of any channel. */
  isIn: () => boolean;
  /** `isWanted` tells after a wait whether to go on. */
  enter: (channelId: string, isWanted: () => boolean) => Promise<void>;
  leave: () => Promise<void>;
  /** Hears whether the viewer is where they want to be. */
  onSettled: (isIn: boolean) => void;
}

/** One view's wish to be in a channel's chat. */
export interface Visit {
  channelId: string;
}

/**
 * The viewer's one place in the chats of all channels. Views say what they want; entries and exits follow one by one,
 * and each looks at what is wanted by then. So two entries are never under way together, and nobody stays in a chat
 * whose view closed while it was being entered.
 */
export class Room {
  private wanted?: Visit;
  private entered?: string;
  private readonly inTurn = createSequence();

  constructor(private readonly door: Door) {}

  isIn(channelId: string): boolean {
    return this.door.isIn() && this.entered === channelId;
  }

  /** Resolves once in, having left any other channel. A failed entry rejects and isn't tried again. */
  enter(visit: Visit): Promise<void> {
    this.wanted = visit;
    return this.inTurn(this.settle);
  }

  /** Ends whatever visit there is to the channel. */
  leave(channelId: string): Promise<void> {
    if (this.wanted?.channelId === channelId) this.wanted = undefined;
    return this.inTurn(this.settle);
  }

  /** Ends this visit alone: another view may have come to the same channel since. */
  end(visit: Visit): Promise<void> {
    if (this.wanted === visit) this.wanted = undefined;
    return this.inTurn(this.settle);
  }

  private settle = async () => {
    const { door } = this;
    const isWanted = (channelId?: string) => channelId !== undefined && channelId === this.wanted?.channelId;
    if (door.isIn() && !isWanted(this.entered)) {
      await door.leave();
      door.onSettled(false);
    }
    const visit = this.wanted;
    try {
      if (visit && !door.isIn()) {
        await door.enter(visit.channelId, () => isWanted(visit.channelId));
        this.entered = visit.channelId;
      }
    } catch (error) {
      if (this.wanted === visit) this.wanted = undefined;
      throw error;
    } finally {
      door.onSettled(door.isIn() && isWanted(this.entered));
    }
  };
}
