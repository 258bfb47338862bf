import { onPhoneSignal } from '../browser/phone';
import type { Linking } from './types';

/** Read at once: the navigation may rewrite the address. The start page is no link to anywhere. */
const launchUrl = /^\/(index\.html)?$/.test(window.location.pathname) ? null : window.location.href;

export const linking: Linking = {
  async open(url) {
    if (!/^(https?|mailto|tel):/i.test(url)) throw new Error(`A page can't open ${url}`);
    window.open(url, '_blank', 'noopener');
  },
  getLaunchUrl: async () => launchUrl,
  onUrl: (listener) => onPhoneSignal('url', ({ url }) => listener(url)),
};
