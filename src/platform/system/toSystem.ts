import { PixelRatio } from 'react-native';
import type { System } from './types';

/** An API level of 0 means iOS. */
export const toSystem = (apiLevel: number, osVersion: string): System => ({
  IsIos: apiLevel === 0,
  IsAndroid: apiLevel > 0,
  IsAndroidTenDown: apiLevel > 0 && apiLevel < 30,
  apiLevel,
  osVersion,
  pixelRatio: PixelRatio.get(),
});
