import { linking } from '@/platform/linking';

/** Shows a page outside the application. Where nothing opens it, the member stays where they are. */
export function openPage(address: string) {
  linking.open(address).catch((error: unknown) => console.warn('page', String(error)));
}
