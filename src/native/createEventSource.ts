import type { NativeModule } from 'react-native';
import { NativeEventEmitter } from 'react-native';

/** Adds listeners for what a native module reports. From a module that isn't installed nothing ever comes. */
export function createEventSource<Event>(
  module: object | undefined,
  name: string,
  parse: (text: string) => Event | null,
): (listener: (event: Event) => void) => () => void {
  const emitter = module && new NativeEventEmitter(module as NativeModule);
  return (listener) => {
    const subscription = emitter?.addListener(name, (text: string) => {
      const event = parse(text);
      if (event) listener(event);
    });
    return () => subscription?.remove();
  };
}
