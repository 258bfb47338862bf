import type { ViewStyle } from 'react-native';
import type { BlurBehind } from './types';

export const blurBehind: BlurBehind = (radius) => ({ backdropFilter: `blur(${radius}px)` }) as ViewStyle;
