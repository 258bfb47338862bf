import type { ChannelSwitchResult } from '@/api/records/account';
import type { RunningService } from './server';
import { DEMO_PASSWORD } from './world/seed/members';

interface Answer<Body> {
  status: number;
  body: Body;
}

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** One device that asks the service, without a network between them. */
export class TestClient {
  token?: string;

  constructor(
    private readonly service: RunningService,
    readonly clientId = 'device-1',
    private readonly headers: Record<string, string> = {},
  ) {}

  async ask<Body = Record<string, unknown>>(method: Method, path: string, payload?: object): Promise<Answer<Body>> {
    const { statusCode, body } = await this.service.app.inject({
      method,
      url: `/api${path}`,
      payload,
      headers: {
        'client-id': this.clientId,
        ...(this.token && { authorization: `Bearer ${this.token}` }),
        ...this.headers,
      },
    });
    return { status: statusCode, body: JSON.parse(body) as Body };
  }

  get = <Body = Record<string, unknown>>(path: string) => this.ask<Body>('GET', path);
  post = <Body = Record<string, unknown>>(path: string, payload: object = {}) => this.ask<Body>('POST', path, payload);

  /** Signs in as a member of the seed, named by the default channel. */
  async signIn(channelId: string): Promise<ChannelSwitchResult> {
    const credentials = { email: `${channelId}@kivo.test`, password: DEMO_PASSWORD };
    const { body } = await this.post<ChannelSwitchResult>('/member/auth/sign-in', credentials);
    this.token = body.accessToken;
    return body;
  }
}
