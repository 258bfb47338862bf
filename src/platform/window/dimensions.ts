import { Dimensions, useWindowDimensions } from 'react-native';
import type { Size, WindowSize } from './types';

export const windowSize: WindowSize = {
  get: () => Dimensions.get('window'),
  getScreen: () => Dimensions.get('screen'),
  addListener(listener) {
    const subscription = Dimensions.addEventListener('change', ({ window }) => listener(window));
    return () => subscription.remove();
  },
};

export const useWindowSize: () => Size = useWindowDimensions;
