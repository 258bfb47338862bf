import type { LinkingOptions } from '@react-navigation/native';
import { linking as links } from '@/platform/linking';
import { settings } from '@/platform/settings';
import type { RootParams } from './params';
import { DirectRoutes } from './routes';
import { RunAfterAppReady } from './RunAfterAppReady';

const linking: LinkingOptions<RootParams> = {
  prefixes: ['kivo://', settings.WEB_ORIGIN],
  config: {
    // Lies below whatever a link opens, so that Back leads to the Home tab.
    initialRouteName: DirectRoutes.HOME_TAB,
    screens: {
      [DirectRoutes.AUTH]: '/auth',
      [DirectRoutes.CHANNEL_DETAIL]: {
        path: '/channel-detail/:channelId',
        parse: { channelId: String, channelProfile: String, channelNickname: String },
      },
    },
  },
  getInitialURL: links.getLaunchUrl,
  // A link may arrive while the application still starts.
  subscribe: (listener) => links.onUrl((url) => RunAfterAppReady(() => listener(url))),
};

export const useDeepLink = () => ({ linking });
