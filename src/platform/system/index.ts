import { Platform } from 'react-native';
import { toSystem } from './toSystem';

export const { IsIos, IsAndroid, IsAndroidTenDown, apiLevel, osVersion, pixelRatio } =
  Platform.OS === 'android'
    ? toSystem(Platform.Version, Platform.constants.Release)
    : toSystem(0, String(Platform.Version));
