import { Linking } from 'react-native';
import type { Linking as PlatformLinking } from './types';

export const linking: PlatformLinking = {
  open: async (url) => void (await Linking.openURL(url)),
  getLaunchUrl: () => Linking.getInitialURL(),
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
