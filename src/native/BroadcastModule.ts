import { NativeModules } from 'react-native';
import { createEventSource } from './createEventSource';
import { parseNativeEvent } from './parseNativeEvent';
import type { AddNativeEventListener, BroadcastModule as Module } from './types';

/** Missing where it isn't installed; the studio can't open then. */
export const BroadcastModule: Module | undefined = NativeModules.BroadcastModule;

export const addBroadcastEventListener: AddNativeEventListener = createEventSource(
  BroadcastModule,
  'nativeEvent',
  parseNativeEvent,
);
