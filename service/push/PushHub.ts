import type { PushMessage } from '@/platform/messaging/types';

type Listener = (message: PushMessage) => void;

const KEPT = 20;

/** Hands push messages to the devices. One that nobody takes waits for the next connection, as on a phone that was off. */
export class PushHub {
  private readonly listeners = new Map<string, Set<Listener>>();
  private readonly waiting = new Map<string, PushMessage[]>();

  /** Returns the removal. */
  listen(token: string, listener: Listener) {
    const listeners = this.listeners.get(token) ?? new Set();
    this.listeners.set(token, listeners.add(listener));
    this.waiting.get(token)?.forEach(listener);
    this.waiting.delete(token);
    return () => void listeners.delete(listener);
  }

  send(token: string, message: PushMessage) {
    const listeners = this.listeners.get(token);
    if (listeners?.size) listeners.forEach((listener) => listener(message));
    else this.waiting.set(token, [...(this.waiting.get(token) ?? []), message].slice(-KEPT));
  }
}
