import type { NativeEvent, NativeEventMessage } from './events';

/** Gives nothing for a text that is no record. One that isn't even JSON is logged. */
export function parseRecord(text: string): Record<string, unknown> | null {
  try {
    const record: unknown = JSON.parse(text);
    return typeof record === 'object' && record !== null ? { ...record } : null;
  } catch (error) {
    console.warn('native event', error);
    return null;
  }
}

/**
 * Reads a native module's message. Gives nothing for one without details. Listeners compare `type` with those they know
 * and pass over the others.
 */
export function parseNativeEvent(text: NativeEventMessage): NativeEvent | null {
  const [type, payload] = Object.entries(parseRecord(text) ?? {})[0] ?? [];
  return typeof payload === 'object' && payload !== null ? ({ type, payload } as NativeEvent) : null;
}
