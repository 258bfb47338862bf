import type { RelayRequest } from '@/features/chat/relay/protocol';

type Fields<Request> = { [Key in Exclude<keyof Request, 'type'>]: Request[Key] extends number ? 'number' : 'string' };

const credentials = { clientId: 'string', token: 'string', viewerId: 'string' } as const;

const requests: { [Type in RelayRequest['type']]: Fields<Extract<RelayRequest, { type: Type }>> } = {
  in: { id: 'number', channelId: 'string', ...credentials },
  out: { id: 'number' },
  changeToken: { id: 'number', ...credentials },
  ping: { id: 'number' },
  chat: { id: 'number', text: 'string' },
  getViewers: {},
  getViewerStats: {},
};

/** Reads what a client sent; nothing when it is no request. */
export function toRequest(text: string): RelayRequest | undefined {
  const request = parse(text) as Record<string, unknown> | null;
  if (typeof request !== 'object' || request === null || !Object.hasOwn(requests, String(request.type))) return;
  const fields = Object.entries(requests[request.type as RelayRequest['type']]);
  return fields.every(([key, type]) => typeof request[key] === type) ? (request as unknown as RelayRequest) : undefined;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
