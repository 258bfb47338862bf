import { NativeModules } from 'react-native';
import { createEventSource } from './createEventSource';
import { hasStudio } from './hasStudio';
import { parseNativeEvent } from './parseNativeEvent';
import { addPhoneStudioListener, phoneStudio } from './studio/phoneStudio';
import type { AddNativeEventListener, BroadcastModule as Module } from './types';

const installed: Module | undefined = NativeModules.BroadcastModule;

/** The application's own studio or, where it isn't installed, a published camera view. An iPhone may have neither. */
export const BroadcastModule: Module | undefined = installed ?? (hasStudio ? phoneStudio : undefined);

export const addBroadcastEventListener: AddNativeEventListener = installed
  ? createEventSource(installed, 'nativeEvent', parseNativeEvent)
  : addPhoneStudioListener;
