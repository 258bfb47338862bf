import { choose } from '../browser/choose';
import { toSystem } from './toSystem';

const androidVersions: Record<string, string> = {
  28: '9',
  29: '10',
  30: '11',
  31: '12',
  32: '12',
  33: '13',
  34: '14',
  36: '16',
};

const os = choose('os', 'android');
const api = choose('api', '34');

/** A browser plays Android, or iOS with `?os=ios`; `?api=29` plays an older Android. */
export const { IsIos, IsAndroid, IsAndroidTenDown, apiLevel, osVersion, pixelRatio } =
  os === 'ios' ? toSystem(0, '18.5') : toSystem(Number(api), androidVersions[api] ?? '14');
