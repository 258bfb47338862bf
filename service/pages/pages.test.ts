/*
 * Runs the whole service with its pages and goes through them as a browser would: it reads a
 * provider's page, presses a button, trades the code for a token and signs in with that. The tests
 * share one running service and one clock, so accounts and time changed by one test are still
 * changed for the next.
 */
import { createHash } from 'node:crypto';
import type { AddressInfo } from 'node:net';
import type { SocialPlatform } from '@/api/records/account';
import { createService } from '../server';
import type { RunningService } from '../server';
import { TestClient } from '../testClient';

/**
 * The service reads its time from here, so a test can let minutes pass without waiting.
 */
let time = Date.UTC(2024, 2, 23);
let service: RunningService;
let origin: string;
let pages: string;

beforeAll(async () => {
  service = await createService({ now: () => time });
  // Port 0 lets the system choose free ports, so the addresses are known only after the start.
  await service.start(0);
  [origin, pages] = [service.app, service.pages].map(
    ({ server }) => `http://localhost:${(server.address() as AddressInfo).port}`,
  ) as [string, string];
});
afterAll(() => service.stop());

/**
 * The provider sees only the hash when sign-in starts; the exchange then sends this text itself,
 * which proves that both come from the same application.
 */
const verifier = 'a-secret-that-only-the-application-knows-0123456789';
const challenge = createHash('sha256').update(verifier).digest('base64url');

/**
 * `changes` come last and so replace the usual values; an empty string blanks one. The state holds
 * a space and an ampersand to show that it survives the way through addresses.
 */
const toQuery = (changes: Record<string, string> = {}) =>
  new URLSearchParams({
    client_id: 'kivo',
    redirect_uri: `${origin}/signed-in`,
    response_type: 'code',
    state: 'fresh & odd',
    code_challenge: challenge,
    code_challenge_method: 'S256',
    ...changes,
  });

/** Chooses whoever stands beside these words on the provider's page, and returns with what the page hands over. */
async function choose(provider: string, words: string, changes?: Record<string, string>) {
  const address = `${pages}/${provider}/authorize?${toQuery(changes)}`;
  const page = await (await fetch(address)).text();
  // Each piece runs from one button to the next, so the words are found together with their own
  // button's value.
  const button = page.split('<button').find((each) => each.includes(words))!;
  // The value is JSON inside an attribute, so its quotes have to be turned back before it is
  // posted.
  const account = /value="([^"]*)"/.exec(button)![1]!.replaceAll('&quot;', '"');
  const body = new URLSearchParams({ account });
  // The redirect isn't followed, because the address it names is the result.
  const { headers } = await fetch(address, { method: 'POST', body, redirect: 'manual' });
  return new URL(headers.get('location')!);
}

/**
 * The redirect address is sent again, as in the first step. `changes` let a test spoil a single
 * field.
 */
async function exchange(provider: string, code: string, changes: Record<string, string> = {}) {
  const body = new URLSearchParams({
    grant_type: 'authorization_code',
    client_id: 'kivo',
    redirect_uri: `${origin}/signed-in`,
    code,
    code_verifier: verifier,
    ...changes,
  });
  const response = await fetch(`${pages}/${provider}/token`, { method: 'POST', body });
  return (await response.json()) as { access_token: string; error?: string };
}

async function signIn(platform: SocialPlatform, words: string) {
  // Only here do the names differ: the service's `twitter` has its provider page under `x`.
  const provider = platform === 'twitter' ? 'x' : platform;
  const { searchParams } = await choose(provider, words);
  const { access_token: accessToken } = await exchange(provider, searchParams.get('code')!);
  return (await new TestClient(service).post(`/member/auth/social/${platform}`, { accessToken })).body;
}

// Each row names the platform, words beside the button and the fields that the answer must at
// least have. The `<` after `Somebody new` stands for the tag that follows, so longer text
// beginning alike isn't taken.
it.each<[SocialPlatform, string, object]>([
  ['google', 'Omar_Moves', { userInfo: { email: 'omar@kivo.test' } }],
  ['google', 'ann@kivo.test', { code: 'MEM10002', data: { email: 'ann@kivo.test' } }],
  ['facebook', 'omar@kivo.test', { code: 'MEM10042', data: { email: 'omar@kivo.test' } }],
  ['facebook', 'Deleted', { code: 'MEM10047' }],
  ['twitter', 'Suspended', { code: 'MEM10029' }],
  ['line', 'Somebody new<', { socialToken: expect.any(String), socialEmail: expect.stringContaining('@') }],
  ['zavaziruv', 'hides the address', { socialToken: expect.any(String) }],
])('lets one be anybody at %s: %s', async (platform, words, result) => {
  expect(await signIn(platform, words)).toMatchObject(result);
});

it('knows who signed up without an address the next time, by the id of the provider', async () => {
  const phone = new TestClient(service, 'phone');
  const { socialToken, socialEmail } = await signIn('line', 'hides the address');
  expect(socialEmail).toBeUndefined();
  const email = 'hidden@kivo.test';
  await phone.post('/member/verification/send/sign-up', { email });
  // The newest mail to this address holds the code just asked for.
  const { code } = service.control.mails({ email }).at(-1)!;
  await phone.post('/member/verification/check/sign-up', { email, code });
  const account = { socialToken, email, birthday: '2001-3-05', channelId: 'hidden', nickname: 'Hidden' };
  expect((await phone.post('/member/auth/social/sign-up', account)).status).toBe(200);
  // With the address changed, the next sign-in can't find the member by the old one. Only the
  // provider's id still links the two.
  service.world.members.forEach((member) => member.email === email && (member.email = 'moved@kivo.test'));
  expect(await signIn('line', 'Hidden')).toMatchObject({ userInfo: { email: 'moved@kivo.test' } });
});

it('gives a code back with the state, for one exchange, to whoever asked for it', async () => {
  const getCode = async () => {
    const { origin: home, searchParams } = await choose('google', 'Omar_Moves');
    expect([home, searchParams.get('state')]).toEqual([origin, 'fresh & odd']);
    return searchParams.get('code')!;
  };
  const code = await getCode();
  expect((await exchange('google', code)).access_token).toBeDefined();
  // Each attempt has one fault: a used code, a wrong verifier, another provider. The last two get
  // fresh codes, so that nothing else can be the reason.
  const refused = [
    exchange('google', code),
    exchange('google', await getCode(), { code_verifier: 'guessed' }),
    exchange('facebook', await getCode()),
  ];
  expect((await Promise.all(refused)).map(({ error }) => error)).toEqual(Array(3).fill('invalid_grant'));
  const late = await getCode();
  // Six minutes are longer than a code lasts. The clock isn't set back, so later tests run at this
  // time.
  time += 6 * 60_000;
  expect((await exchange('google', late)).error).toBe('invalid_grant');
  expect((await choose('google', 'Cancel')).searchParams.get('error')).toBe('access_denied');
});

it.each<Record<string, string>>([{ redirect_uri: 'https://example.com/signed-in' }, { state: '' }, { code_challenge: '' }])(
  'starts no sign-in with %j, and sends nobody anywhere',
  async (changes) => {
    const address = `${pages}/google/authorize?${toQuery(changes)}`;
    const body = new URLSearchParams({ account: '{"id":"google-1"}' });
    // The form is also posted directly, without the page before it, so both ways have to refuse. A
    // redirect would show as its own status instead of being followed.
    const answers = [fetch(address), fetch(address, { method: 'POST', body, redirect: 'manual' })];
    expect((await Promise.all(answers)).map(({ status }) => status)).toEqual([400, 400]);
  },
);

it('takes an identity token of Apple once, with the code that came along', async () => {
  // This flow goes without a challenge, which the test above shows to be refused for another
  // provider.
  const apple = { response_type: 'code id_token', code_challenge: '', redirect_uri: 'kivo://signed-in' };
  const { href } = await choose('apple', 'Zoe_Skies', apple);
  const answer = new URLSearchParams(href.split('?')[1]);
  const [accessToken, refreshToken] = [answer.get('id_token')!, answer.get('code')!];
  const send = (body: object) => new TestClient(service).post('/member/auth/social/apple', body);
  // The token alone is refused but not used up: the next call succeeds with it and the code, and
  // only the one after that fails.
  expect((await send({ accessToken })).body.code).toBe('MEM10012');
  expect((await send({ accessToken, refreshToken })).body).toMatchObject({ userInfo: { email: 'zoe@kivo.test' } });
  expect((await send({ accessToken, refreshToken })).body.code).toBe('MEM10012');
});

// The number alone is enough, and words and a slash after it change nothing.
it.each(['', '/hc/en/3-kivo/faq/9', '/hc/en/3-kivo/faq/13-terms-of-sale/'])(
  'has a help centre at /help%s that says what it is',
  async (path) => {
    const response = await fetch(`${pages}/help${path}`);
    expect([response.status, (await response.text()).includes('This is a stand-in')]).toEqual([200, true]);
  },
);
