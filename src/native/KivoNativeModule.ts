import { NavigationBar } from 'expo-navigation-bar';
import { BackHandler, NativeModules, StatusBar } from 'react-native';
import { createEventSource } from './createEventSource';
import { getSystemBarHeight } from './getSystemBarHeight';
import { parseNativeEvent } from './parseNativeEvent';
import type { AddNativeEventListener, KivoNativeModule as Module } from './types';

const installed: Module | undefined = NativeModules.KivoNativeModule;

/** Where the native module isn't installed, React Native and Expo do the part of its work that they can. */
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
