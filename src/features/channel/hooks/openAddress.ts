import { linking } from '@/platform/linking';

/** Opens what a channel's owner has entered: a site, and nothing that the phone or the page would run. */
export function openAddress(url: string) {
  if (!/^https?:\/\//i.test(url)) return;
  linking.open(url).catch((error: unknown) => console.warn('link', String(error)));
}
