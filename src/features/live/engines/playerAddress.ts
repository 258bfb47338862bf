import { settings } from '@/platform/settings';

/** The address of the web player page. It is the same for every channel, so that the page stays in the cache. */
export const playerAddress = `${settings.WEBVIEW_PLAYER_URL}?streamerChannelId=channelId`;
