// Before anything reads what it has kept.
import './ownStorage';
import { subscribeWithSelector } from 'zustand/middleware';
import { shallow } from 'zustand/shallow';
import { createStore } from 'zustand/vanilla';
import type { PhoneRequest, PhoneSignal, PhoneState, WindowState } from './protocol';
import { PHONE_STATE_KEY } from './protocol';

type Signal<Type extends PhoneSignal['type']> = Extract<PhoneSignal, { type: Type }>;

/** The phone frame is around this page. That of another site, such as an editor's preview, can't be read from here. */
export const isInFrame = window.frameElement !== null;

/** False while there is more to see below, in the page around the frame, to which a turn of the wheel then goes on. */
export function isPageAtEnd() {
  const { scrollTop, clientHeight, scrollHeight } = (isInFrame ? window.parent : window).document.documentElement;
  return scrollTop + clientHeight >= scrollHeight - 1;
}

const isSignal = (data: unknown): data is PhoneSignal =>
  typeof data === 'object' && data !== null && typeof (data as PhoneSignal).type === 'string';

/** Asks something of the phone frame. A page without a frame has nobody to answer and goes on. */
export function askPhone(request: PhoneRequest): void {
  if (isInFrame) window.parent.postMessage(request, window.location.origin);
}

/** Calls the listener for each signal of one kind that the phone frame, or a test, sends. Returns its removal. */
export function onPhoneSignal<Type extends PhoneSignal['type']>(type: Type, listener: (signal: Signal<Type>) => void) {
  const receive = ({ data, origin }: MessageEvent) => {
    if (origin === window.location.origin && isSignal(data) && data.type === type) listener(data as Signal<Type>);
  };
  window.addEventListener('message', receive);
  askPhone({ type: 'listening', to: type });
  return () => window.removeEventListener('message', receive);
}

const atRest: PhoneState = {
  appState: 'active',
  isFloating: false,
  orientation: 'PORTRAIT',
  isAutoRotateOn: true,
  hasButtons: false,
  screen: null,
  keyboardHeight: 0,
  network: 'wifi',
  isLocked: false,
  call: 'idle',
  isFoldable: false,
  isUnfolded: false,
};

const startState = (): PhoneState =>
  isInFrame ? { ...atRest, ...JSON.parse(sessionStorage.getItem(PHONE_STATE_KEY) ?? '{}') } : atRest;

/** The phone that this page plays, as it is from the application's first line on. The frame's buttons change it. */
export const phone = createStore(subscribeWithSelector(startState));

onPhoneSignal('phone', ({ change }) => phone.setState(change));

/** The application's window on that phone; the frame follows each change. */
export const appWindow = createStore(
  subscribeWithSelector(
    (): WindowState => ({
      orientation: 'PORTRAIT',
      areBarsHidden: false,
      isKeyboardVisible: false,
      canFloat: false,
      canStudioFloat: false,
      isPlaying: false,
    }),
  ),
);

appWindow.subscribe(
  (state) => state,
  (state) => askPhone({ type: 'window', window: state }),
  { equalityFn: shallow },
);
