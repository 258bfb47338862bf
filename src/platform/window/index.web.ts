import { phone } from '../browser/phone';

/** The monitor is no part of the phone: whoever asks for the screen, libraries too, gets that of the phone. */
Object.defineProperties(window.screen, {
  width: { configurable: true, get: () => phone.getState().screen?.width ?? window.innerWidth },
  height: { configurable: true, get: () => phone.getState().screen?.height ?? window.innerHeight },
});

/** The toolkit reads both sizes when the window changes: it did so before this, and may before the screen is told. */
const readAgain = () => window.visualViewport?.dispatchEvent(new Event('resize'));

readAgain();
phone.subscribe(({ screen }) => screen, readAgain);

export { useWindowSize, windowSize } from './dimensions';
