/** Quick typing is no spam: the limit lies above what a hand sends for long. */
const LIMIT = { chats: 10, within: 10_000 };
const WARNINGS = { count: 5, within: 60_000 };
const SILENCE = 10 * 60_000;

interface Conduct {
  chats: number[];
  warnings: number[];
  silentUntil: number;
}

/** Watches how fast each member of a room writes: first it warns, then it silences for ten minutes. */
export class SpamGuard {
  private readonly records = new Map<string, Conduct>();

  check(viewerId: string, now: number): 'fine' | 'warned' | 'silenced' {
    const record = this.records.get(viewerId) ?? { chats: [], warnings: [], silentUntil: 0 };
    this.records.set(viewerId, record);
    if (now < record.silentUntil) return 'silenced';

    record.chats = record.chats.filter((time) => now - time < LIMIT.within);
    if (record.chats.length < LIMIT.chats) {
      record.chats.push(now);
      return 'fine';
    }
    record.warnings = [...record.warnings.filter((time) => now - time < WARNINGS.within), now];
    if (record.warnings.length < WARNINGS.count) return 'warned';
    this.records.set(viewerId, { chats: [], warnings: [], silentUntil: now + SILENCE });
    return 'silenced';
  }
}
