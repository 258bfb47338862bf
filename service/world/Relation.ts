/** Which channel stands in a relation to what, and since when: follows, blocks, likes and the like. */
export class Relation<To extends string | number = string> {
  private readonly sinceByFrom = new Map<string, Map<To, number>>();

  /** Adding what is there already keeps its first date. */
  add(from: string, to: To, since: number) {
    const own = this.sinceByFrom.get(from) ?? new Map<To, number>();
    this.sinceByFrom.set(from, own);
    if (!own.has(to)) own.set(to, since);
  }

  remove(from: string, to: To) {
    this.sinceByFrom.get(from)?.delete(to);
  }

  set(from: string, to: To, isThere: boolean, since: number) {
    if (isThere) this.add(from, to, since);
    else this.remove(from, to);
  }

  /** Guests have no channel, and so no relations. */
  has(from = '', to: To | undefined): boolean {
    return to !== undefined && (this.sinceByFrom.get(from)?.has(to) ?? false);
  }

  /** Latest first. */
  of(from = ''): { to: To; since: number }[] {
    const own = [...(this.sinceByFrom.get(from) ?? [])].map(([to, since]) => ({ to, since }));
    return own.reverse().sort((a, b) => b.since - a.since);
  }

  /** Who stands in the relation to this one. */
  to(to: To): string[] {
    return [...this.sinceByFrom].filter(([, own]) => own.has(to)).map(([from]) => from);
  }

  count(to: To): number {
    return this.to(to).length;
  }
}
