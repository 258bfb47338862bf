import { onPhoneSignal } from '../browser/phone';
import type { Linking } from './types';

/** The link that has started the application. The address of the start page is none. */
const launchUrl = /^\/(index\.html)?$/.test(window.location.pathname) ? null : window.location.href;

/** Takes the link out of the address, so that a reload starts the application as a press on its icon does. */
if (launchUrl) window.history.replaceState(null, '', `/${window.location.search}${window.location.hash}`);

export const linking: Linking = {
  async open(url) {
    if (!/^(https?|mailto|tel):/i.test(url)) throw new Error(`A page can't open ${url}`);
    window.open(url, '_blank', 'noopener');
  },
  getLaunchUrl: async () => launchUrl,
  onUrl: (listener) => onPhoneSignal('url', ({ url }) => listener(url)),
};
