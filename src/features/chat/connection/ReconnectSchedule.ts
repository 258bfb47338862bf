import { KEPT_AFTER_LOSS } from '../state/limits';

const SHORT_PAUSE = 500;
const FIRST_LONG_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/**
 * When to try again after a lost or failed connection: at once, then often while the screen still shows the chat, then
 * ever more rarely. One schedule serves all relay clients, since an outage may outlast a client.
 */
export class ReconnectSchedule {
  private lostAt?: number;
  private longPause = FIRST_LONG_PAUSE;

  /** To be asked once for each failure. Gives the milliseconds to wait. */
  next(now: number): number {
    if (this.lostAt === undefined) {
      this.lostAt = now;
      return 0;
    }
    if (now - this.lostAt < KEPT_AFTER_LOSS) return SHORT_PAUSE;
    const pause = this.longPause;
    this.longPause = Math.min(2 * pause, LONGEST_PAUSE);
    return pause;
  }

  /** The connection stands again, or may do so any moment. */
  reset() {
    this.lostAt = undefined;
    this.longPause = FIRST_LONG_PAUSE;
  }
}
