import { NativeModules } from 'react-native';
import { createEventSource } from './createEventSource';
import { parseNativeEvent } from './parseNativeEvent';
import type { AddNativeEventListener, PIPModule as Module } from './types';

/** Android's picture-in-picture. Undefined on iOS, and where the native module isn't installed. */
export const PIPModule: Module | undefined = NativeModules.PIPModule;

export const addPipEventListener: AddNativeEventListener = createEventSource(PIPModule, 'pipEvent', parseNativeEvent);
