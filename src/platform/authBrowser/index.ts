import { openAuthSessionAsync } from 'expo-web-browser';
import { linking } from '../linking';
import { IsAndroid } from '../system';
import type { Visit, VisitAuthPage } from './types';

let stopListening: (() => void) | undefined;

/**
 * Whoever comes back to an Android phone's application by its icon seems to have closed the page. It may still be open,
 * so its answer is waited for until the next visit.
 */
const waitForAnswer = ({ returnAddress, isAnswer }: Visit) =>
  new Promise<string>((resolve) => {
    stopListening?.();
    stopListening = linking.onUrl((url) => {
      if (!url.startsWith(returnAddress) || !isAnswer(url)) return;
      stopListening?.();
      resolve(url);
    });
  });

export const visitAuthPage: VisitAuthPage = async (visit) => {
  stopListening?.();
  const result = await openAuthSessionAsync(await visit.address, visit.returnAddress, visit.bar);
  if (result.type === 'success' && visit.isAnswer(result.url)) return result.url;
  if (!IsAndroid) return undefined;
  visit.onReturn?.();
  return waitForAnswer(visit);
};
