import { phone } from '../browser/phone';

/** The monitor is no part of the phone: whoever asks for the screen, libraries too, gets that of the phone. */
Object.defineProperties(window.screen, {
  width: { configurable: true, get: () => phone.getState().screen?.width ?? window.innerWidth },
  height: { configurable: true, get: () => phone.getState().screen?.height ?? window.innerHeight },
});

// The toolkit may have read the sizes already; this makes it read them again.
window.visualViewport?.dispatchEvent(new Event('resize'));

export { useWindowSize, windowSize } from './dimensions';
