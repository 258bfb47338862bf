import type { RelayEvent } from '@/features/chat/relay/protocol';

/** How long events are gathered, in milliseconds: unseen, but a thousand chats a second make only twenty messages. */
const GATHERING = 50;

/**
 * What a room tells everybody. An event goes out at once; those that follow within 50 ms go out together after it. Each
 * is written once, whatever the number of receivers.
 */
export class Outbox {
  private waiting: string[] = [];
  private timer?: NodeJS.Timeout;

  constructor(private readonly deliver: (message: Buffer) => void) {}

  add(event: RelayEvent) {
    this.waiting.push(JSON.stringify(event));
    if (!this.timer) this.flush();
  }

  flush = () => {
    clearTimeout(this.timer);
    this.timer = undefined;
    if (!this.waiting.length) return;
    this.deliver(Buffer.from(`[${this.waiting.join(',')}]`));
    this.waiting = [];
    this.timer = setTimeout(this.flush, GATHERING);
  };
}
