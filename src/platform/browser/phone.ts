import type { PhoneRequest, PhoneSignal } from './protocol';

type Signal<Type extends PhoneSignal['type']> = Extract<PhoneSignal, { type: Type }>;

const isSignal = (data: unknown): data is PhoneSignal =>
  typeof data === 'object' && data !== null && typeof (data as PhoneSignal).type === 'string';

/** Calls the listener for each signal of one kind that the phone frame, or a test, sends. Returns its removal. */
export function onPhoneSignal<Type extends PhoneSignal['type']>(type: Type, listener: (signal: Signal<Type>) => void) {
  const receive = ({ data, origin }: MessageEvent) => {
    if (origin === window.location.origin && isSignal(data) && data.type === type) listener(data as Signal<Type>);
  };
  window.addEventListener('message', receive);
  return () => window.removeEventListener('message', receive);
}

/** Asks something of the phone frame. A page without a frame has nobody to answer and goes on. */
export function askPhone(request: PhoneRequest): void {
  if (window.parent !== window) window.parent.postMessage(request, window.location.origin);
}
