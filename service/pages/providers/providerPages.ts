import cors from '@fastify/cors';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { SocialPlatform } from '@/api/records/account';
import type { Authorisation } from '../../world/Providers';
import type { World } from '../../world/World';
import { escape, standInPage } from '../standInPage';
import { peopleAt } from './people';

interface Options {
  world: World;
  /** The addresses to which the application lets a sign-in return. */
  toReturnAddresses: (request: FastifyRequest) => string[];
}

/** The providers, by the first part of their pages' path. */
const providers: Record<string, { platform: SocialPlatform; name: string }> = {
  google: { platform: 'google', name: 'Google' },
  apple: { platform: 'apple', name: 'Apple' },
  facebook: { platform: 'facebook', name: 'Facebook' },
  x: { platform: 'twitter', name: 'X' },
  line: { platform: 'line', name: 'Line' },
  zavaziruv: { platform: 'zavaziruv', name: 'ZavazirUV' },
};

type Fields = Record<string, string | undefined>;

/**
 * Sign-in with a provider: `/<provider>/authorize` shows whom one can be, `/<provider>/token` exchanges the code. Both
 * take what OAuth names, always with PKCE and never with a client's secret. Apple takes no PKCE; it gives an identity
 * token at once, and the code goes to the service.
 */
export async function providerPages(server: FastifyInstance, { world, toReturnAddresses }: Options) {
  await server.register(cors, { origin: true, methods: ['POST'] });

  for (const [path, { platform, name }] of Object.entries(providers)) {
    const isApple = platform === 'apple';

    const complain = (reply: FastifyReply, what: string) => {
      const content = `<p>The application asked for a sign-in in a way that no provider accepts: ${escape(what)}.</p>`;
      return sendPage(reply.code(400), name, 'This sign-in cannot start', content);
    };

    /** What is wrong with a request; nothing may be sent to an address that is not the application's. */
    const findFault = (request: FastifyRequest, query: Fields): string | undefined => {
      const { client_id, redirect_uri = '', response_type = '', state, code_challenge, code_challenge_method } = query;
      if (!toReturnAddresses(request).includes(redirect_uri)) return `"${redirect_uri}" is no address of the application`;
      if (!client_id) return 'client_id is missing';
      if (!state) return 'state is missing';
      if (!response_type.split(' ').includes('code')) return 'response_type has no "code"';
      const isProtected = code_challenge && code_challenge_method === 'S256';
      return isApple || isProtected ? undefined : 'code_challenge with the method S256 is missing';
    };

    server.get<{ Querystring: Fields }>(`/${path}/authorize`, (request, reply) => {
      const fault = findFault(request, request.query);
      if (fault) return complain(reply, fault);
      const groups = peopleAt(world, platform).filter(({ people }) => people.length);
      const toButton = (value: string, label: string, note = '') =>
        `<button name="account" value="${escape(value)}">${escape(label)}<small>${escape(note)}</small></button>`;
      const choices = groups.map(({ title, people }) => {
        const buttons = people.map((person) => toButton(JSON.stringify(person.account), person.name, person.note));
        return `<h2>${title}</h2>${buttons.join('')}`;
      });
      const content = `<form method="post">${choices.join('')}<h2>Or</h2>${toButton('', 'Cancel')}</form>`;
      return sendPage(reply, name, `Who signs in with ${name}?`, content);
    });

    server.post<{ Querystring: Fields; Body: Fields }>(`/${path}/authorize`, (request, reply) => {
      const { query, body } = request;
      const fault = findFault(request, query);
      if (fault) return complain(reply, fault);
      const { client_id: clientId = '', redirect_uri: redirectUri = '', code_challenge: challenge, nonce } = query;
      const asked: Authorisation = { platform, clientId, redirectUri, nonce, challenge: isApple ? undefined : challenge };
      const answer = new URLSearchParams({ state: query.state! });
      const set = (fields: Fields) => Object.entries(fields).forEach(([key, value]) => value && answer.set(key, value));
      if (body.account) {
        const { id, email } = JSON.parse(body.account) as { id: string; email?: string };
        set({ ...world.providers.authorise(asked, { platform, id, email }) });
        if (isApple && email) set({ user: JSON.stringify({ email }) });
      } else {
        set({ error: 'access_denied' });
      }
      const mark = query.response_mode === 'fragment' ? '#' : '?';
      return reply.redirect(`${redirectUri}${mark}${answer}`, 303);
    });

    if (isApple) continue;
    server.post<{ Body: Fields | null }>(`/${path}/token`, ({ body }, reply) => {
      const { grant_type, code = '', client_id: clientId = '', redirect_uri: redirectUri = '' } = body ?? {};
      const verifier = body?.code_verifier ?? '';
      reply.header('cache-control', 'no-store');
      if (grant_type !== 'authorization_code') return reply.code(400).send({ error: 'unsupported_grant_type' });
      const tokens = world.providers.redeem(code, { platform, clientId, redirectUri, verifier });
      if (!tokens) return reply.code(400).send({ error: 'invalid_grant' });
      const { accessToken: access_token, identityToken: id_token } = tokens;
      return reply.send({ access_token, id_token, token_type: 'Bearer', expires_in: 3600 });
    });
  }
}

const sendPage = (reply: FastifyReply, owner: string, title: string, content: string) =>
  reply
    .type('text/html; charset=utf-8')
    .header('cache-control', 'no-store')
    .send(standInPage({ owner, title, content }));
