import { onPhoneSignal } from '../browser/phone';
import type { Linking } from './types';

/** The start page is no link to anywhere. */
const launchUrl = /^\/(index\.html)?$/.test(window.location.pathname) ? null : window.location.href;

/** A link opens its screen once, and a reload starts the application as a press on its icon does. */
if (launchUrl) window.history.replaceState(null, '', `/${window.location.search}${window.location.hash}`);

export const linking: Linking = {
  async open(url) {
    if (!/^(https?|mailto|tel):/i.test(url)) throw new Error(`A page can't open ${url}`);
    window.open(url, '_blank', 'noopener');
  },
  getLaunchUrl: async () => launchUrl,
  onUrl: (listener) => onPhoneSignal('url', ({ url }) => listener(url)),
};
