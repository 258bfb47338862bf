import { isIP } from 'node:net';
import { hostname } from 'node:os';

/**
 * Whether a request was sent to this machine by one of its own names or by an address. Any website can let a name of its
 * own point here, and the browser then takes the service for a part of that website.
 */
export function isOwnName(name: string): boolean {
  const isAddress = isIP(name.replace(/^\[|\]$/g, '')) > 0;
  return isAddress || ['localhost', hostname().toLowerCase()].includes(name.toLowerCase());
}
