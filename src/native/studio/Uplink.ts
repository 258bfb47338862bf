/** The first parts are never left out: they may hold the head of the recording, without which nothing plays. */
const HEAD_PARTS = 2;

/** More parts than these, some ten seconds of the stream, wait only when the network is too slow. */
const MAX_WAITING = 5;

const RETRY_PAUSE = 500;

/** The service ends a stream of which it hears nothing for so long. */
const LONGEST_SILENCE = 20_000;

/** Replaces the recording's own type, which names its formats in a way that servers refuse. */
const headers = { 'content-type': 'video/mp4' };

interface Part {
  number: number;
  content: Blob;
}

/**
 * Sends one stream, part by part. A network that is away for a moment delays it. On a slow one parts are left out, so
 * that viewers miss pictures and are never far behind.
 */
export class Uplink {
  private readonly id = crypto.randomUUID();
  private waiting: Part[] = [];
  private made = 0;
  private lastSentAt = Date.now();
  private isSending = false;
  private state: 'open' | 'ending' | 'over' = 'open';

  constructor(
    private readonly url: string,
    private readonly onLost: () => void,
  ) {
    window.addEventListener('pagehide', this.sayEnd);
    window.addEventListener('beforeunload', this.askFirst);
  }

  send(content: Blob) {
    this.waiting.push({ number: this.made++, content });
    if (this.waiting.length > MAX_WAITING) {
      // The first waiting part is being sent already, so it stays.
      const late = this.waiting.findIndex(({ number }, index) => index > 0 && number >= HEAD_PARTS);
      this.waiting.splice(late, 1);
    }
    void this.sendAll();
  }

  /** Ends the stream once all of it has been sent. */
  end() {
    if (this.state === 'open') this.state = 'ending';
    void this.sendAll();
  }

  private async sendAll() {
    if (this.isSending) return;
    this.isSending = true;
    while (this.waiting[0] && this.state !== 'over') {
      const outcome = await this.post(this.waiting[0]);
      if (outcome === 'sent') this.waiting.shift();
      else if (outcome === 'refused' || Date.now() - this.lastSentAt > LONGEST_SILENCE) this.lose();
      else await new Promise((resolve) => setTimeout(resolve, RETRY_PAUSE));
    }
    this.isSending = false;
    if (this.state === 'ending') this.sayEnd();
  }

  private async post({ number, content }: Part): Promise<'sent' | 'refused' | 'unanswered'> {
    try {
      const address = `${this.url}?stream=${this.id}&part=${number}`;
      const { ok } = await fetch(address, { method: 'POST', headers, body: content });
      if (ok) this.lastSentAt = Date.now();
      return ok ? 'sent' : 'refused';
    } catch {
      return 'unanswered';
    }
  }

  private lose() {
    const wasOpen = this.state === 'open';
    this.close();
    if (wasOpen) this.onLost();
  }

  /** Tells the service that the stream is over. When the tab is closed, `keepalive` lets the request outlive it. */
  private sayEnd = () => {
    this.close();
    fetch(`${this.url}?stream=${this.id}`, { method: 'DELETE', keepalive: true }).catch(() => {
      // The service hears nothing more, and ends the stream by itself.
    });
  };

  /** Lets the browser ask before the page goes, and a stream that is on with it. */
  private askFirst = (event: BeforeUnloadEvent) => {
    if (this.state === 'open') event.preventDefault();
  };

  private close() {
    this.state = 'over';
    this.waiting = [];
    window.removeEventListener('pagehide', this.sayEnd);
    window.removeEventListener('beforeunload', this.askFirst);
  }
}
