import { NavigationBar } from 'expo-navigation-bar';
import { BackHandler, NativeModules, StatusBar } from 'react-native';
import { createEventSource } from './createEventSource';
import { getSystemBarHeight } from './getSystemBarHeight';
import { parseNativeEvent } from './parseNativeEvent';
import type { AddNativeEventListener, KivoNativeModule as Module } from './types';

const installed: Module | undefined = NativeModules.KivoNativeModule;

/** Without the native module the toolkit does what it can. */
export const KivoNativeModule: Module = installed ?? {
  getSystemBarHeight,
  changeSystemBar(isFullScreen) {
    StatusBar.setHidden(isFullScreen);
    NavigationBar.setHidden(isFullScreen);
  },
  requestAppExit: () => BackHandler.exitApp(),
};

export const addKivoEventListener: AddNativeEventListener = createEventSource(
  installed,
  'nativeEvent',
  parseNativeEvent,
);
