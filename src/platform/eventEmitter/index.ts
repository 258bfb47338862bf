import { DeviceEventEmitter } from 'react-native';
import type { ApplicationEventEmitter } from './types';

export const eventEmitter: ApplicationEventEmitter = {
  addListener(name, listener) {
    const subscription = DeviceEventEmitter.addListener(name, listener);
    return () => subscription.remove();
  },
  removeAllListeners: (name) => DeviceEventEmitter.removeAllListeners(name),
  emit: (name, payload) => DeviceEventEmitter.emit(name, payload),
};
