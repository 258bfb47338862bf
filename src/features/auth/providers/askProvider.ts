import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync, getRandomBytes } from 'expo-crypto';
import { jwtDecode } from 'jwt-decode';
import { toAddress } from '@/api/http/address';
import { exchangeCode } from '@/api/http/exchangeCode';
import type { SocialPlatform } from '@/api/records/account';
import { visitAuthPage } from '@/platform/authBrowser';
import { providers } from './providers';

interface ProviderAnswer {
  /** Apple's identity token, the access token of the others. */
  accessToken: string;
  /** Apple's code, which the service redeems. */
  refreshToken?: string;
  /** Missing if the person doesn't share it. */
  email?: string;
}

interface Identity {
  email?: string;
  nonce?: string;
}

const newSecret = () => Array.from(getRandomBytes(32), (byte) => byte.toString(16).padStart(2, '0')).join('');

async function toChallenge(verifier: string) {
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, { encoding: CryptoEncoding.BASE64 });
  return digest.replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '');
}

/** The fields of an answer, which providers put into the query or behind the hash. */
const readAnswer = (url: string) => new URLSearchParams(url.replace(/^[^?#]*[?#]/, ''));

/** Apple sends the person's e-mail address beside the tokens, and only the first time. */
const readUser = (text: string | null) => (text ? (JSON.parse(text) as Identity) : {});

/**
 * Lets the person sign in at a provider's page, and resolves with what the service needs to know who it was, or with
 * nothing when the person turned away. To be called in the press itself, since browsers block windows that open later.
 */
export async function askProvider(platform: SocialPlatform): Promise<ProviderAnswer | undefined> {
  const { clientId: client_id, returnTo: redirect_uri, authorise, token, asks } = providers[platform];
  const [state, nonce, verifier] = [newSecret(), newSecret(), newSecret()];

  const findAddress = async () => {
    const proof = token ? { code_challenge: await toChallenge(verifier), code_challenge_method: 'S256' } : { nonce };
    return toAddress(authorise, { client_id, redirect_uri, response_type: 'code', state, ...proof, ...asks });
  };

  const url = await visitAuthPage({
    address: findAddress(),
    returnAddress: redirect_uri,
    isAnswer: (answer) => readAnswer(answer).get('state') === state,
  });
  if (!url) return undefined;
  const answer = readAnswer(url);
  const error = answer.get('error');
  // Apple has an error of its own for a person who turns away.
  if (error === 'access_denied' || error === 'user_cancelled_authorize') return undefined;
  const code = answer.get('code');
  if (!code) throw new Error(`${platform} gave no code: ${error}`);

  if (token) {
    const tokens = await exchangeCode(token, { client_id, redirect_uri, code, code_verifier: verifier });
    const { email } = tokens.id_token ? jwtDecode<Identity>(tokens.id_token) : {};
    return { accessToken: tokens.access_token, email };
  }
  const identityToken = answer.get('id_token') ?? '';
  const identity = jwtDecode<Identity>(identityToken);
  if (identity.nonce !== nonce) throw new Error(`${platform} answered another sign-in`);
  return { accessToken: identityToken, refreshToken: code, email: readUser(answer.get('user')).email ?? identity.email };
}
