import { createHash, randomBytes } from 'node:crypto';
import type { SocialPlatform } from '@/api/records/account';
import { HOUR, MINUTE, SECOND } from './times';
import { sign } from './tokens';

/** An account at a sign-in provider. People may keep their address to themselves, and may change it. */
export interface ProviderAccount {
  platform: SocialPlatform;
  /** The provider's own. */
  id: string;
  email?: string;
}

/** What an application asks a provider's page for. */
export interface Authorisation {
  platform: SocialPlatform;
  clientId: string;
  redirectUri: string;
  /** SHA-256 of a secret that only the asking application knows. Apple takes none. */
  challenge?: string;
  nonce?: string;
}

interface Grant extends Authorisation {
  account: ProviderAccount;
  until: number;
}

interface Token {
  account: ProviderAccount;
  until: number;
  /** The code that came with an identity token of Apple, and has to be redeemed with it. */
  code?: string;
}

const CODE_LIFE = 5 * MINUTE;
const TOKEN_LIFE = HOUR;

/** Stands for the servers of the sign-in providers: the codes and tokens that they give, and whom each names. */
export class Providers {
  private readonly key = randomBytes(32);
  private readonly grants = new Map<string, Grant>();
  private readonly tokens = new Map<string, Token>();

  constructor(private readonly now: () => number) {}

  /** What goes back to the application with the person that was chosen. */
  authorise(asked: Authorisation, account: ProviderAccount): { code: string; id_token?: string } {
    const code = randomBytes(18).toString('base64url');
    this.keep(this.grants, code, { ...asked, account, until: this.now() + CODE_LIFE });
    if (asked.platform !== 'apple') return { code };
    return { code, id_token: this.give(account, this.identify(account, asked), code) };
  }

  /** Exchanges a code, once, for an access token and an identity token. */
  redeem(code: string, asked: Omit<Authorisation, 'challenge'> & { verifier: string }) {
    const grant = this.take(code);
    const isMeant =
      grant?.platform === asked.platform &&
      grant.clientId === asked.clientId &&
      grant.redirectUri === asked.redirectUri &&
      grant.challenge === createHash('sha256').update(asked.verifier).digest('base64url');
    if (!isMeant) return undefined;
    const { account } = grant;
    return { accessToken: this.give(account), identityToken: this.identify(account, grant) };
  }

  /** Whom a token names; nothing when it has run out, is another provider's, or lacks the code that came with it. */
  accountOf(platform: SocialPlatform, token: string, code?: string): ProviderAccount | undefined {
    const found = this.tokens.get(token);
    if (!found || found.until < this.now() || found.account.platform !== platform) return undefined;
    if (found.code && (found.code !== code || !this.take(code))) return undefined;
    return found.account;
  }

  give(account: ProviderAccount, token = randomBytes(18).toString('base64url'), code?: string): string {
    this.keep(this.tokens, token, { account, code, until: this.now() + TOKEN_LIFE });
    return token;
  }

  private take(code: string): Grant | undefined {
    const grant = this.grants.get(code);
    this.grants.delete(code);
    return grant && grant.until >= this.now() ? grant : undefined;
  }

  private identify({ platform, id, email }: ProviderAccount, { clientId, nonce }: Authorisation): string {
    const exp = Math.floor((this.now() + TOKEN_LIFE) / SECOND);
    return sign({ iss: platform, aud: clientId, sub: id, email, nonce, exp, jti: randomBytes(6).toString('hex') }, this.key);
  }

  /** Keeps a new code or token, and forgets those that have run out. */
  private keep<Kept extends { until: number }>(store: Map<string, Kept>, name: string, kept: Kept) {
    for (const [old, { until }] of store) if (until < this.now()) store.delete(old);
    store.set(name, kept);
  }
}
