import { settings } from '@/platform/settings';

export const getVodPlaylist = (channelId: string, vodNo: number) =>
  `${settings.API_BASE_URL}/media/vod/${channelId}/${vodNo}/master.m3u8`;
