import { linking } from '@/platform/linking';

/** Web pages and the two application stores. The address comes from outside, and others would start something else. */
const downloadable = /^(https?|market|itms-apps):/i;

/** Opens the page from which a category's application can be got. */
export function openDownload(address: string) {
  if (!downloadable.test(address)) return;
  linking.open(address).catch((error: unknown) => console.warn('download', String(error)));
}
