import type { FastifyReply, FastifyRequest } from 'fastify';

export interface LoggedRequest {
  at: string;
  method: string;
  /** Without "/api". */
  path: string;
  query: Record<string, unknown>;
  body?: unknown;
  status: number;
  /** The code of a refusal. */
  code?: string;
  headers: { lang?: string; 'region-code'?: string; 'client-id'?: string; 'user-agent'?: string };
  /** Which of its sign-in's token pairs the request's token is from; 0 for a token that the service hasn't made. */
  tokenGeneration?: number;
}

const KEPT = 2000;
/** The longest body, as JSON text, that is kept. Of a longer one the log tells the length alone. */
const MAX_BODY = 10_000;
const SECRET = /password|token|receipt|secret|^code$/i;

/** The latest requests to the API, without anything that opens an account. */
export class RequestLog {
  private requests: LoggedRequest[] = [];

  add(request: FastifyRequest, reply: FastifyReply, facts: Pick<LoggedRequest, 'path' | 'code' | 'tokenGeneration'>) {
    const { headers, method } = request;
    const header = (name: string) => headers[name]?.toString();
    this.requests.push({
      at: new Date().toISOString(),
      method,
      ...facts,
      query: hideSecrets(request.query) as Record<string, unknown>,
      body: toKeptBody(request.body),
      status: reply.statusCode,
      headers: {
        lang: header('lang'),
        'region-code': header('region-code'),
        'client-id': header('client-id'),
        'user-agent': header('user-agent'),
      },
    });
    if (this.requests.length > KEPT) this.requests = this.requests.slice(-KEPT / 2);
  }

  /** Oldest first. */
  list(path?: string): LoggedRequest[] {
    return this.requests.filter((request) => !path || request.path === path);
  }

  clear() {
    this.requests = [];
  }
}

function toKeptBody(sent: unknown): unknown {
  const body = hideSecrets(sent);
  const { length } = JSON.stringify(body) ?? '';
  return length > MAX_BODY ? `${length} characters` : body;
}

function hideSecrets(sent: unknown): unknown {
  if (Buffer.isBuffer(sent)) return `${sent.length} bytes`;
  if (Array.isArray(sent)) return sent.map(hideSecrets);
  if (typeof sent !== 'object' || sent === null) return sent;
  return Object.fromEntries(
    Object.entries(sent).map(([name, value]) => [name, SECRET.test(name) ? 'hidden' : hideSecrets(value)]),
  );
}
