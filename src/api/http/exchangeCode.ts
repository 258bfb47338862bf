import { toQuery } from './address';

export interface CodeExchange {
  client_id: string;
  redirect_uri: string;
  code: string;
  code_verifier: string;
}

interface Tokens {
  access_token: string;
  /** A JSON Web Token that names the person. */
  id_token?: string;
}

/** Exchanges the code of a sign-in provider's page for tokens. No header that is meant for the service goes with it. */
export async function exchangeCode(address: string, exchange: CodeExchange): Promise<Tokens> {
  const response = await fetch(address, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: toQuery({ grant_type: 'authorization_code', ...exchange }),
  });
  if (!response.ok) throw new Error(`The provider refused the code: ${response.status}`);
  return (await response.json()) as Tokens;
}
