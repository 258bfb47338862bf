import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

/** A channel's own screen, and those on which its owner edits the channel, its links and its posts. */
export const channelRoutes: ScreenTable = {
  [DirectRoutes.CHANNEL_EDIT]: { load: () => import('./screens/ChannelEdit').then((file) => file.ChannelEdit) },
  [DirectRoutes.CHANNEL_INTRO]: {
    load: () => import('./screens/ChannelIntroductionEdit').then((file) => file.ChannelIntroductionEdit),
  },
  [DirectRoutes.CHANNEL_SOCIAL_LINK]: {
    load: () => import('./screens/ChannelSocialLinkConnection').then((file) => file.ChannelSocialLinkConnection),
  },
  [DirectRoutes.CHANNEL_SOCIAL_LINK_EDIT]: {
    load: () => import('./screens/ChannelSocialLinkEdit').then((file) => file.ChannelSocialLinkEdit),
  },
  [DirectRoutes.CHANNEL_POST_MANAGEMENT]: {
    load: () => import('./screens/CommunityPostManagement').then((file) => file.CommunityPostManagement),
  },
  [DirectRoutes.CHANNEL_POST_EDIT]: { load: () => import('./screens/PostEdit').then((file) => file.PostEdit) },
  [DirectRoutes.CHANNEL_DETAIL]: { load: () => import('./screens/ChannelDetail').then((file) => file.ChannelDetail) },
};
