import type { LinkingOptions } from '@react-navigation/native';
import { getStateFromPath } from '@react-navigation/native';
import { useState } from 'react';
import { linking as links } from '@/platform/linking';
import { settings } from '@/platform/settings';
import type { RootParams } from './params';
import { DirectRoutes } from './routes';
import { RunAfterAppReady } from './RunAfterAppReady';

/** What a link leads to. */
export type LinkTarget = { to: 'sign-in' } | { to: 'channel'; channelId: string };

const prefixes = ['kivo://', settings.WEB_ORIGIN];

const config: LinkingOptions<RootParams>['config'] = {
  // Lies below whatever a link opens, so that Back leads to the Home tab.
  initialRouteName: DirectRoutes.HOME_TAB,
  screens: {
    [DirectRoutes.AUTH]: '/auth',
    [DirectRoutes.CHANNEL_DETAIL]: { path: '/channel-detail/:channelId', parse: { channelId: String } },
  },
};

/** Anybody can write a link, so it may name a channel, but not say what the channel is called or looks like. */
const readPath: typeof getStateFromPath = (path, options) => getStateFromPath(path.replace(/[?#].*/s, ''), options);

/** Where a link leads; undefined if the application has no screen for it. */
export function readLink(url: string): LinkTarget | undefined {
  const prefix = prefixes.find((start) => url.startsWith(start));
  if (prefix === undefined) return undefined;
  const route = readPath(url.slice(prefix.length), config)?.routes.at(-1);
  if (route?.name === DirectRoutes.AUTH) return { to: 'sign-in' };
  if (route?.name !== DirectRoutes.CHANNEL_DETAIL) return undefined;
  return { to: 'channel', ...(route.params as RootParams['channel-detail']) };
}

/**
 * The link that starts the application opens its screen at once. What a later one opens is for `onLink` to say, which
 * knows what is going on by then.
 */
export function useDeepLink(onLink: (target: LinkTarget) => void) {
  const [linking] = useState((): LinkingOptions<RootParams> => ({
    prefixes,
    config,
    getStateFromPath: readPath,
    getInitialURL: links.getLaunchUrl,
    // A link may arrive while the application still starts.
    subscribe: () =>
      links.onUrl((url) => {
        const target = readLink(url);
        if (target) RunAfterAppReady(() => onLink(target));
      }),
  }));
  return { linking };
}
