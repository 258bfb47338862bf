import { NativeModules } from 'react-native';
import { createEventSource } from './createEventSource';
import { hasStudio } from './hasStudio';
import { parseNativeEvent } from './parseNativeEvent';
import { addPhoneStudioListener, phoneStudio } from './studio/phoneStudio';
import type { AddNativeEventListener, BroadcastModule as Module } from './types';

const installed: Module | undefined = NativeModules.BroadcastModule;

/** Without the native studio a published camera view does what it can, where it can. */
export const BroadcastModule: Module | undefined = installed ?? (hasStudio ? phoneStudio : undefined);

export const addBroadcastEventListener: AddNativeEventListener = installed
  ? createEventSource(installed, 'nativeEvent', parseNativeEvent)
  : addPhoneStudioListener;
