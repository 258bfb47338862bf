import { settings } from '@/platform/settings';

/** Leaves ASCII letters, digits and "-_.~" as they are. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);

function toPairs(name: string, value: unknown): string[] {
  if (value === undefined) return [];
  if (value instanceof Date) return toPairs(name, value.toISOString());
  if (typeof value === 'object' && value !== null) {
    return Object.entries(value).flatMap(([key, inner]) => toPairs(`${name}[${key}]`, inner));
  }
  return [`${encode(name)}=${encode(String(value ?? ''))}`];
}

/** Writes a record as a query: inner lists and records in brackets, null as an empty text, undefined not at all. */
export const toQuery = (params: object): string =>
  Object.entries(params)
    .flatMap(([name, value]) => toPairs(name, value))
    .join('&');

/** Percent-encodes the values in a path: path`/channel/info/${channelId}`. */
export const path = (fixed: TemplateStringsArray, ...values: (string | number)[]): string =>
  String.raw({ raw: fixed }, ...values.map(encodeURIComponent));

/** The full address of a path on the server. An address that is full already stays. */
export function toAddress(path: string, params: object = {}): string {
  const isFull = /^[a-z][a-z\d+.-]*:\/\//i.test(path);
  const address = isFull ? path : `${settings.API_BASE_URL}/${path.replace(/^\//, '')}`;
  const query = toQuery(params);
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}

/** Whether an address belongs to the configured server, which alone may learn who asks. */
export function isOwnServer(address: string): boolean {
  const own = new URL(settings.API_BASE_URL);
  return new URL(address, own).origin === own.origin;
}
