import { randomInt } from 'node:crypto';
import { Refusal } from './Refusal';
import { MINUTE } from './times';

/** What a code is asked for; each needs a code of its own. */
export type CodePurpose = 'sign-up' | 'reset-password' | 'change';

/** The screens count down 299 seconds. */
const CODE_LIFE = 5 * MINUTE;
const PROOF_LIFE = 30 * MINUTE;

/** After so many wrong codes for an address within this time, no further code is accepted. */
const MAX_TRIES = 5;
const TRIES_LIFE = 30 * MINUTE;

interface Claim {
  purpose: CodePurpose;
  email: string;
  clientId: string;
}

export interface Mail {
  email: string;
  purpose: CodePurpose;
  code: string;
  sentAt: number;
}

/**
 * The codes that prove an e-mail address. The requests that need the proof carry none themselves, so a checked code is
 * remembered for the device that asked, and serves for one success.
 */
export class OneTimeCodes {
  /** Stands for the members' mailboxes, latest last. */
  readonly outbox: Mail[] = [];
  private readonly sent = new Map<string, { code: string; sentAt: number }>();
  /** When wrong codes came in for an address: from any device, since a device names itself, and for every code sent. */
  private readonly wrongTries = new Map<string, number[]>();
  private readonly proven = new Map<string, number>();

  constructor(
    private readonly now: () => number,
    private readonly onMail: (mail: Mail) => void = () => undefined,
  ) {}

  send(claim: Claim) {
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    const mail = { email: claim.email, purpose: claim.purpose, code, sentAt: this.now() };
    this.sent.set(toKey(claim), { code, sentAt: mail.sentAt });
    this.outbox.push(mail);
    this.onMail(mail);
  }

  check(claim: Claim, code: string) {
    const key = toKey(claim);
    const sent = this.sent.get(key);
    if (!sent || this.now() - sent.sentAt > CODE_LIFE) throw new Refusal('MEM10005');
    const address = claim.email.toLowerCase();
    const tries = (this.wrongTries.get(address) ?? []).filter((at) => this.now() - at < TRIES_LIFE);
    if (tries.length >= MAX_TRIES) throw new Refusal('MEM10006');
    if (sent.code !== code) {
      this.wrongTries.set(address, [...tries, this.now()]);
      throw new Refusal('MEM10004');
    }
    this.wrongTries.delete(address);
    this.sent.delete(key);
    this.proven.set(key, this.now());
  }

  /** Refuses what was not proven from this device in the last half hour. */
  demand(claim: Claim) {
    const provenAt = this.proven.get(toKey(claim));
    if (!claim.clientId || provenAt === undefined || this.now() - provenAt > PROOF_LIFE) throw new Refusal('MEM10007');
  }

  /** To be called once the request that needed the proof has succeeded. */
  spend(claim: Claim) {
    this.proven.delete(toKey(claim));
  }
}

const toKey = ({ purpose, email, clientId }: Claim) => JSON.stringify([purpose, email.toLowerCase(), clientId]);
