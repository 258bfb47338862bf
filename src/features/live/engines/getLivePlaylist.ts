import { settings } from '@/platform/settings';

export const getLivePlaylist = (channelId: string) => `${settings.API_BASE_URL}/media/live/${channelId}/master.m3u8`;
