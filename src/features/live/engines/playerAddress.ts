import { settings } from '@/platform/settings';

/** The web player page's, the same for every channel, so that the page stays in the cache. */
export const playerAddress = `${settings.WEBVIEW_PLAYER_URL}?streamerChannelId=channelId`;
