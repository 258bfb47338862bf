import type { HideSplash } from './types';

const FADE_TIME = 300;

const splash = document.createElement('div');
Object.assign(splash.style, {
  position: 'fixed',
  inset: '0',
  zIndex: '2147483647',
  background: '#0c0d0e',
  transition: `opacity ${FADE_TIME}ms`,
});
document.body.append(splash);

export const hideSplash: HideSplash = () => {
  splash.style.opacity = '0';
  splash.style.pointerEvents = 'none';
  setTimeout(() => splash.remove(), FADE_TIME);
};
