import { randomUUID } from 'node:crypto';
import type { TokenPair } from '@/api/records/account';
import { Refusal } from './Refusal';
import { DAY, HOUR, MINUTE, SECOND } from './times';
import { sign, verify } from './tokens';

/** How long a refresh token that was just replaced still works: the answer may be lost, or another tab asks as well. */
const GRACE = MINUTE;
const REFRESH_LIFE = 30 * DAY;

interface Claims {
  kind: 'access' | 'refresh';
  session: string;
  userNumber: number;
  channelId: string;
  clientId: string;
  generation: number;
  /** Seconds since 1970, like `exp` of every such token. */
  exp: number;
}

/** One sign-in of a member on a device. */
export interface Session {
  id: string;
  /** Its number in the login history. */
  idx: number;
  userNumber: number;
  /** The channel through which the member acts here. */
  channelId: string;
  clientId: string;
  /** Counts the token pairs that this sign-in was given. */
  generation: number;
  renewedAt: number;
  lastSeen: number;
  countryCode: string;
  /** Empty after a restart, until the sign-in is used for a request again. */
  userAgent: string;
  isEnded: boolean;
  /** Access tokens up to this generation are treated as expired. */
  expiredGeneration: number;
}

export interface Client {
  clientId: string;
  countryCode: string;
  userAgent: string;
}

/**
 * The members' sign-ins. Tokens carry all that is needed to take a sign-in up again, so a restart of the service with
 * the same key signs nobody out.
 */
export class Sessions {
  /** How long access tokens live that are given out from now on. */
  accessLife = HOUR;
  private readonly sessions = new Map<string, Session>();
  private lastIdx = 0;

  constructor(
    private readonly key: Buffer,
    private readonly now: () => number,
  ) {}

  open(userNumber: number, channelId: string, client: Client): TokenPair {
    return this.grant(this.add({ id: randomUUID(), userNumber, channelId, generation: 1 }, client));
  }

  /** Lets the member act through another channel from now on. */
  switchChannel(session: Session, channelId: string): TokenPair {
    session.channelId = channelId;
    this.replaceTokens(session);
    return this.grant(session);
  }

  /** Lets the member act through another channel on every device that acts through this one. Their tokens stay good. */
  leaveChannel(channelId: string, next: string) {
    for (const session of this.sessions.values()) if (session.channelId === channelId) session.channelId = next;
  }

  /** The sign-in behind an access token; nothing when the token is not, or no longer, valid. */
  find(accessToken: string, client: Client): Session | undefined {
    const claims = this.read(accessToken, 'access');
    const session = claims && this.resume(claims, client);
    if (!session || session.isEnded || claims.generation <= session.expiredGeneration) return undefined;
    session.lastSeen = this.now();
    session.userAgent ||= client.userAgent;
    return session;
  }

  /** Whether a valid access token belongs to a sign-in that has ended, which its device doesn't know yet. */
  hasEnded(accessToken: string): boolean {
    const claims = this.read(accessToken, 'access');
    return Boolean(claims && this.sessions.get(claims.session)?.isEnded);
  }

  /** Exchanges a refresh token, which is good for one exchange. */
  renew(refreshToken: string, client: Client): TokenPair {
    const claims = this.read(refreshToken, 'refresh');
    const session = claims && this.resume(claims, client);
    if (!session || session.isEnded) throw new Refusal('API1007');
    const exchanges = session.generation - claims.generation;
    const isTooLate = exchanges > 1 || (exchanges === 1 && this.now() - session.renewedAt > GRACE);
    if (isTooLate) throw new Refusal('API1007');
    if (exchanges < 1) this.replaceTokens(session);
    return this.grant(session);
  }

  /** Which of its sign-in's token pairs a token is from, expired or not; nothing when the service hasn't made it. */
  generationOf(token: string): number | undefined {
    return (verify(token, this.key) as Claims | undefined)?.generation;
  }

  /** Latest use first. */
  of(userNumber: number): Session[] {
    const own = [...this.sessions.values()].filter((session) => session.userNumber === userNumber);
    return own.sort((a, b) => b.lastSeen - a.lastSeen);
  }

  /** Treats every access token that is out as expired. Refresh tokens go on working. */
  expireAccess() {
    for (const session of this.sessions.values()) session.expiredGeneration = session.generation;
  }

  /** Puts a sign-in of the past into a member's login history. */
  remember(userNumber: number, channelId: string, client: Client, lastSeen: number, isEnded: boolean) {
    const session = this.add({ id: randomUUID(), userNumber, channelId, generation: 1 }, client);
    Object.assign(session, { lastSeen, isEnded });
  }

  private add(
    known: Pick<Session, 'id' | 'userNumber' | 'channelId' | 'generation'>,
    { clientId, countryCode, userAgent }: Client,
  ): Session {
    const now = this.now();
    const session: Session = {
      ...known,
      idx: ++this.lastIdx,
      clientId,
      countryCode,
      userAgent,
      renewedAt: now,
      lastSeen: now,
      isEnded: false,
      expiredGeneration: 0,
    };
    this.sessions.set(session.id, session);
    return session;
  }

  private resume({ session: id, userNumber, channelId, clientId, generation }: Claims, client: Client): Session {
    return this.sessions.get(id) ?? this.add({ id, userNumber, channelId, generation }, { ...client, clientId });
  }

  private replaceTokens(session: Session) {
    session.generation += 1;
    session.renewedAt = this.now();
  }

  private grant(session: Session): TokenPair {
    return {
      accessToken: this.write(session, 'access', this.accessLife),
      refreshToken: this.write(session, 'refresh', REFRESH_LIFE),
    };
  }

  private write({ id, userNumber, channelId, clientId, generation }: Session, kind: Claims['kind'], life: number) {
    const exp = Math.floor((this.now() + life) / SECOND);
    const claims: Claims = { kind, session: id, userNumber, channelId, clientId, generation, exp };
    return sign(claims, this.key);
  }

  private read(token: string, kind: Claims['kind']): Claims | undefined {
    const claims = verify(token, this.key) as Claims | undefined;
    return claims?.kind === kind && claims.exp * SECOND > this.now() ? claims : undefined;
  }
}
